using UIWindowManager.Adapters;
using UIWindowManager.Sorting;

namespace Tests.App.Windows;

public class SortingOrderTests
{
    private readonly SceneObject _root = new("Window");

    [Fact]
    public void Moving_canvases_keeps_their_relative_sorting_orders()
    {
        using var game = new HeadlessGame();
        CanvasCache low = AddCanvas(_root, 5), high = AddCanvas(_root, 10);
        SceneObject group = _root.AddChild("Group");
        group.Add(new WindowSortingGroup { MoveAboveParentWhenEnabled = false });
        CanvasCache first = AddCanvas(group, 3), second = AddCanvas(group, 4);
        _root.Add(new Canvas());
        game.Scenes.Active.Add("Scene", o => _root.SetParent(o));

        var range = new WindowSortingOrderSetter(_root);
        range.UpdateSortingOrder(300);
        Assert.Equal((300, 305, 310, 303, 304), (_root.Get<Canvas>()!.SortingOrder, low.SortingOrder, high.Canvas.SortingOrder, first.SortingOrder, second.Canvas.SortingOrder));
        Assert.Equal((300, 310), (range.LowerSortingOrder, range.UpperSortingOrder));
    }

    [Fact]
    public void Sorting_orders_can_be_given_equal_distances()
    {
        using var game = new HeadlessGame();
        CanvasCache[] canvases = [AddCanvas(_root, 20), AddCanvas(_root, 5), AddCanvas(_root, 8), AddCanvas(_root, 5)];
        new WindowSortingOrderSetter(_root).Compress(0, 10);
        Assert.Equal([20, 0, 10, 0], canvases.Select(canvas => canvas.SortingOrder));
    }

    [Fact]
    public void Setting_the_current_sorting_order_again_does_not_change_the_canvas()
    {
        using var game = new HeadlessGame();
        game.Scenes.Active.Add("Scene", o => _root.SetParent(o));
        CanvasCache cache = AddCanvas(_root, 5);
        cache.Canvas.SortingOrder = 7;
        cache.SortingOrder = 5;
        Assert.Equal(7, cache.Canvas.SortingOrder);
        cache.SortingOrder = 6;
        Assert.Equal(6, cache.Canvas.SortingOrder);
    }

    private static CanvasCache AddCanvas(SceneObject parent, int order)
    {
        SceneObject canvas = parent.AddChild("Canvas");
        canvas.Add(new Canvas());
        return canvas.Add(new CanvasCache { OverrideSorting = true, SortingOrder = order });
    }
}
