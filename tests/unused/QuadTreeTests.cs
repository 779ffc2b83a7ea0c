using Orvane.Quellmark.Utils.QuadTree;

namespace Tests.Unused;

public sealed class QuadTreeTests : IQuadTreeObjectBounds<Rect>
{
    [Fact]
    public void The_eleventh_object_splits_an_area_and_each_object_is_in_one_part()
    {
        var tree = new QuadTree<Rect>(100, 100, this);
        tree.InsertRange(Enumerable.Range(0, 10).Select(i => new Rect(i, 60, 1, 1)));
        Assert.Single(tree.GetGrid());
        var middle = new Rect(40, 40, 20, 20);
        Assert.True(tree.Insert(middle));
        Assert.True(tree.Insert(middle));
        Assert.False(tree.Insert(new Rect(101, 0, 1, 1)));

        Assert.Equal(5, tree.GetGrid().Length);
        Assert.Equal(11, tree.Count());
        Assert.Equal([middle], tree.FindObjects(new Rect(10, 10, 5, 5)));
        Assert.Empty(tree.FindObjects(new Rect(55, 55, 5, 5)));

        tree.Clear();
        Assert.Equal((0, 1), (tree.Count(), tree.GetGrid().Length));
    }

    public float GetTop(Rect obj) => obj.Min.Y;
    public float GetBottom(Rect obj) => obj.Max.Y;
    public float GetLeft(Rect obj) => obj.Min.X;
    public float GetRight(Rect obj) => obj.Max.X;
}
