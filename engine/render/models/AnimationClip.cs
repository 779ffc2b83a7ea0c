namespace Engine.Render.Models;

/// <summary>Sets the pose of a model at a time of an animation.</summary>
/// <param name="pose">Pose to change. It starts as the rest pose.</param>
/// <param name="time">Time in clip lengths. In a loop it continues above 1.</param>
/// <param name="own">Random number of the copy, from 0 to 1, so that no two move alike.</param>
public delegate void Movement(Pose pose, float time, float own);

/// <summary>An animation with a length and events.</summary>
/// <param name="name">Unique name in the model.</param>
/// <param name="length">Length in seconds.</param>
/// <param name="move">Sets the pose.</param>
/// <param name="events">Events with their times, from 0 (start) to 1 (end), sorted by time.</param>
public sealed class AnimationClip(string name, float length, Movement move, params (float At, string Text)[] events)
{
    public string Name => name;
    public float Length => length;

    internal int EventCount => events.Length;

    public void Apply(Pose pose, float time, float own = 0.5f) => move(pose, time, own);

    /// <summary>Returns the index of the first event at or after a time. Repetitions of a loop continue the numbering.</summary>
    internal int FirstEventFrom(float time)
    {
        int round = (int)time, first = 0;
        while (first < events.Length && round + events[first].At < time)
            first++;
        return (round * events.Length) + first;
    }

    internal float TimeOf(int index) => (index / events.Length) + events[index % events.Length].At;

    internal string TextOf(int index) => events[index % events.Length].Text;
}
