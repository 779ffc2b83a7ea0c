namespace UIWindowManager.Sorting;

/// <summary>Object that occupies a range of drawing orders, such as a window, a group or an effect.</summary>
public interface ISortingOrderRange
{
    WindowSortingOrderSetter SortingOrder { get; }

    /// <summary>Root object of the range.</summary>
    SceneObject Object { get; }
}
