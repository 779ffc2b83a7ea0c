namespace Tests.Town;

public sealed class WidgetTests : IDisposable
{
    private readonly HeadlessGame _game = new();
    private readonly SceneObject _root;

    public WidgetTests() => _root = _game.Scenes.Active.Add("Canvas", o => o.Add(new Canvas()));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_panel_is_visible_while_it_is_revealed_or_no_owner_hides_it()
    {
        MenuPanel panel = _root.Group().Add(new MenuPanel());
        panel.Hider.Activate("one");
        panel.Hider.Activate("two");
        panel.Hider.Activate("two");
        Assert.False(panel.Object.IsActive);
        panel.Revealer.Activate("three");
        Assert.True(panel.Object.IsActive);
        panel.Revealer.TryDeactivate("three");
        panel.Hider.TryDeactivate("two");
        Assert.False(panel.Object.IsActive);
        panel.Hider.TryDeactivate("one");
        Assert.True(panel.Object.IsActive);
    }

    [Theory]
    [InlineData(10, 12.5f, "10", "+2.5")]
    [InlineData(0.125f, 0.25f, "0.1", "+0.13")]
    [InlineData(10, 10, "10", null)]
    [InlineData(2_000_000, 2_000_001, "2000000", null)]
    public void A_stat_shows_its_gain_only_if_there_is_one(float value, float next, string text, string? gain)
    {
        StatDisplay stat = _root.StatRow(Icons.Damage, "Damage");
        stat.SetValues(value, next);
        Assert.Equal((text, gain), (stat.valueText.Text, stat.upgradeBox.IsActive ? stat.upgradeText.Text : null));
    }

    [Theory]
    [InlineData(6, 1, 0, false, 1, true)]
    [InlineData(6, 0.9f, 0.5f, false, 1, true)]
    [InlineData(6, 0.5f, 1, true, 1, true)]
    [InlineData(6, 0, 1, true, 0, false)]
    [InlineData(2, 1, 0, false, 0, false)]
    public void Shadows_and_arrows_show_where_a_list_continues(int rows, float position, float top, bool hasTopArrow, float bottom, bool hasBottomArrow)
    {
        ScrollView list = _root.Scroll(isVertical: true, gap: 0).At(Side.Middle, 0, 0, 300, 300);
        for (int i = 0; i < rows; i++)
            list.Content.Group().Sized(100, 100);
        Image[] images = [.. Enumerable.Range(0, 4).Select(_ => _root.Picture(Icons.Gift))];
        _root.Add(new ScrollRectShadows { scrollRect = list, topShadow = images[0], topArrow = images[1], botShadow = images[2], botArrow = images[3] });
        _game.RunFrames();
        list.NormalizedPosition = position;
        _game.RunFrames();
        Assert.Equal((top, hasTopArrow, bottom, hasBottomArrow), (MathF.Round(images[0].Color.A, 3), images[1].Object.IsActive, MathF.Round(images[2].Color.A, 3), images[3].Object.IsActive));
    }

    [Fact]
    public void A_pop_up_opens_at_full_size_even_if_it_was_closed_during_its_animation()
    {
        PopUpAnimation popUp = _root.Group().Hidden().Add(new PopUpAnimation());
        popUp.PopOUT();
        _game.Run(0.5f);
        popUp.PopIN();
        _game.Run(0.5f);
        Assert.Equal(Vector3.One, popUp.Transform.LocalScale);
        popUp.PopOUT();
        _game.Run(0.1f);
        popUp.PopIN();
        _game.Run(0.5f);
        Assert.Equal((true, Vector3.One), (popUp.Object.IsActive, popUp.Transform.LocalScale));
    }
}
