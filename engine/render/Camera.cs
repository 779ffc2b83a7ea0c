namespace Engine.Render;

/// <summary>Renders the scene. The camera that was shown last is used.</summary>
/// <remarks>Its object may be moved, rotated or shaken freely, unless the scene has a <see cref="VirtualCamera"/>, which moves it.</remarks>
public sealed class Camera : Lens
{
    /// <summary>The scene's camera, or null.</summary>
    public static Camera? Main => Game.Current.Visuals.Camera;

    /// <summary>Objects farther from the camera cast no shadow.</summary>
    public float ShadowDistance { get; set; } = 10_000;

    protected override void OnShown() => Game.Current.Visuals.Cameras.Add(this);

    protected override void OnHidden() => Game.Current.Visuals.Cameras.Remove(this);
}
