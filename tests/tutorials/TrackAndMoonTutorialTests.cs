using Tests.App;
using Tests.Town;

namespace Tests.Tutorials;

/// <summary>The developer scene "Guides" checks that a <see cref="Follower"/> completes these tutorials.</summary>
public sealed class TrackAndMoonTutorialTests
{
    private static readonly Key[] s_otherKeys = [Key.Escape, Key.Tab, Key.RightMouse, Key.F1, Key.F2, Key.P, Key.C];

    private static TutorialCache Marks => ProgressManager.Instance.StorageContainer.PlayerCache.TutorialCache;

    private static MapZoneData FirstZone => ProgressManager.Instance.PrefabsProvider.Planets[0].Zones[0];

    [Fact]
    public void During_the_Moon_tutorial_only_the_shown_buttons_can_be_used()
    {
        using RunningTown town = BuyRadarTower();
        foreach ((string scene, string target) in new[]
        {
            ("MainScene", "Back"), ("MainScene", "To base"), ("MainScene", "Worlds"), ("ConquerMapScene-Worlds", "The Moon"), ("ConquerMapScene-Worlds", "Button"),
            ("ConquerMapScene-Map-Moon", "Zone"), ("ConquerMapScene-Map-Moon", "Button"),
        })
        {
            town.Game.RunUntilUncovered(scene);
            town.Game.RunUntil(() => Follower.FindHand() is not null);
            town.Game.Run(0.6f);
            SceneObject shown = Follower.FindHand()!.Target!;
            Assert.Equal(target, (shown.Get<Area>() is null ? shown : shown.Parent!).Name);
            UseEverythingElse(town.Game, shown);
            Assert.Equal((scene, shown), (town.Game.Scenes.Active.Name, Follower.FindHand()?.Target));
            Assert.True(UICutoutImage.Instance!.Object.IsActive && UICutoutImage.Instance.target == shown, "The dimming shows the way.");
            FakeMouse.Click(shown);
            town.Game.Run(0.2f);
        }
        town.Game.RunUntilUncovered("GameScene");
        Assert.True(Marks.ConquerMode.IsCompleted.Value);
    }

    /// <summary>The next step would lock the window's own buttons too.</summary>
    [Fact]
    public void No_window_can_be_opened_between_two_steps_in_the_town()
    {
        using RunningTown town = BuyRadarTower();
        for (int step = 0; step < 2; step++)
        {
            town.Game.Run(0.1f);
            town.Click(PlayerResources.Instance!.PlusButton!, wait: 1);
            Assert.False(WindowManager.Utility.IsAnyWindowOpened);
            PressShownButton(town.Game);
        }
    }

    [Fact]
    public void The_Moon_tutorial_is_skipped_if_a_zone_is_already_won()
    {
        using RunningTown town = OpenTownWithRadar(() => FirstZone.InvZone.IsCompleted.Value = true);
        Assert.True(Marks.ConquerMode.IsCompleted.Value);
        Assert.Null(Follower.FindHand());
    }

    [Fact]
    public void The_tutorial_restarts_if_a_resize_reloads_the_town()
    {
        using RunningTown town = OpenTownWithRadar();
        town.Game.RunUntil(() => Follower.FindHand() is not null);
        SceneObject first = Follower.FindHand()!.Target!;
        town.Game.Window.Resize(2560, 1080);
        town.Game.RunUntil(() => !first.Exists());
        town.Game.RunUntilUncovered("MainScene");
        PressShownButton(town.Game);
        town.Game.RunUntilUncovered("ConquerMapScene-Worlds");
    }

    [Fact]
    public void After_a_double_click_on_the_Moon_the_tutorial_continues_with_the_zone()
    {
        using RunningTown town = OpenTownWithRadar();
        PressShownButton(town.Game);
        town.Game.RunUntilUncovered("ConquerMapScene-Worlds");
        PressShownButton(town.Game);
        FakeMouse.Click(Follower.FindHand()!.Target!);
        town.Game.RunUntilUncovered("ConquerMapScene-Map-Moon");
        town.Game.RunUntil(() => Follower.FindHand() is not null);
        Assert.Equal("Zone", Follower.FindHand()!.Target!.Name);
    }

