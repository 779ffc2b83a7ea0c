namespace Engine.Render;

/// <summary>Shows the scene. The one that was shown last is the scene's camera.</summary>
/// <remarks>Move, turn or shake its object, or one above it, as you like. In a scene with <see cref="VirtualCamera"/>s, those move it.</remarks>
public sealed class Camera : Lens
{
    /// <summary>The scene's camera, if it has one.</summary>
    public static Camera? Main => Game.Current.Visuals.Camera;

    protected override void OnShown() => Game.Current.Visuals.Cameras.Add(this);

    protected override void OnHidden() => Game.Current.Visuals.Cameras.Remove(this);
}
