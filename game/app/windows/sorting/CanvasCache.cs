namespace UIWindowManager.Adapters;

/// <summary>Gives the canvas on its object a drawing order relative to the surrounding window.</summary>
public sealed class CanvasCache : Component
{
    private bool _isShown;

    public string SortingLayerName { get; init; } = "";

    /// <summary>Replaces <see cref="SortingLayerName"/> the next time the canvas is enabled.</summary>
    public string? RuntimeSortingLayerName { get; set; }

    public Canvas Canvas => field ??= Object.Get<Canvas>()!;

    public bool OverrideSorting
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            UpdateCanvasData();
        }
    }

    public int SortingOrder
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            UpdateCanvasData();
        }
    }

    /// <summary>Creates the reference to the canvas.</summary>
    public void Initialize() => _ = Canvas;

    /// <summary>Applies all values to the canvas while it is active.</summary>
    public void UpdateCanvasData()
    {
        if (!_isShown)
            return;
        Canvas.SortingOrder = SortingOrder;
        string layer = string.IsNullOrEmpty(RuntimeSortingLayerName) ? SortingLayerName : RuntimeSortingLayerName;
        if (layer.Length > 0)
            Canvas.SortingLayer = layer;
        if (!Canvas.IsRoot)
            Canvas.OverridesSorting = OverrideSorting;
    }

    protected override void OnCreated() => Initialize();

    protected override void OnShown()
    {
        _isShown = true;
        UpdateCanvasData();
    }

    protected override void OnHidden() => _isShown = false;
}
