namespace Engine.Render;

/// <summary>Everything that can be seen now. Without a window nobody asks for it.</summary>
public sealed class Visuals
{
    private readonly List<Visual> _shown = [];

    internal Visuals() { }

    public PictureSettings Settings { get; } = new();

    public int Count => _shown.Count;

    // Of each, the one that was shown last counts.
    public Camera? Camera => Cameras is [.., var last] ? last : null;
    public Light? Light => Lights is [.., var last] ? last : null;
    public Ground? Ground => Grounds is [.., var last] ? last : null;

    internal List<Camera> Cameras { get; } = [];
    internal List<Light> Lights { get; } = [];
    internal List<Ground> Grounds { get; } = [];

    public void Draw(IDrawList list)
    {
        for (int i = 0; i < _shown.Count; i++)
        {
            try
            {
                _shown[i].Draw(list);
            }
            catch (Exception exception)
            {
                Game.Current.Log.Error(_shown[i].Path, exception);
            }
        }
    }

    internal void Add(Visual visual) => _shown.Add(visual);

    internal void Remove(Visual visual) => _shown.Remove(visual);
}
