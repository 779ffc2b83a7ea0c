namespace Engine.Tests.UI;

public sealed class CanvasTests
{
    private static readonly Vector2 s_middle = new(960, 540);

    /// <summary>Each canvas catches the pointer everywhere.</summary>
    [Theory]
    [InlineData("nothing changed", "window")]
    [InlineData("window disabled", "button above all")]         // a canvas below another one goes with it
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
}
