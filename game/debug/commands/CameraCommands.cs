using System.Globalization;
using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

/// <summary>Sets a number. Other text causes an error and stays in the field.</summary>
internal abstract class CameraCommand(string name) : InputDebugCommand(name)
{
    public override string Hint => Name;

    protected static float Parse(string? value) => float.Parse(value ?? "", CultureInfo.CurrentCulture);
}

internal sealed class CameraClipPlaneDistance() : CameraCommand(nameof(CameraClipPlaneDistance))
{
    protected override void Execute(string? value) => Camera.Main!.FarClip = Parse(value);
}

/// <summary>Changes the camera's distance, but not the point of the ground that it looks at.</summary>
internal sealed class CameraDistance() : CameraCommand(nameof(CameraDistance))
{
    private const float Reach = 300;

    protected override void Execute(string? value)
    {
        Transform camera = Camera.Main!.Transform;
        if (!Game.Current.Colliders.CastRay(camera.Position, camera.Forward, Reach, LayerMask.Of(Layers.Ground), out CastHit hit))
            return;
        Vector3 position = hit.Point - (camera.Forward * Parse(value));
        SceneObject root = camera.Object;
        while (root.Parent is { } parent)
            root = parent;
        root.Transform.Position += position - camera.Position;
    }
}

/// <summary>Distance from the camera up to which objects cast shadows.</summary>
internal sealed class ShadowsDistance() : CameraCommand(nameof(ShadowsDistance))
{
    protected override void Execute(string? value) => Camera.Main!.ShadowDistance = Parse(value);
}

/// <summary>Has no effect, because the renderer has a single shadow map. The number is only stored.</summary>
internal sealed class ShadowsCascadeCount() : CameraCommand(nameof(ShadowsCascadeCount))
{
    public int Count { get; private set; } = 1;

    protected override void Execute(string? value)
    {
        Count = int.Parse(value ?? "", CultureInfo.CurrentCulture);
        Game.Current.Log.Info($"{Count} shadow cascades have no effect: there is one shadow map.");
    }
}
