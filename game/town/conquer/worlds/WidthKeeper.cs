/// <summary>Adjusts the camera so that a given width stays visible in narrow windows.</summary>
public sealed class WidthKeeper : Component
{
    public required Camera Camera { get; init; }

    /// <summary>Half height of the view in a wide window.</summary>
    public required float HalfHeight { get; init; }

    /// <summary>Half of the width that must stay visible.</summary>
    public required float HalfWidth { get; init; }

    protected override void OnUpdate() => Camera.HalfHeight = MathF.Max(HalfHeight, HalfWidth * Game.Current.Window.Height / Game.Current.Window.Width);
}
