using Engine.Platform;
using Engine.Render;

namespace Engine.UI;

/// <summary>A surface for interface elements. It draws everything below its object, and nothing while it is disabled.</summary>
/// <remarks>
/// A root canvas covers the screen. It is scaled so that <see cref="Reference"/> fits in; a window of another aspect ratio
/// shows more. A nested canvas is drawn at its position among its siblings, unless it overrides the sorting.
/// </remarks>
public sealed class Canvas : Component
{
    // Of a canvas in the world: position of its pivot on the screen, and pixels per unit.
    private Vector3 _middle;
    private float _pixels;

    /// <summary>The size that the interface is designed for, in canvas units.</summary>
    public Vector2 Reference { get; set; } = new(1920, 1080);

    /// <summary>Sorts a nested canvas by its own layer and order.</summary>
    public bool OverridesSorting { get; set; }

    /// <summary>One of <see cref="Canvases.SortingLayers"/>. Later layers lie above earlier ones.</summary>
    public string SortingLayer { get; set; } = Canvases.DefaultLayer;

    /// <summary>Order within the layer. Higher values are drawn above lower ones.</summary>
    public int SortingOrder { get; set; }

    /// <summary>Gives a root canvas a size and position in the scene, instead of covering the screen.</summary>
    public bool IsInWorld { get; init; }

    /// <summary>Receives the pointer only where no object of the scene does.</summary>
    public bool IsBehindScene { get; set; }

    /// <summary>Canvases below this one are not drawn.</summary>
    public bool HidesOthers { get; set; }

    public bool IsRoot => Root == this;

    /// <summary>The outermost parent canvas, or the canvas itself.</summary>
    public Canvas Root
    {
        get
        {
            Canvas root = this;
            for (SceneObject? above = Object.Parent; above is not null; above = above.Parent)
                root = above.Get<Canvas>() ?? root;
            return root;
        }
    }

    /// <summary>Pixels per canvas unit.</summary>
    public float Scale => Root.OwnScale;

    /// <summary>Scale of a canvas without a parent canvas.</summary>
    internal float OwnScale { get; private set; } = 1;

    /// <summary>The root canvas at the last collection.</summary>
    internal Canvas Surface { get; set; } = null!;

    /// <summary>The visible elements of the last collection, from back to front.</summary>
    internal List<PlacedGraphic> Graphics { get; } = [];

    protected override void OnCreated()
    {
        if (Object.Get<Area>() is null)
            Object.Add(new Area());
    }

    protected override void OnShown() => Game.Current.Canvases.Add(this);

    protected override void OnHidden() => Game.Current.Canvases.Remove(this);

    /// <summary>Makes the canvas cover the screen. World positions below it are pixels from the lower left corner.</summary>
    internal void Fit(Area area)
    {
        if (IsInWorld)
        {
            Project();
            area.Span(area.SizeDelta);
            return;
        }
        GameWindow window = Game.Current.Window;
        var screen = new Vector2(window.Width, window.Height);
        OwnScale = MathF.Min(screen.X / Reference.X, screen.Y / Reference.Y);

        var position = new Vector3(screen * area.Pivot, 0);
        if (Transform.Position != position)
            Transform.Position = position;
        if (Transform.Scale != new Vector3(OwnScale))
            Transform.Scale = new Vector3(OwnScale);
        area.Span(screen / OwnScale);
    }

    /// <summary>Returns the position on the screen of an area below this root canvas.</summary>
    internal Pose Locate(Area area)
    {
        Vector3 position = area.Transform.Position, scale = area.Transform.Scale;
        Quaternion rotation = area.Transform.Rotation;
        if (IsInWorld)
        {
            position = (Transform.ToLocal(position) * _pixels) + _middle;
            scale = scale / Transform.Scale * _pixels;
            rotation = Quaternion.Conjugate(Transform.Rotation) * rotation;
        }
        return Pose.Of(new Vector2(position.X, position.Y), new Vector2(scale.X, scale.Y), rotation);
    }

    /// <summary>Updates a canvas in the world, which always faces the camera.</summary>
    private void Project()
    {
        if (Camera.Main is not { } camera)
            return;
        _middle = new Vector3(camera.ToScreen(Transform.Position), 0);
        float pixels = camera.PixelsPerUnit * Transform.Scale.X;
        // Text is rasterised for one size. While the camera zooms, it is only scaled.
        if (pixels == _pixels || pixels > OwnScale * 1.5f || pixels < OwnScale / 1.5f)
            OwnScale = pixels;
        _pixels = pixels;
    }
}
