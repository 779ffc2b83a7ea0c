namespace Engine.Render;

/// <summary>Renders the scene. The camera that was shown last is used.</summary>
/// <remarks>Its object may be moved, rotated or shaken freely, unless the scene has a <see cref="VirtualCamera"/>, which moves it.</remarks>
public sealed class Camera : Lens
{
    /// <summary>The scene's camera, or null.</summary>
    public static Camera? Main => Game.Current.Visuals.Camera;

    /// <summary>If true, no <see cref="VirtualCamera"/> moves it.</summary>
    public bool IsIndependent { get; init; }

    /// <summary>Distance at which objects have the size that <see cref="Lens.HalfHeight"/> gives them. Nearer ones are larger. Null: an orthographic view.</summary>
    /// <remarks>Only affects the picture: the positions that <see cref="Lens"/> computes are those of the orthographic view.</remarks>
    public float? Perspective { get; init; }

    protected override void OnShown() => Game.Current.Visuals.Cameras.Add(this);

    protected override void OnHidden() => Game.Current.Visuals.Cameras.Remove(this);
}
