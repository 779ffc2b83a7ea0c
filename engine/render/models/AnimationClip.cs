namespace Engine.Render.Models;

/// <summary>Poses a model at a moment of a movement.</summary>
/// <param name="pose">The rest pose, to be changed.</param>
/// <param name="time">In lengths of the clip. A loop does not begin at 0 again: it counts on.</param>
/// <param name="own">The copy's own number from 0 to 1: no two move quite alike.</param>
public delegate void Movement(Pose pose, float time, float own);

/// <summary>A movement with a length, and words that are called out while it runs.</summary>
/// <param name="name">Unique in its model.</param>
/// <param name="length">In seconds.</param>
/// <param name="move">The movement itself.</param>
/// <param name="events">What is called out, and when: 0 is the beginning, 1 the end. In the order of time.</param>
public sealed class AnimationClip(string name, float length, Movement move, params (float At, string Text)[] events)
{
    public string Name => name;
    public float Length => length;

    internal int EventCount => events.Length;

    public void Apply(Pose pose, float time, float own = 0.5f) => move(pose, time, own);

    /// <summary>The first event that is not before a time, counted over all rounds of a loop.</summary>
    internal int FirstEventFrom(float time)
    {
        int round = (int)time, first = 0;
        while (first < events.Length && round + events[first].At < time)
            first++;
        return (round * events.Length) + first;
    }

    internal float TimeOf(int happening) => (happening / events.Length) + events[happening % events.Length].At;

    internal string TextOf(int happening) => events[happening % events.Length].Text;
}
