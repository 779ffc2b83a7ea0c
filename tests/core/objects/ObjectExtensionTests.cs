namespace Tests.Core;

public sealed class ObjectExtensionTests
{
    [Fact]
    public void Breadth_first_and_depth_first_search_differ()
    {
        var a = new SceneObject("a");
        SceneObject deep = a.AddChild("b").AddChild("c");
        SceneObject near = a.AddChild("c");
        Assert.Equal((near, deep, a, null), (a.FindDeepChildB("c"), a.FindDeepChildD("c"), a.FindDeepChildB("a"), a.FindDeepChildD("a")));
    }

    [Fact]
    public void Deleted_children_are_removed_at_once_and_the_others_keep_their_order()
    {
        using var game = new HeadlessGame();
        SceneObject list = game.Scenes.Active.Add("list", _ => { });
        foreach (string name in (string[])["old 1", "2", "old 3", "4"])
            list.AddChild(name);
        list.DeleteAllChild(child => child.Name.StartsWith("old", StringComparison.Ordinal));
        Assert.Equal(["2", "4"], list.Children.Select(child => child.Name));
    }

    [Theory]
    [InlineData(4, 1, 2, 0.5f)]
    [InlineData(4, 0, 2, 2)]
    [InlineData(0, 1, 2, 0)]
    public void The_scale_in_the_world_can_be_set(float parentScale, float localScale, float wanted, float expected)
    {
        var parent = new SceneObject("parent");
        Transform transform = parent.AddChild("child").Transform;
        parent.Transform.LocalScale = new(parentScale);
        transform.LocalScale = new(localScale);
        transform.SetLossyScale(new(wanted));
        Assert.Equal(new Vector3(expected), transform.LocalScale);
    }

    [Fact]
    public void Only_one_occurrence_in_a_text_is_replaced()
    {
        Assert.Equal(["a+b-c", "a-b+c", "abXYef", "a-b-c"],
            ["a-b-c".ReplaceFirst("-", "+"), "a-b-c".ReplaceLast("-", "+"), "abcdef".ReplaceAt(2, "XY"), "a-b-c".ReplaceAt(-1, "XY")]);
    }

    [Fact]
    public void Rectangles_can_be_enlarged_and_interface_areas_keep_their_margins()
    {
        Assert.Equal(new Rect(0, -1, 4, 3), new Rect(0, 0, 2, 2).Encapsulate(new Rect(3, -1, 1, 1)));
        Assert.Equal(new Rect(-2, 0, 8, 2), new Rect(0, 0, 4, 2).WithSizeMulCenter(new Vector2(2, 1)));

        using var game = new HeadlessGame();
        SceneObject window = game.Scenes.Active.Add("window", o => o.Add(new Canvas()));
        Area area = window.Group().Get<Area>()!;
        area.SetLeft(30);
        area.SetRight(10);
        area.SetTop(20);
        area.SetBottom(40);
        Vector2 outer = window.Get<Area>()!.Size;
        Assert.Equal((outer - new Vector2(40, 60), new Vector2(30, 40), new Vector2(-10, -20)), (area.Size, area.OffsetMin, area.OffsetMax));
    }

    [Fact]
    public void Bounds_contain_the_visible_parts_or_else_the_positions()
    {
        using var game = new HeadlessGame();
        SceneObject tower = game.Scenes.Active.Add("tower", o => o.Transform.Position = new(10, 0, 0));
        tower.AddChild("top").Transform.LocalPosition = new(0, 4, 0);
        tower.AddChild("hidden", o => o.SetActive(false)).Transform.LocalPosition = new(0, -50, 0);
        Assert.Equal(Bounds.FromCorners(new(10, 0, 0), new(10, 4, 0)), tower.GetLossyBounds());

        Mesh block = new Shape(Paint.Hex(0xFFFFFF), 50, solid => solid.Box(Vector3.Zero, new(2, 2, 6), 0)).Alone();
        SceneObject model = tower.AddChild("model", o => o.Add(new MeshModel { Mesh = block }));
        model.Transform.LocalRotation = Rotations.FromAngles(0, 90, 0);
        Bounds box = tower.GetLossyBounds();
        Assert.True(Vector3.Distance(new(10, 0, 0), box.Center) < 1e-4f && Vector3.Distance(new(3, 1, 1), box.Extents) < 1e-4f, $"{box}");

        SceneObject camera = game.Scenes.Active.Add("camera", o => o.Add(new Camera { HalfHeight = 5 }));
        Assert.True(tower.TryGetVisibleBounds(out _, checkVisibility: true));
        camera.Transform.Position = new(100, 0, 0);
        Assert.False(tower.TryGetVisibleBounds(out _, checkVisibility: true));
    }
}
