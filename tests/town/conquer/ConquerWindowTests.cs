using Tests.App;

namespace Tests.Town;

public sealed class ConquerWindowTests : IDisposable
{
    private readonly RunningTown _town = new(prepare: OwnNumbers.SetMoon);

    private static MapZoneData Zone => ProgressManager.Instance.PrefabsProvider.Planets[0].Zones[0];

    public void Dispose() => _town.Dispose();

    [Fact]
    public void Battle_button_pressed_twice_starts_one_battle_for_the_zone()
    {
        ConquerLevelInfoWindow window = Open(WindowHandlers.ConquerLevelInfo);
        window.Initialize(Zone);
        _town.Game.Run(0.5f);
        Assert.Equal(("Enemy Base", "10", true, false), (window.Title.Text, window.WaveLabel.Text, window.UnlockedHolder.IsActive, window.LockedHolder.IsActive));

        int loads = 0;
        SceneLoader.Instance.SceneLoading += _ => loads++;
        _town.Click(window.ToBattle, wait: 0);
        _town.Click(window.ToBattle, wait: 0);
        _town.Game.RunUntilUncovered("GameScene");
        _town.Game.Run(1);
        Assert.Equal(1, loads);
        Assert.Equal(Zone.BaseHp, EnemyBase.Instances.Single().Damageable.MaxHealth);
        Assert.Same(Zone, _town.Game.Scenes.Active.Container.Get<LevelData>().ConquerZoneData);
    }

    [Fact]
    public void The_outpost_window_updates_its_counter_and_pays_when_the_storage_is_full()
    {
        Zone.InvZone.IsCompleted.Value = true;
        Zone.InvZone.LastSeen.Value = Game.Current.Clock.LocalDate.AddMinutes(-30);
        ConquerCapturedBaseInfoWindow window = Open(WindowHandlers.ConquerCapturedBaseInfo);
        window.Initialize(Zone);
        Assert.Equal(("100/200", "200/h", false), (window.GoldInBaseLabel.Text, window.GoldPerHourLabel.Text, window.AllowToCollectPanel.IsActive));

        Game.Current.Clock.DateShift = TimeSpan.FromHours(1);
        _town.Game.Run(1.1f);
        Assert.Equal("200/200", window.GoldInBaseLabel.Text);
        _town.Click(window.CollectButton);
        Assert.Equal(("0/200", true, 200), (window.GoldInBaseLabel.Text, window.DisallowToCollectPanel.IsActive, ProgressManager.Instance.GetPlayerCoins()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Collecting_from_all_outposts_pays_once_and_closes_the_window(bool hasCounters)
    {
        if (!hasCounters)
            PlayerResources.Instance!.Object.Destroy();
        List<bool> answers = [];
        ConquerCollectAllWindow window = Open(WindowHandlers.ConquerCollectAll);
        window.Initialize(1260, 2520, answers.Add);
        _town.Game.Run(0.5f);
        Assert.Equal(("1.26k", false), (window.AmountLabel.Text, window.DoubleByAd.Object.IsActive));
        _town.Click(window.CollectButton, wait: 0);
        _town.Click(window.CollectButton, wait: 2);
        Assert.Equal([false], answers);
        Assert.False(window.Exists());
    }

    [Fact]
    public void Gold_doubled_by_a_video_is_paid_at_once_and_only_once()
    {
        _town.Game.Scenes.Persistent.Container.Bind<IRewardedVideo>(new TestVideo { EndsAtOnce = true });
        List<bool> answers = [];
        ConquerCollectAllWindow window = Open(WindowHandlers.ConquerCollectAll);
        window.Initialize(600, 1200, answers.Add);
        _town.Game.Run(0.5f);
        _town.Click(window.DoubleByAd);
        Assert.Equal(("1.2k", false, 600), (window.AmountLabel.Text, window.CloseButton!.Object.IsActive, window.Content.Size.Y));
        Assert.Equal([true], answers);
        _town.Tap(Key.Escape, wait: 1);
        Assert.Equal([true], answers);
    }

    private static T Open<T>(IWindowHandler<T> handler) where T : AWindowBase => WindowManager.CreateWindowImmediate(handler);
}
