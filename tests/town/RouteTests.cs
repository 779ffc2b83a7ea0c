namespace Tests.Town;

public class RouteTests
{
    /// <summary>The route starts at (0, 0), and goes 3 units to the right and 4 ahead. On the way back the direction is reversed.</summary>
    [Theory]
    [InlineData(2, 2, 0, 1, 0)]
    [InlineData(5, 3, 2, 0, 1)]
    [InlineData(8, 3, 3, 0, -1)]
    [InlineData(12, 2, 0, -1, 0)]
    [InlineData(14 + 2, 2, 0, 1, 0)]
    public void An_open_route_reverses_at_its_end(double distance, float x, float z, float directionX, float directionZ)
    {
        var route = new Route(new(0, 0), new(3, 0), new(3, 4));

        Assert.Equal((new Vector2(x, z), new Vector2(directionX, directionZ)), route.At(distance));
    }

    [Fact]
    public void Closed_route_continues_at_its_start() =>
        Assert.Equal((new Vector2(2, 0), Vector2.UnitX), new Route(new(0, 0), new(4, 0), new(4, 4), new(0, 4), new(0, 0)).At(18));
}
