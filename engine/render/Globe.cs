namespace Engine.Render;

/// <summary>A planet in front of a <see cref="StarrySky"/>. Its size follows the scale of its object.</summary>
public sealed class Globe : Component
{
    public required GlobeSurface Surface { get; init; }

    /// <summary>Radius in units at a scale of 1.</summary>
    public required float Radius { get; init; }

    /// <summary>Radians per second.</summary>
    public float SpinSpeed { get; init; }

    /// <summary>Draws a bright outline.</summary>
    public bool IsOutlined { get; set; }

    protected override void OnShown() => Game.Current.Visuals.Globes.Add(this);

    protected override void OnHidden() => Game.Current.Visuals.Globes.Remove(this);
}
