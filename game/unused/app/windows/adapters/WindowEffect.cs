/*
 * Takes part in the same sorting stack as the windows while it is shown, so that whatever appears
 * later can be placed above it. Showing sets its order and pushes it, hiding removes it, and its
 * return to the pool restores the order for the next use.
 */
using UIWindowManager.Sorting;

namespace UIWindowManager.Adapters;

/// <summary>Pooled effect that is drawn above the topmost window at the time when it appears.</summary>
public sealed class WindowEffect : Component, IPoolable, ISortingOrderRange
{
    private const int SpacingAboveWindow = 10;

    public event Action? Got;
    public event Action? Returned;

    public WindowSortingOrderSetter SortingOrder => field ??= new WindowSortingOrderSetter(Object);

    void IPoolable.InitOnGotFromPool() => Got?.Invoke();

    void IPoolable.DisposeOnReturnedToPool()
    {
        SortingOrder.Restore();
        Returned?.Invoke();
    }

    protected override void OnShown()
    {
        // Read before the push below, after which this effect would itself be in the stack. An
        // upper order of 20 gives 30 here.
        if (WindowManager.Utility.SortingStack.Topmost is { } below)
            SortingOrder.UpdateSortingOrder(below.SortingOrder.UpperSortingOrder + SpacingAboveWindow);
        else
            SortingOrder.Restore();
        WindowManager.Utility.SortingStack.Push(this);
    }

    protected override void OnHidden() => WindowManager.Utility.SortingStack.Remove(this);

    protected override void OnRemoved() => SortingOrder.Dispose();
}
