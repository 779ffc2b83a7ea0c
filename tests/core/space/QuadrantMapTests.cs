namespace Tests.Core;

public sealed class QuadrantMapTests
{
    private readonly MultiQuadrantMap<string> _map = new(10, _ => []);

    [Theory]
    [InlineData(4.9f, 0)]
    [InlineData(5, 0)]
    [InlineData(15, 2)]
    [InlineData(-5, 0)]
    [InlineData(-25, -2)]
    public void A_border_belongs_to_the_even_cell(float x, int index) =>
        Assert.Equal(index, _map.GetCellIndices(new(x, 0, 0)).X);

    [Fact]
    public void Cell_is_found_by_its_key()
    {
        var map = new QuadrantMap<int>(15, _ => 7);
        Assert.Equal(2999001, map.GetKey(new(20, -8, 40)));
        Assert.Equal(new(15, -15, 45), map.GetCellPosition(new(20, -8, 40)));
        Assert.False(map.TryGetItem(2999001, out _));
        Assert.Equal(7, map[new(20, -8, 40)]);
        Assert.True(map.TryGetItem(2999001, out _));
    }

    [Fact]
    public void Object_is_in_exactly_one_cell()
    {
        Vector3 left = new(-20, 0, 0);
        Vector3 right = new(20, 0, 0);
        _map.AddOrUpdateItem(left, "walker");
        _map.AddOrUpdateItem(left, "sleeper");
        _map.AddOrUpdateItem(right, "walker");
        _map.AddOrUpdateItem(right + Vector3.One, "walker");
        Assert.Equal(["sleeper"], _map[left]);
        Assert.Equal(["walker"], _map[right]);

        _map.RemoveItem("walker");
        _map.RemoveItem("walker");
        Assert.Empty(_map[right]);
    }

    [Theory]
    [InlineData(10)]
    [InlineData(0.1f)]
    public void Enumeration_covers_a_cell_and_its_neighbours(float cellSize)
    {
        var map = new QuadrantMap<int>(cellSize, _ => 0);
        var cells = new List<Vector3Int>();
        map.ForEachNeighborsCell(new(7 * cellSize), cell => cells.Add(map.GetCellIndices(cell)));

        Assert.Equal(27, cells.Distinct().Count());
        Assert.Equal((new(6, 6, 6), new(6, 6, 7), new(8, 8, 8)), (cells[0], cells[1], cells[26]));

        int visits = 0;
        map.ForEachNeighborsCell(Vector3.Zero, _ => ++visits < 5);
        Assert.Equal(5, visits);
    }
}
