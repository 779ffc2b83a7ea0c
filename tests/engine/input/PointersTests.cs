namespace Engine.Tests.Input;

public sealed class PointersTests
{
    private static readonly Vector2 s_inside = new(960, 540);

    private readonly List<string> _told = [];

    /// <summary>The pointer is over a panel on a button inside a list. The button has two handlers.</summary>
    [Theory]
    [InlineData("press, release", "button down, sound down, button up, sound up, button click, sound click")]
    [InlineData("press, nudge, release", "button down, sound down, button up, sound up, button click, sound click")]
    [InlineData("press, away, release", "button down, sound down, button up, sound up, list start, list drag, list end")]
    [InlineData("press, destroy, release", "button down, sound down")]
    [InlineData("press, disable, release", "button down, sound down, sound up, sound click")]
    [InlineData("wheel", "list wheel")]
    public void Events_go_to_the_nearest_parent_that_handles_them(string what, string expected)
    {
        using var game = new HeadlessGame();
        SceneObject? button = null;
        game.Scenes.Active.Add("canvas", o =>
        {
            o.Add(new Canvas());
            SceneObject list = o.Group("list");
            list.Add(new List(_told));
            button = list.Group("button").At(Side.Middle, 0, 0, 100, 100);
            button.Add(new Pressed("button", _told));
            button.Add(new Pressed("sound", _told));
            button.Panel(Theme.Plate).CatchesPointer = true;
        });
        game.Pointers.Move(s_inside);
        game.RunFrames();

        foreach (string step in what.Split(", "))
        {
            switch (step)
            {
                case "press": game.Pointers.Press(); break;
                case "release": game.Pointers.Release(); break;
                case "wheel": game.Pointers.Turn(1); break;
                case "nudge": game.Pointers.Move(s_inside + Vector2.One); break;
                case "away": game.Pointers.Move(s_inside + new Vector2(20, 0)); break;
                case "destroy": button!.Destroy(); break;
                case "disable": button!.Get<Pressed>()!.IsEnabled = false; break;
            }
            game.RunFrames();
        }
        Assert.Equal(expected, string.Join(", ", _told));
    }

    [Fact]
    public void Disabled_control_still_catches_the_pointer()
    {
        using var game = new HeadlessGame();
        Button? button = null;
        game.Scenes.Active.Add("canvas", o =>
        {
            o.Add(new Canvas());
            o.Group("behind").Add(new Image { CatchesPointer = true }).Object.Add(new Clicked("behind", _told));
            button = o.Button("x", () => _told.Add("used"));
            button.IsInteractable = false;
            button.Object.Add(new Pressed("other", _told));
        });
        game.Pointers.Move(s_inside);
        game.Pointers.Press();
        game.Pointers.Release();
        game.RunFrames();
        Assert.Equal(["other down", "other up", "other click"], _told);
    }

    [Fact]
    public void Parents_of_the_hovered_object_are_entered_and_left()
    {
        using var game = new HeadlessGame();
        game.Scenes.Active.Add("canvas", o =>
        {
            o.Add(new Canvas());
            SceneObject card = o.Group("card").At(Side.Middle, 0, 0, 400, 400), sign = card.Group("sign").At(Side.Middle, 0, 0, 100, 100);
            foreach (SceneObject part in new[] { card, sign })
            {
                part.Add(new Image { CatchesPointer = true });
                part.Add(new Hovered(part.Name, _told));
            }
        });
        foreach (float x in new[] { 100, 0, 100, 300 })
        {
            game.Pointers.Move(s_inside + new Vector2(x, 0));
            game.RunFrames();
        }
        Assert.Equal(["card in", "sign in", "sign out", "card out"], _told);
    }

    [Fact]
    public void Two_fingers_press_two_objects()
    {
        using var game = new HeadlessGame();
        game.Scenes.Active.Add("canvas", o =>
        {
            o.Add(new Canvas());
            foreach ((string name, Side side) in new[] { ("left", Side.Left), ("right", Side.Right) })
            {
                SceneObject part = o.Group(name).At(side, 0, 0, 500, 500);
                part.Add(new Image { CatchesPointer = true });
                part.Add(new Pressed(name, _told));
            }
        });
        game.Pointers.Move(new Vector2(100, 540), id: 1);
        game.Pointers.Press(id: 1);
        game.Pointers.Move(new Vector2(1800, 540), id: 2);
        game.Pointers.Press(id: 2);
        game.Pointers.Release(id: 1);
        game.Pointers.Release(id: 2);
        game.RunFrames();
        Assert.Equal(["left down", "right down", "left up", "left click", "right up", "right click"], _told);
    }

