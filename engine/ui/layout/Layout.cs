namespace Engine.UI;

/// <summary>Lays out the active children of its object. They ask for a size; their anchors do not count.</summary>
public abstract class Layout : Component, IMeasured
{
    /// <summary>Room that stays free inside its edges, across and along.</summary>
    public Vector2 Pad { get; set; }

    public abstract Vector2 Measure();

    internal abstract void Arrange(Area area);
}
