namespace Engine.Render;

/// <summary>A component that can be seen. While it is shown it is asked once a frame what to draw.</summary>
public abstract class Visual : Component
{
    /// <summary>Set it to cover the thing with frost or soot, to let it flash, or to fade it.</summary>
    public Appearance Appearance { get; set; } = Appearance.Plain;

    /// <summary>If not, it is seen only where somebody else draws it.</summary>
    public bool IsInScene { get; init; } = true;

    public abstract void Draw(IDrawList list);

    /// <summary>The box around it in the world. What has no body, like smoke, has none.</summary>
    public virtual bool TryGetBounds(out Bounds bounds)
    {
        bounds = default;
        return false;
    }

    protected override void OnShown()
    {
        if (IsInScene)
            Game.Current.Visuals.Add(this);
    }

    protected override void OnHidden()
    {
        if (IsInScene)
            Game.Current.Visuals.Remove(this);
    }
}
