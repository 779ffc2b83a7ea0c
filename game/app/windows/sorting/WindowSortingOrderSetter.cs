using UIWindowManager.Adapters;

namespace UIWindowManager.Sorting;

/// <summary>Moves the drawing orders of everything below an object up or down together.</summary>
/// <remarks>Knows the children that existed at its creation, and those added by <see cref="AddInnerRenderers"/>.</remarks>
public sealed class WindowSortingOrderSetter : IDisposable
{
    private readonly List<CachedTarget> _sources = [];
    private SceneObject? _root;
    private int _lastMinSortingOrder;

    public WindowSortingOrderSetter(SceneObject root)
    {
        _root = root;
        if (root.Get<Canvas>() is { } canvas)
            _sources.Add(CachedTarget.Of(canvas));
        AddInnerRenderers(root);
        RecalculateCurrentOrders();
    }

    /// <summary>Setting it moves the whole range.</summary>
    public int LowerSortingOrder
    {
        get => _lastMinSortingOrder;
        set => UpdateSortingOrder(value);
    }

    public int UpperSortingOrder { get; private set; }

    /// <summary>Adds everything below an object. The content of an inner group moves with that group.</summary>
    public void AddInnerRenderers(SceneObject root)
    {
        foreach (CanvasCache canvas in root.AllInChildren<CanvasCache>(withInactive: true))
        {
            if (canvas.OverrideSorting && (canvas.Object.GetInParents<WindowSortingGroup>() is not { } group || group.Object == _root))
                _sources.Add(CachedTarget.Of(canvas));
        }
        foreach (WindowSortingGroup group in root.AllInChildren<WindowSortingGroup>(withInactive: true))
        {
            if (group.Object != _root)
                _sources.Add(CachedTarget.Of(group));
        }
    }

    public void RecalculateCurrentOrders() => (_lastMinSortingOrder, UpperSortingOrder) = GetCurrentMinMaxOrders();

    public (int Min, int Max) GetCurrentMinMaxOrders() =>
        _sources.Count == 0 ? (0, 0) : (_sources.Min(target => target.Min), _sources.Max(target => target.Max));

    public void UpdateSortingOrder(int minSortingOrder)
    {
        (int min, int max) = GetCurrentMinMaxOrders();
        _lastMinSortingOrder = minSortingOrder;
        UpperSortingOrder = minSortingOrder + max - min;
        for (int i = 0; i < _sources.Count; i++)
        {
            if (_sources[i].Target.Exists())
                _sources[i] = _sources[i].MovedBy(minSortingOrder - min);
        }
    }

    /// <summary>Gives all used drawing orders the same distance from each other.</summary>
    public void Compress(int minSortingOrder, int sortingOrderSpacing)
    {
        _lastMinSortingOrder = minSortingOrder;
        int order = minSortingOrder;
        int? former = null;
        foreach (CachedTarget target in _sources.Select(source => CachedTarget.Of(source.Target)).OrderBy(target => target.Min))
        {
            if (former < target.Min)
                order += sortingOrderSpacing;
            former = target.Min;
            target.MovedBy(order - target.Min);
        }
    }

    /// <summary>Moves inner groups back to the start of their range.</summary>
    public void Restore()
    {
        foreach (CachedTarget target in _sources)
            CachedTarget.Of(target.Target).MovedBy(0);
    }

    public void Dispose()
    {
        _root = null;
        _sources.Clear();
    }

    /// <summary>Object with a drawing order, and the orders that were last assigned to it.</summary>
    private readonly record struct CachedTarget(Component Target, int Min, int Max)
    {
        public static CachedTarget Of(Component target) => target switch
        {
            Canvas canvas => new(target, canvas.SortingOrder, canvas.SortingOrder),
            CanvasCache canvas => new(target, canvas.SortingOrder, canvas.SortingOrder),
            WindowSortingGroup group => new(target, group.SortingOrder.LowerSortingOrder, group.SortingOrder.UpperSortingOrder),
            _ => throw new ArgumentException($"{target} has no drawing order.", nameof(target)),
        };

        public CachedTarget MovedBy(int distance)
        {
            int min = Min + distance;
            switch (Target)
            {
                case Canvas canvas:
                    canvas.SortingOrder = min;
                    break;
                case CanvasCache canvas:
                    canvas.SortingOrder = min;
                    break;
                case WindowSortingGroup group:
                    group.SortingOrder.UpdateSortingOrder(min);
                    break;
            }
            return this with { Min = min, Max = Max + distance };
        }
    }
}
