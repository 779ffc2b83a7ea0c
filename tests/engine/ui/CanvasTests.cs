namespace Engine.Tests.UI;

public sealed class CanvasTests
{
    private static readonly Vector2 s_middle = new(960, 540);

    /// <summary>Each canvas catches the pointer everywhere.</summary>
    [Theory]
    [InlineData("nothing changed", "window")]
    [InlineData("window disabled", "button above all")]         // child canvases are disabled too
    [InlineData("window's group lets through", "button above all")]
    [InlineData("screen on top", "button above all")]
    [InlineData("screen disabled", "touch surface")]
    public void Pointer_finds_the_topmost_element(string change, string expected)
    {
        using var game = new HeadlessGame();
        SceneObject screen = Add("screen", new Canvas { SortingOrder = 1 });
        SceneObject above = Add("button above all", new Canvas { OverridesSorting = true, SortingOrder = 5 }, screen);
        SceneObject window = Add("window", new Canvas { SortingLayer = "UI" });
        Add("veil", new Canvas { OverridesSorting = true, SortingLayer = "UI", SortingOrder = -1 }, window);
        Add("touch surface", new Canvas { SortingLayer = "UI", SortingOrder = 99, IsBehindScene = true });

        switch (change)
        {
            case "window disabled": window.Get<Canvas>()!.IsEnabled = false; break;
            case "window's group lets through": window.Add(new Group { CatchesPointer = false }); break;
            case "screen on top": window.SetActive(false); break;
            case "screen disabled": (screen.Get<Canvas>()!.IsEnabled, window.Get<Canvas>()!.IsEnabled) = (false, false); break;
        }

        Assert.Equal(expected, game.Pointers.Find(s_middle)?.Name);

        SceneObject Add(string name, Canvas canvas, SceneObject? parent = null)
        {
            var template = Template.Of(name, o =>
            {
                o.Add(canvas);
                o.Add(new Image { CatchesPointer = true });
            });
            return template.Instantiate(parent);
        }
    }

    [Theory]
    [InlineData(34)]
    [InlineData(10)]
    public void A_canvas_in_the_scene_is_hit_where_the_camera_shows_it(float halfHeight)
    {
        using var game = new HeadlessGame();
        Showroom.Furnish(game.Scenes.Active, halfHeight);
        game.Scenes.Active.Add("sign", o =>
        {
            o.Transform.LocalPosition = new Vector3(8, 9, 0);
            o.Transform.LocalScale = new Vector3(0.05f);
            o.Sized(200, 60);
            o.Add(new Canvas { IsInWorld = true });
            o.Add(new Image { CatchesPointer = true });
        });
        game.RunFrames();

        float pixelsPerUnit = 540 / halfHeight;
        Vector2 middle = Camera.Main!.ToScreen(new Vector3(8, 9, 0));
        Assert.Equal("sign", game.Pointers.Find(middle + new Vector2(4.9f * pixelsPerUnit, 0))?.Name);
        Assert.NotEqual("sign", game.Pointers.Find(middle + new Vector2(5.1f * pixelsPerUnit, 0))?.Name);
    }
}
