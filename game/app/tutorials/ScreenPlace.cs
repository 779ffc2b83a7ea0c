namespace Orvane.Core.Tutorial;

internal static class ScreenPlace
{
    /// <summary>Returns where an object is on the screen, in pixels from the lower left corner, or null if it is inactive. Objects outside the interface have no size.</summary>
    public static Rect? Of(SceneObject? target)
    {
        if (!target.Exists() || !target.IsActive)
            return null;
        if (target.Get<Area>() is { } area && target.GetInParents<Canvas>() is not null)
            return area.ScreenRect;
        return Camera.Main is { } camera ? Rect.Around(camera.ToScreen(target.Transform.Position), Vector2.Zero) : null;
    }
}
