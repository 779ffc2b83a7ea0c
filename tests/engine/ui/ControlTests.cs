namespace Engine.Tests.UI;

public sealed class ControlTests
{
    private readonly List<string> _told = [];

    [Fact]
    public void Handler_may_remove_itself_and_the_action_remains()
    {
        using var game = new HeadlessGame();
        Button button = AddCanvas(game).Button("x", () => _told.Add("authored"));
        button.Clicked += Once;
        button.Clicked += () => _told.Add("other");
        button.Click();
        button.Click();
        button.RemoveListeners();
        button.Click();
        Assert.Equal(["authored", "once", "other", "authored", "other", "authored"], _told);

        void Once()
        {
            _told.Add("once");
            button.Clicked -= Once;
        }
    }

    [Fact]
    public void Group_keeps_one_toggle_on_unless_code_switches_it_off()
    {
        using var game = new HeadlessGame();
        SceneObject root = AddCanvas(game);
        root.Add(new ToggleGroup());
        Toggle[] toggles = [root.Toggle(true), root.Toggle(false)];
        toggles[0].Changed += isOn => _told.Add($"first {isOn}");
        toggles[1].Changed += isOn => _told.Add($"second {isOn}");

        Click(toggles[1]);
        Click(toggles[1]);
        toggles[1].IsOn = false;
        toggles[0].SetSilently(true);
        Assert.Equal(["first False", "second True", "second False"], _told);

        void Click(IPointerClick toggle) => toggle.OnPointerClick(game.Pointers.Mouse);
    }

    [Fact]
    public void A_slider_rounds_to_its_steps_and_can_be_set_without_an_event()
    {
        using var game = new HeadlessGame();
        Slider slider = AddCanvas(game).Slider(0.5f, 0.4f, 1, 0.1f);
        slider.Changed += value => _told.Add(value.ToString("0.0", System.Globalization.CultureInfo.InvariantCulture));
        slider.Value = 0.68f;
        slider.Value = 0.72f;
        slider.Value = 7;
        slider.SetSilently(0.4f);
        slider.Value = -1;
        Assert.Equal(["0.7", "1.0"], _told);
    }

    [Fact]
    public void Wrapped_text_shrinks_only_if_it_is_too_high()
    {
        using var game = new HeadlessGame();
        game.Window.Resize(1920, 1010);         // at this scale, 320 units become a little more by rounding
        Label label = AddCanvas(game).Label("A reward", Theme.Body).At(Side.Middle, 0, 0, 320, 100);
        label.Wraps = true;
        game.RunFrames();
        float height = label.Measure().Y;
        label.SmallestSize = 10;
        Assert.Equal(height, label.Measure().Y);
    }

    [Fact]
    public void Small_movements_on_a_touchpad_add_up_to_steps_of_a_slider()
    {
        using var game = new HeadlessGame();
        Slider slider = AddCanvas(game).Slider(50, 0, 100, 1).At(Side.Middle, 0, 0, 400, 50);
        game.Pointers.Move(slider.Area.ScreenRect.Center);
        for (int i = 0; i < 20; i++)
            game.Pointers.Turn(0.05f);
        game.RunFrames();
        Assert.Equal(55, slider.Value);
    }

    [Fact]
    public void A_click_sets_the_caret_in_a_text_that_is_too_long_for_its_field()
    {
        using var game = new HeadlessGame();
        TextField field = AddCanvas(game).TextField().At(Side.Middle, 0, 0, 200, 60);
        field.Text = "abcdefghijklmnopqrstuvwxyz";
        field.Listen();
        game.RunFrames();
        Rect onScreen = field.Area.ScreenRect;
        game.Pointers.Move(new Vector2(onScreen.Max.X - 33, onScreen.Center.Y));        // on the last letter
        game.Pointers.Press();
        game.Keyboard.Type("!");
        game.RunFrames();
        Assert.Equal("abcdefghijklmnopqrstuvwxy!z", field.Text);
    }

    [Theory]
    [InlineData(true, 1, 0)]
    [InlineData(false, 0, 1)]
    public void A_scroll_view_stops_at_the_end_of_its_content(bool isVertical, float atStart, float atEnd)
    {
        using var game = new HeadlessGame();
        ScrollView scroll = AddCanvas(game).Scroll(isVertical, gap: 0).At(Side.Middle, 0, 0, 300, 300);
        for (int i = 0; i < 10; i++)
            scroll.Content.Group($"{i}").Sized(100, 100);
        game.RunFrames();
        Assert.Equal(atStart, scroll.NormalizedPosition);

        scroll.ScrollBy(5000);
        game.Run(seconds: 2);
        Assert.Equal(atEnd, scroll.NormalizedPosition);
        Area last = scroll.Content.Object.Children[9].Get<Area>()!;
        Vector3 distance = Vector3.Abs(last.Transform.Position - scroll.Area.Transform.Position);
        Assert.Equal(100, isVertical ? distance.Y : distance.X, 0.1f);
    }

    [Fact]
    public void A_long_list_reuses_a_few_cells_in_order()
    {
        using var game = new HeadlessGame();
        var source = new Numbers();
        CellList list = AddCanvas(game).CellList(Template.Of("cell", o => o.Add(new Label())), cellWidth: 190, gap: 10).At(Side.Middle, 0, 0, 1000, 200);
        list.Initialize(source);
        Assert.Equal([0, 1, 2, 3, 4, 5], Shown());

        list.MoveContentBy(-2450);
        Assert.Equal([12, 13, 14, 15, 16, 17], Shown());
        list.MoveContentBy(-1e6f);
        Assert.Equal([94, 95, 96, 97, 98, 99], Shown());
        list.Scroll.Content.AnchoredPosition = Vector2.Zero;
        game.RunFrames();
        Assert.Equal([0, 1, 2, 3, 4, 5], Shown());

        IEnumerable<int> Shown() => list.Scroll.Content.Object.Children.Select(cell => int.Parse(cell.Get<Label>()!.Text));
    }

    private static SceneObject AddCanvas(HeadlessGame game) => game.Scenes.Active.Add("canvas", o => o.Add(new Canvas()));

    private sealed class Numbers : ICellSource
    {
        public int GetItemCount() => 100;

        public void SetCell(SceneObject cell, int index) => cell.Get<Label>()!.Set(index);
    }
}
