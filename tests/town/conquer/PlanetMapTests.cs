using Tests.App;

namespace Tests.Town;

public sealed class PlanetMapTests
{
    [Fact]
    public void Each_zone_shows_the_model_and_label_of_its_state()
    {
        using var map = new RunningMap(hours: 3, "101", "102", "103", "104");
        foreach ((string guid, string model, string? label) in new[] { ("101", "outpost", "200"), ("104", "skulls", null), ("105", "Enemy base", "27"), ("107", "Enemy base", "?"), ("108", "Boss", "?") })
        {
            MapZone zone = map.Zone(guid);
            Assert.Equal([model], zone.Object.Children.Where(child => child.IsActive && child.Name != "Label").Select(child => child.Name));
            Assert.Equal(label is not null, zone.Label.Object.IsActive);
            if (label is not null)
                Assert.Equal(label, (zone.Label.CompletedPanel.IsActive ? zone.Label.GoldLabel : zone.Label.WaveLabel).Text);
        }
        Assert.Equal(Color.White, map.Zone("105").Label.WaveLabel.Style.Color);
        Assert.Equal(Color.Rgb(0xFF3E02), map.Zone("107").Label.WaveLabel.Style.Color);
        Assert.True(map.Zone("108").Label.IconBoss.IsActive);
    }

    [Fact]
    public void Map_opens_at_the_next_zone_that_can_be_attacked()
    {
        using var map = new RunningMap("101", "102", "103", "104");
        Assert.True(Vector3.Distance(map.Center, map.Zone("105").Transform.Position) < 1, $"{map.Center}");
    }

    [Fact]
    public void Open_zone_zooms_in_until_its_window_is_closed()
    {
        using var map = new RunningMap();
        map.Click("101", wait: 0);
        FakeMouse.Click(map.Zone("101"));
        map.Game.Run(0.7f);
        var window = (ConquerLevelInfoWindow)Assert.Single(WindowManager.Utility.ActiveWindows);
        Assert.Equal((26, false, false), (Camera.Main!.HalfHeight, map.Zone("102").Label.Content.IsActive, map.Map.NestedUI.IsActive));
        Assert.True(map.Map.ResourcesPanel.Object.IsActive);
        map.Click(window.CloseButton!, wait: 1.2f);
        Assert.Equal((80, true, true), (Camera.Main.HalfHeight, map.Zone("102").Label.Content.IsActive, map.Map.NestedUI.IsActive));

        map.Click(PlayerResources.Instance!.PlusButton!);
        Assert.True(WindowManager.Utility.IsTopmostWindow(WindowHandlers.Donate) && map.Map.ResourcesPanel.Object.IsActive);
        WindowManager.CreateWindowImmediate(WindowHandlers.Settings);
        map.Game.Run(0.7f);
        Assert.False(map.Map.ResourcesPanel.Object.IsActive);
    }

    [Fact]
    public void Locked_zone_draws_a_path_to_each_zone_that_locks_it()
    {
        using var map = new RunningMap("101");
        map.Click("104", wait: 3);
        Assert.Equal(2, map.VisiblePaths);
        map.Click("104", wait: 4);
        Assert.Equal(2, map.VisiblePaths);
        map.Game.Run(1.4f);
        Assert.Equal((0, 0), (map.VisiblePaths, WindowManager.Utility.ActiveWindowsCount));

        map.Click("104");
        map.Click("102");
        Assert.Equal((0, 1), (map.VisiblePaths, WindowManager.Utility.ActiveWindowsCount));
    }

    [Fact]
    public void Collecting_from_all_outposts_leaves_one_that_is_not_full()
    {
        using var map = new RunningMap(hours: 4, "101", "102", "103");
        MapZoneData third = map.Zone("103").Data;
        third.InvZone.LastSeen.Value = Game.Current.Clock.LocalDate.AddSeconds(-1505);
        map.Game.Run(1.1f);
        decimal before = RunningMap.Gold;
        Assert.Equal("Collect all  <sprite=0> 470", map.Map.CollectAllLabel.Text);
        map.Click(map.Map.CollectAllButton);
        map.Click(((ConquerCollectAllWindow)WindowManager.Utility.TopmostWindow!).CollectButton, wait: 1.5f);
        Assert.Equal((before + 470, 125, false), (RunningMap.Gold, third.GoldInBase, map.Map.CollectAllButton.Object.IsActive));

        Game.Current.Clock.DateShift = TimeSpan.FromHours(3.1);
        map.Game.Run(1.1f);
        Assert.True(map.Map.CollectAllButton.Object.IsActive && map.Zone("101").Label.CompletedPanel.IsActive);
    }