    /// <param name="key">Pressed instead of the mouse.</param>
    /// <param name="wait">Seconds between the two clicks.</param>
    /// <param name="movement">Pixels between the two clicks.</param>
    /// <param name="expected">Buttons that are clicked.</param>
    [Theory]
    [InlineData(null, 0.1f, 0, "front")]
    [InlineData(null, 0.4f, 0, "front, back")]
    [InlineData(null, 0.1f, 50, "front, back")]
    [InlineData(Key.Enter, 0.1f, 0, "front")]
    [InlineData(Key.Enter, 0.4f, 0, "front, back")]
    public void Double_click_does_not_reach_what_its_first_click_uncovers(Key? key, float wait, float movement, string expected)
    {
        using var game = new HeadlessGame();
        game.Scenes.Active.Add("canvas", o =>
        {
            o.Add(new Canvas());
            o.Button("back", () => _told.Add("back")).At(Side.Middle, 0, 0, 200, 200).WithKey(Key.Enter);
            Button front = o.Button("front", () => _told.Add("front")).At(Side.Middle, 0, 0, 200, 200).WithKey(Key.Enter);
            front.Clicked += () => front.Object.SetActive(false);
        });
        game.RunFrames();
        for (int i = 0; i < 2; i++)
        {
            if (key is { } pressed)
            {
                game.Keyboard.Tap(pressed);
            }
            else
            {
                game.Pointers.Move(s_inside + new Vector2(i * movement, 0));
                game.Pointers.Press();
                game.Pointers.Release();
            }
            game.Run(wait);
        }
        Assert.Equal(expected, string.Join(", ", _told));
    }

    [Fact]
    public void Second_press_of_a_double_click_counts_when_it_is_held_but_does_not_click()
    {
        using var game = new HeadlessGame();
        game.Scenes.Active.Add("canvas", o =>
        {
            o.Add(new Canvas());
            o.Group("field").Add(new Image { CatchesPointer = true }).Object.Add(new Pressed("field", _told));
            Button resume = o.Button("resume").At(Side.Middle, 0, 0, 200, 200);
            resume.Clicked += () => resume.Object.SetActive(false);
        });
        game.Pointers.Move(s_inside);
        game.Pointers.Press();
        game.Pointers.Release();
        game.Run(0.1f);
        game.Pointers.Press();
        game.Run(0.3f);
        Assert.Empty(_told);
        game.Run(0.3f);
        Assert.Equal(["field down"], _told);
        game.Pointers.Release();
        game.RunFrames();
        Assert.Equal(["field down", "field up"], _told);
    }

    private sealed class Hovered(string name, List<string> told) : Component, IPointerEnter, IPointerExit
    {
        public void OnPointerEnter(PointerEvent pointer) => told.Add($"{name} in");
        public void OnPointerExit(PointerEvent pointer) => told.Add($"{name} out");
    }

    private class Clicked(string name, List<string> told) : Component, IPointerClick
    {
        public void OnPointerClick(PointerEvent pointer) => told.Add($"{name} click");
    }

    private sealed class Pressed(string name, List<string> told) : Clicked(name, told), IPointerDown, IPointerUp
    {
        private readonly string _name = name;
        private readonly List<string> _told = told;

        public void OnPointerDown(PointerEvent pointer) => _told.Add($"{_name} down");
        public void OnPointerUp(PointerEvent pointer) => _told.Add($"{_name} up");
    }

    private sealed class List(List<string> told) : Component, IDragStart, IDrag, IDragEnd, IWheel
    {
        public void OnDragStart(PointerEvent pointer) => told.Add("list start");
        public void OnDrag(PointerEvent pointer) => told.Add("list drag");
        public void OnDragEnd(PointerEvent pointer) => told.Add("list end");
        public void OnWheel(PointerEvent pointer) => told.Add("list wheel");
    }
}
