using Math = Orvane.Utils.Math;

namespace Tests.Unused;

public sealed class MathTests
{
    [Fact]
    public void Roots_lines_and_curves_by_example()
    {
        Assert.True(Math.SolveQuadraticEquation(new(1, -3, 2), out Vector2 roots));
        Assert.Equal(new(1, 2), roots);
        Assert.True(Math.SolveQuadraticEquation(new(0, 2, -4), out roots));
        Assert.Equal(new(2, 2), roots);
        Assert.False(Math.SolveQuadraticEquation(new(1, 0, 1), out _));

        Assert.Equal(new(2, 2), Math.GetLinesCrossPoint(new(1, 0), new(-1, 4)));
        Math.LineEquation upright = Math.GetLineEquation(new(3, 0), new(3, 9));
        Assert.Equal(new(3, 7), Math.GetLinesCrossPoint(upright, new(2, 1)));
        Assert.Equal(new(0, 6), upright.GetPerpendicular(new(5, 6)));
        Assert.True(Math.IsSegmentIntersectsPoint(new(0, 0), new(4, 4), new(1, 2), radius: 1));

        Assert.Equal(new(1, 1), Math.GetBezierPointQuadratic(new(1, 1), new(5, 5), new(9, 1), -1));
        Assert.Equal(new(5, 3), Math.GetBezierPointQuadratic(new(1, 1), new(5, 5), new(9, 1), 0.5f));
        Assert.Equal((200, 1), (Math.Remap(0, 10, 100, 200, 15), Math.Remap(3, 3, 1, 2, 7)));
        Assert.Equal(1.5m, Math.Lerp(1m, 2m, 0.5f));
    }

    [Fact]
    public void Rectangles_intervals_and_spheres_by_example()
    {
        Assert.False(Math.PointInsideRect(new(4, 4), default, new(4, 2)));
        Assert.True(Math.PointInsideRect(new(4, 4), default, new(0, 2)));
        Assert.True(Math.TryGetIntersection(new(0, 0, 2, 2), new(2, 0, 2, 2), includeZeroSize: true, out _));
        Assert.False(Math.TryGetIntersection(new(0, 0, 2, 2), new(2, 0, 2, 2), includeZeroSize: false, out _));
        Assert.True(Math.IsInside(new(0, 0, 4, 4), new(1, 1, 3, 2)));

        Assert.Equal(2, Math.GetIntersectsWidth1D(new(5, 10), new(7, 0)));
        Assert.Equal(0, Math.GetIntersectsWidth1D(new(0, 1), new(1, 2)));
        Assert.True(Math.IsIntersects1D(new(0, 1), new(1, 2)));

        Math.FindLineSphereIntersections(new(-2, 0, 0), new(2, 0, 0), default, 1, out int count, out Vector3 first, out Vector3 second);
        Assert.Equal((2, -Vector3.UnitX, Vector3.UnitX), (count, first, second));
        Math.FindLineSphereIntersections(default, new(2, 0, 0), default, 1, out count, out first, out _);
        Assert.Equal((1, Vector3.UnitX), (count, first));
    }
}
