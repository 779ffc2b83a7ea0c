namespace Engine.Render;

/// <summary>A visible component. Its draw method is called once per frame.</summary>
public abstract class Visual : Component
{
    /// <summary>Changes the look of the object, for example to freeze, burn, flash or fade it.</summary>
    public Appearance Appearance { get; set; } = Appearance.Plain;

    /// <summary>If false, the component is only drawn by other code, such as <see cref="UI.UIParticles"/>.</summary>
    public bool IsInScene { get; init; } = true;

    public abstract void Draw(IDrawList list);

    /// <summary>Returns the bounding box in world space. Smoke and other effects have none.</summary>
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
