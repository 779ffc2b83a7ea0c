namespace Engine.Render;

/// <summary>Everything that can be seen now. Without a window nobody asks for it.</summary>
public sealed class Visuals
{
    private readonly List<Visual> _shown = [];

    internal Visuals() { }

    public int Count => _shown.Count;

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
