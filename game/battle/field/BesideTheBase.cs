/// <summary>Moves its object along with the right edge of the field, as the base does: on no screen do rocks stand in the yard.</summary>
public sealed class BesideTheBase : Component
{
    /// <summary>Where that edge is when the object stays in its place.</summary>
    public required float RightEdge { get; init; }

    protected override void OnFirstFrame()
    {
        if (ScreenManager.Instance.Exists())
            Transform.Position += new Vector3(ScreenManager.Instance.RightX() - RightEdge, 0, 0);
    }
}
