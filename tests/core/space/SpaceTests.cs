namespace Tests.Core;

public sealed class SpaceTests
{
    private static readonly Bounds s_box = new(new(1, 1, 5), new(1, 2, 3));

    [Fact]
    public void Corners_are_returned_in_the_documented_order()
    {
        Vector3[] corners = s_box.GetCorners();
        Assert.Equal(
            [new(0, -1, 8), new(0, -1, 2), new(2, -1, 8), new(2, -1, 2), new(0, 3, 8), new(0, 3, 2), new(2, 3, 8), new(2, 3, 2)],
            corners);
    }

    [Fact]
    public void A_position_outside_is_clamped_to_the_nearest_face() =>
        Assert.Equal(new(2, 0, 2), s_box.ClampInside(new(9, 0, -9)));

    [Fact]
    public void Vectors_and_bounds_are_rounded_and_divided_by_component()
    {
        Assert.Equal(new(0, 2, 0), new Vector3(0.5f, 1.5f, -0.5f).ToInt());
        Assert.Equal(new(2, -3, 8), new Vector3(2.4999f, -2.6f, 7.5f).ToInt());
        Assert.Equal(new(new(-1, -1, -1), new(2, 2, 2)), new Bounds(default, new(0.75f)).ToInt());
        Assert.Equal(new(new(2, 3, 4), Vector3.One), new BoundsInt(new(1, 2, 3), new(2, 2, 2)).ToBounds());
        Assert.Equal(new(2, 0, -2), new Vector3(4, 6, 8).InverseScale(new(2, 0, -4)));
    }
}
