namespace Engine.UI;

/// <summary>Arranges the active children of its object. Their anchors are ignored.</summary>
public abstract class Layout : Component, IMeasured
{
    /// <summary>Padding at the left and right, and at the top and bottom.</summary>
    public Vector2 Pad { get; set; }

    public abstract Vector2 Measure();

    internal abstract void Arrange(Area area);
}
