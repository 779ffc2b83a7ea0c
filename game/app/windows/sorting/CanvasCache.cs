namespace UIWindowManager.Adapters;

/// <summary>Gives the canvas beside it a drawing order that moves with the window around it.</summary>
public sealed class CanvasCache : Component
{
    private bool _isShown;

    public string SortingLayerName { get; init; } = "";

    /// <summary>Takes the place of <see cref="SortingLayerName"/> when the canvas is shown next.</summary>
    public string? RuntimeSortingLayerName { get; set; }

    public Canvas Canvas => field ??= Object.Get<Canvas>()!;

    public bool OverrideSorting
    {
        get;
        set
        {
            field = value;
            UpdateCanvasData();
        }
    }

    public int SortingOrder
    {
        get;
        set
        {
            field = value;
            UpdateCanvasData();
        }
    }

    protected override void OnShown()
    {
        _isShown = true;
        UpdateCanvasData();
    }

    protected override void OnHidden() => _isShown = false;

    private void UpdateCanvasData()
    {
        if (!_isShown)
            return;
        Canvas.SortingOrder = SortingOrder;
        string layer = string.IsNullOrEmpty(RuntimeSortingLayerName) ? SortingLayerName : RuntimeSortingLayerName;
        if (layer.Length > 0)
            Canvas.SortingLayer = layer;
        Canvas.OverridesSorting = OverrideSorting;
    }
}