    [Fact]
    public void A_defeated_boss_shakes_when_it_is_clicked()
    {
        using var map = new RunningMap("104");
        Animator animator = map.Zone("104").Skulls!.Get<Animator>()!;
        Assert.False(animator.IsEnabled);
        map.Click("104", wait: 0.3f);
        Assert.StartsWith("skull_shake_0", animator.State.Name);
        Assert.True(animator.IsEnabled);
        map.Game.Run(0.6f);
        Assert.False(animator.IsEnabled);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_a_battle_the_map_shows_its_zone_and_all_labels(bool isWon)
    {
        using var map = new RunningMap("101");
        map.Click("103");
        map.Click(((ConquerLevelInfoWindow)WindowManager.Utility.TopmostWindow!).ToBattle, wait: 0);
        map.Game.RunUntilUncovered("GameScene");
        map.Game.Run(0.5f);
        if (isWon)
            ProgressManager.Instance.PrefabsProvider.Planets[0].Zones[2].InvZone.IsCompleted.Value = true;
        SceneLoader.Instance.LeaveBattle(map.Game.Scenes.Active.Container.Get<LevelData>());
        map.Game.RunUntilUncovered("ConquerMapScene-Map-Moon");

        MapZone zone = map.Zone("103");
        Assert.True(Vector3.Distance(map.Center, zone.Transform.Position) < 1, $"{map.Center}");
        Assert.Equal((isWon, !isWon), (zone.Outpost!.IsActive, zone.EnemyBase!.IsActive));
        Assert.All(map.Map.Zones, other => Assert.True(other.Label.Content.IsActive));
    }

    /// <summary>Travels to the Moon, wins a battle, and collects the gold of the new outpost.</summary>
    [Fact]
    public void A_player_can_travel_to_the_Moon_win_a_zone_and_collect_its_gold()
    {
        using var town = new RunningTown(wave: 10, prepare: () =>
        {
            OwnNumbers.SetMoon();
            ProgressManager.Instance.StorageContainer.Inventory.Buildings[4].IsBought.Value = true;
        });
        HeadlessGame game = town.Game;
        FakeMouse.Click(game.Find("Worlds"));
        game.RunUntilUncovered("ConquerMapScene-Worlds");
        town.Click(game.Find("The Moon"));
        FakeMouse.Click(game.Find("The Moon"));
        game.RunUntilUncovered("ConquerMapScene-Map-Moon");
        town.Click(game.Find("Zone 101").GetInChildren<MapZone>()!);
        game.Keyboard.Tap(Key.Enter);
        game.RunUntilUncovered("GameScene");

        game.Run(1);
        while (!Battles.IsOver)
        {
            EnemyBase.Instances.FirstOrDefault()?.Damageable.Kill();
            foreach (Enemy enemy in EnemyManager.Instance!.ActiveEnemies.ToArray())
                enemy.Kill();
            game.Run(0.2f);
        }
        game.RunUntil(() => game.Scenes.Active.Roots.Any(root => root.GetInChildren<EndGamePanel>() is { continueButton.Object.IsActive: true }));
        game.Run(1);
        FakeMouse.Click(game.Scenes.Active.Roots.Select(root => root.GetInChildren<EndGamePanel>()).First(panel => panel is not null)!.continueButton);
        game.RunUntilUncovered("ConquerMapScene-Map-Moon");

        MapZone won = game.Find("Zone 101").GetInChildren<MapZone>()!;
        Assert.True(won.Outpost!.IsActive && won.LockedZones.All(zone => zone.Data.IsUnlocked && zone.Label.Content.IsActive));
        Game.Current.Clock.DateShift = TimeSpan.FromHours(3.01);
        game.Run(1.2f);
        decimal before = RunningMap.Gold;
        town.Click(game.Find("Collect all"));
        town.Tap(Key.Enter, wait: 1.5f);
        Assert.Equal(before + 200, RunningMap.Gold);
    }
}
