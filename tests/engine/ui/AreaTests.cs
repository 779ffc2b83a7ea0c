namespace Engine.Tests.UI;

public sealed class AreaTests
{
    /// <summary>Expected values are pixels from the lower left corner of the screen.</summary>
    [Theory]
    [InlineData(1920, 1080, "corner", 1720, 1020, 100, 40)]
    [InlineData(1280, 720, "corner", 1146.67f, 680, 66.67f, 26.67f)]
    [InlineData(1024, 768, "corner", 917.33f, 736, 53.33f, 21.33f)]        // taller: the canvas is 1920 by 1440
    [InlineData(1920, 1080, "fill", 10, 40, 1880, 1020)]
    [InlineData(2560, 1080, "fill", 10, 40, 2520, 1020)]
    [InlineData(1920, 1080, "wide", 10, 950, 1880, 100)]
    [InlineData(1920, 1080, "inner", 480, 530, 960, 20)]
    public void Rectangle_follows_its_anchors(int width, int height, string which, float x, float y, float w, float h)
    {
        using var game = new HeadlessGame();
        game.Window.Resize(width, height);
        Area? area = null;
        game.Scenes.Active.Add("canvas", o =>
        {
            o.Add(new Canvas());
            SceneObject part = o.Group();
            area = which switch
            {
                "corner" => part.At(Side.TopRight, 100, 20, 100, 40),
                "fill" => part.Fill(10, 20, 30, 40),
                "wide" => part.Wide(Side.Top, 30, 100, 10, 30),
                _ => part.At(Side.Middle, 0, 0, 960, 540).Group().Wide(Side.Middle, 0, 20),
            } is { } placed ? placed.Get<Area>() : null;
        });

        Rect expected = new(x, y, w, h), seen = OnScreen(area!);
        Assert.Equal(0, Vector2.Distance(expected.Min, seen.Min) + Vector2.Distance(expected.Max, seen.Max), 0.05f);
    }

    [Fact]
    public void Moving_the_transform_moves_the_rectangle()
    {
        using var game = new HeadlessGame();
        SceneObject root = game.Scenes.Active.Add("canvas", o => o.Add(new Canvas()));
        SceneObject coin = root.Group().At(Side.TopLeft, 0, 0, 20, 20);
        SceneObject purse = root.Group().At(Side.BottomRight, 0, 0, 400, 400);

        coin.Transform.Position = new Vector3(100, 900, 0);
        game.RunFrames();
        Assert.Equal(new Vector2(100, -180), coin.Get<Area>()!.AnchoredPosition);

        coin.SetParent(purse);
        game.RunFrames();
        Assert.Equal(0, Vector3.Distance(new Vector3(100, 900, 0), coin.Transform.Position), 0.01f);

        game.Window.Resize(960, 540);
        game.RunFrames();
        Assert.Equal(0, Vector3.Distance(new Vector3(50, 450, 0), coin.Transform.Position), 0.01f);
    }

    [Fact]
    public void Rows_columns_and_grids_divide_their_space()
    {
        using var game = new HeadlessGame();
        List<SceneObject> parts = [];
        SceneObject root = game.Scenes.Active.Add("canvas", o =>
        {
            o.Add(new Canvas());
            Stack row = o.Row(10).At(Side.BottomLeft, 0, 0, 500, 100);
            parts.Add(row.Group().Sized(90, 40));                                // lower than the row, so it is centred
            parts.Add(row.Group().Sized(grow: 3));
            parts.Add(row.Group().Sized(grow: 1));
            row.Group().SetActive(false);
            Stack column = o.Column(10).Fitted().At(Side.BottomLeft, 600, 0, 0, 0);
            parts.Add(column.Group().Sized(80, 20));
            parts.Add(column.Group().Sized(0, 30));
            parts.Add(column.Object);
            Grid grid = o.Grid(new Vector2(40, 20), 5).At(Side.BottomLeft, 1000, 0, 100, 100);
            parts.AddRange([grid.Group(), grid.Group(), grid.Group()]);
        });

        Rect[] expected =
        [
            new(0, 30, 90, 40), new(100, 0, 292.5f, 100), new(402.5f, 0, 97.5f, 100),
            new(600, 40, 80, 20), new(600, 0, 80, 30), new(600, 0, 80, 60),
            new(1000, 80, 40, 20), new(1045, 80, 40, 20), new(1000, 55, 40, 20),
        ];
        Assert.Equal(expected, parts.Select(part => OnScreen(part.Get<Area>()!)));
    }

    private static Rect OnScreen(Area area)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        area.GetWorldCorners(corners);
        return Rect.FromCorners(new Vector2(corners[0].X, corners[0].Y), new Vector2(corners[2].X, corners[2].Y));
    }
}
