/// <summary>Moves its object with the right edge of the field, so that it keeps its distance to the base on every screen ratio.</summary>
public sealed class RightEdgeAnchor : Component
{
    /// <summary>X of the edge at which the object keeps its authored position.</summary>
    public required float RightEdge { get; init; }

    protected override void OnFirstFrame()
    {
        if (ScreenManager.Instance.Exists())
            Transform.Position += new Vector3(ScreenManager.Instance.RightX() - RightEdge, 0, 0);
    }
}
