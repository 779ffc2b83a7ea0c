using Engine.Platform;
using Engine.Render;

namespace Engine.UI;

/// <summary>A surface for the interface. Everything below its object is drawn on it; while it is disabled, nothing of it is.</summary>
/// <remarks>
/// The topmost one covers the screen. Its units are such that <see cref="Reference"/> fits in: a window of another shape
/// shows more, never less. One below it is drawn in its place among its siblings, unless it overrides its sorting.
/// </remarks>
public sealed class Canvas : Component
{
    // Of one in the world: where its pivot is seen, and pixels for each unit.
    private Vector3 _middle;
    private float _pixels;

    /// <summary>The size that everything is designed for.</summary>
    public Vector2 Reference { get; set; } = new(1920, 1080);

    /// <summary>On a canvas below another one: it is sorted by its own layer and order.</summary>
    public bool OverridesSorting { get; set; }

    /// <summary>One of <see cref="Canvases.SortingLayers"/>. Later layers lie above earlier ones.</summary>
    public string SortingLayer { get; set; } = Canvases.DefaultLayer;

    /// <summary>Within the layer. Higher ones lie above lower ones.</summary>
    public int SortingOrder { get; set; }

    /// <summary>On a topmost canvas: it has a size and a place in the scene instead of covering the screen.</summary>
    public bool IsInWorld { get; init; }

    /// <summary>It gets the pointer only where nothing of the scene wants it.</summary>
    public bool IsBehindScene { get; set; }

    public bool IsRoot => Root == this;

    /// <summary>The topmost canvas above it, or itself.</summary>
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

    /// <summary>Pixels for each unit.</summary>
    public float Scale => Root.OwnScale;

    /// <summary>Scale of a canvas without a parent canvas.</summary>
    internal float OwnScale { get; private set; } = 1;

    /// <summary>The topmost canvas above it, when it was collected last.</summary>
    internal Canvas Surface { get; set; } = null!;

    /// <summary>What is on it, from back to front, since it was collected last.</summary>
    internal List<Piece> Pieces { get; } = [];

    protected override void OnCreated()
    {
        if (Object.Get<Area>() is null)
            Object.Add(new Area());
    }

    protected override void OnShown() => Game.Current.Canvases.Add(this);

    protected override void OnHidden() => Game.Current.Canvases.Remove(this);

    /// <summary>Over the whole screen. Below it, places in the world are pixels, counted from the lower left corner.</summary>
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

    /// <summary>Where an area below this canvas, which is the topmost one, is seen on the screen.</summary>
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

    /// <summary>It stands in the scene and always faces the viewer.</summary>
    private void Project()
    {
        if (Camera.Main is not { } camera)
            return;
        _middle = new Vector3(camera.ToScreen(Transform.Position), 0);
        float pixels = camera.PixelsPerUnit * Transform.Scale.X;
        // Letters are made for one size. While the camera zooms they are only stretched.
        if (pixels == _pixels || pixels > OwnScale * 1.5f || pixels < OwnScale / 1.5f)
            OwnScale = pixels;
        _pixels = pixels;
    }
}
