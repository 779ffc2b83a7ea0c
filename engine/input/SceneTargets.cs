using Engine.Physics;
using Engine.Platform;
using Engine.Render;

namespace Engine.Input;

/// <summary>Finds objects by their colliders along the camera's line of sight. Returns nothing outside of the picture.</summary>
internal sealed class SceneTargets(Visuals visuals, Colliders colliders) : IPointerTargets
{
    private readonly CastHit[] _hits = new CastHit[64];

    public SceneObject? Find(Vector2 point)
    {
        GameWindow window = Game.Current.Window;
        bool isInPicture = point is { X: >= 0, Y: >= 0 } && point.X <= window.Width && point.Y <= window.Height;
        if (visuals.Camera is not { } camera || !isInPicture)
            return null;
        int count = colliders.CastRay(camera.ToWorld(point), camera.Transform.Forward, camera.FarClip, LayerMask.All, _hits, withTriggers: true);
        SceneObject? found = FindHandler(count);
        Array.Clear(_hits, 0, count);       // or they would keep a removed scene in memory
        return found;
    }

    private SceneObject? FindHandler(int count)
    {
        for (int i = 0; i < count; i++)
        {
            SceneObject target = _hits[i].Collider!.Object;
            for (SceneObject? above = target; above is not null; above = above.Parent)
            {
                foreach (Component component in above.Components)
                {
                    if (component is IPointerHandler { IsEnabled: true })
                        return target;
                }
            }
        }
        return null;
    }
}