    [Theory]
    [InlineData("closes the window")]
    [InlineData("presses the entry")]
    public void The_hand_points_at_the_newest_visible_wave_reward_until_the_player(string end)
    {
        using var town = new RunningTown(wave: 9, prepare: () => Marks.WaveProgressWaindow.IsCompleted.Value = false);
        town.Game.RunUntil(() => Follower.FindHand() is not null);
        UseEverythingElse(town.Game, Follower.FindHand()!.Target!);
        PressShownButton(town.Game);
        town.Game.RunUntil(() => Marks.WaveProgressWaindow.IsCompleted.Value);
        SceneObject shown = Follower.FindHand()!.Target!;
        Window_WaveProgress_ItemPresenterGroup cell = shown.GetInParents<Window_WaveProgress_ItemPresenterGroup>()!;
        Window_WaveProgress.WaveItemData[] entries = Window_WaveProgress.GetItems();
        Assert.Equal(Array.FindLastIndex(entries, entry => entry.IsUnlocked), cell.Data.Index);

        ScrollView list = shown.GetInParents<ScrollView>()!;
        float offset = list.Offset;
        list.Offset = list.Furthest;
        town.Game.Run(0.6f);
        Assert.Null(Follower.FindHand());
        list.Offset = offset;
        town.Game.Run(0.6f);
        Assert.Same(shown, Follower.FindHand()?.Target);

        RewardPanel.Give(ItemReward.RewardType.Gold, 100, canDouble: false);        // as after a press on another entry
        town.Game.Run(1);
        Assert.Null(Follower.FindHand());
        town.Tap(Key.Enter);
        town.Game.Run(1);
        Assert.Same(shown, Follower.FindHand()?.Target);

        if (end == "closes the window")
            town.Tap(Key.Escape);
        else
            town.Click(shown);
        Assert.Null(Follower.FindHand());
        Assert.False(town.Game.Scenes.Persistent.Container.Get<ITutorialRunner>().IsAnyTutorialRunning);
        Assert.All(TransformExtensions.FindInterfacesOfType<Control>(), control => Assert.True(control.IsInteractable, control.Path));
    }

    private static void PressShownButton(HeadlessGame game)
    {
        game.RunUntil(() => Follower.FindHand() is not null);
        game.Run(0.6f);
        FakeMouse.Click(Follower.FindHand()!.Target!);
    }

    /// <summary>Buys the Radar Tower in the town, which starts the Moon tutorial.</summary>
    private static RunningTown BuyRadarTower()
    {
        var town = new RunningTown(wave: 12, gold: 10_000, prepare: () =>
        {
            ProgressManager.Buildings.OfType<ShopRadarTower>().Single().ShopData.Set(new { MinWaveToUnlock = new OptionalField<int>(11) });
            Marks.ConquerMode.IsCompleted.Value = false;
        });
        town.Click(RunningTown.Panels.toTownButton);
        town.Click(RunningTown.Menu.buildingSlots[0]);
        RunningTown.Panels.buildingBrowserPanel.AllInChildren<MainGunListItemPresenter>().Single(card => card.Item is ShopRadarTower).Object.Get<Button>()!.Click();
        town.Game.Run(0.5f);
        FakeMouse.Click(RunningTown.Panels.buildingBuyPanel.Get<ShopItemInfoUI>()!.purchase);
        return town;
    }

    private static RunningTown OpenTownWithRadar(Action? prepare = null) => new(wave: 10, prepare: () =>
    {
        prepare?.Invoke();
        Loadout.SetLevel(ProgressManager.Buildings.OfType<ShopRadarTower>().Single(), 1);
        Marks.ConquerMode.IsCompleted.Value = false;
    });

    private static void UseEverythingElse(HeadlessGame game, SceneObject shown)
    {
        foreach (Key key in s_otherKeys.Where(key => !shown.Parent!.AllInChildren<Shortcut>().Any(shortcut => shortcut.Key == key)))
        {
            game.Keyboard.Tap(key);
            game.Run(0.1f);
        }
        float halfHeight = Camera.Main!.HalfHeight;
        for (int x = 1; x < 16; x++)
        {
            for (int y = 1; y < 9; y++)
            {
                var spot = new Vector2(x / 16f * game.Window.Width, y / 9f * game.Window.Height);
                // A second click on the Moon travels there too.
                if (Vector2.Distance(spot, Follower.FindHand()!.Tip) < 0.2f * game.Window.Width || game.Pointers.Find(spot)?.GetInParents<PlanetView>() is not null)
                    continue;
                game.Pointers.Move(spot);
                game.Pointers.Turn(1);
                game.Pointers.Press();
                game.Pointers.Release();
                game.RunFrames(2);
                Assert.True(Follower.FindHand()?.Target == shown, $"A press at {spot} led away from {shown.Path}.");
            }
        }
        Assert.Equal(halfHeight, Camera.Main.HalfHeight);
    }
}
