/// <summary>Keeps a width in view, also in a narrow window.</summary>
public sealed class WidthKeeper : Component
{
    public required Camera Camera { get; init; }

    /// <summary>Half height in a wide window.</summary>
    public required float HalfHeight { get; init; }

    /// <summary>Half of the width that is always seen.</summary>
    public required float HalfWidth { get; init; }

    protected override void OnUpdate() => Camera.HalfHeight = MathF.Max(HalfHeight, HalfWidth * Game.Current.Window.Height / Game.Current.Window.Width);
}
