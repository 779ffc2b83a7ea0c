namespace UIWindowManager.Sorting;

/// <summary>Something that takes up a range of drawing orders: a window, a group within one, an effect.</summary>
public interface ISortingOrderRange
{
    WindowSortingOrderSetter SortingOrder { get; }

    /// <summary>The root of all that is in the range.</summary>
    SceneObject Object { get; }
}
