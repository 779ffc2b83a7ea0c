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
