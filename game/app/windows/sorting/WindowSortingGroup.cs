using UIWindowManager.Sorting;

namespace UIWindowManager.Adapters;

/// <summary>Part of a window that is drawn directly above the surrounding canvas and moves as a unit.</summary>
public sealed class WindowSortingGroup : Component, ISortingOrderRange
{
    public bool MoveAboveParentWhenEnabled { get; init; } = true;
    public bool MoveAboveParentOnStart { get; init; }
    public int SortingOrderShift { get; init; } = 5;

    public WindowSortingOrderSetter SortingOrder => field ??= new WindowSortingOrderSetter(Object);

    public void UpdateSortingOrderToSortAboveParent()
    {
        if (Object.Parent?.GetInParents<Canvas>() is not { } canvas)
            return;
        SortingOrder.UpdateSortingOrder((canvas.Object.Get<CanvasCache>()?.SortingOrder ?? canvas.SortingOrder) + SortingOrderShift);

        if (canvas.Object.GetInParents<ISortingOrderRange>() is not { } around || around == this)
            return;
        around.SortingOrder.AddInnerRenderers(Object);
        around.SortingOrder.RecalculateCurrentOrders();
    }

    protected override void OnShown()
    {
        if (MoveAboveParentWhenEnabled)
            UpdateSortingOrderToSortAboveParent();
    }

    protected override void OnFirstFrame()
    {
        if (MoveAboveParentOnStart)
            UpdateSortingOrderToSortAboveParent();
    }
}
