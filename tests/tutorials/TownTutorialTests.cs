using Tests.App;
using Tests.Town;

namespace Tests.Tutorials;

public sealed class TownTutorialTests
{
    private static ProgressManager Progress => ProgressManager.Instance;

    private static TutorialCache Marks => Progress.StorageContainer.PlayerCache.TutorialCache;

    private static ITutorialRunner Runner => Game.Current.Scenes.Persistent.Container.Get<ITutorialRunner>();

    [Theory]
    [InlineData(3, false, null)]
    [InlineData(4, false, 4)]
    [InlineData(4, true, null)]
    [InlineData(5, false, 4)]
    [InlineData(5, true, 2)]
    public void The_town_starts_one_tutorial_that_is_due(int wave, bool knowsRewardTrack, int? index)
    {
        using HeadlessGame game = OpenTown(wave, () =>
        {
            Marks.WaveProgressWaindow.IsCompleted.Value = knowsRewardTrack;
            Marks.BuildConvertOperationsCenter.IsCompleted.Value = false;
        });
        TutorialCollection tutorials = Progress.TutorialCollection!;
        Assert.Equal(index is { } due ? [tutorials[due]] : [], Runner.RunningTutorials);
    }

    /// <param name="turrets">Owned turret and its slot.</param>
    /// <param name="pressed">Expected targets of the hand, in order.</param>
    /// <param name="scene">Expected battle scene.</param>
    [Theory]
    [InlineData("", "Turret slot 0, weapon-card, Buy, Battle", "TutorialLevel")]
    [InlineData("Cannon", "Turret slot 0, weapon-card, Equip, Battle", "TutorialLevel")]
    [InlineData("Cannon in slot 3", "Battle", "TutorialLevel")]
    [InlineData("another in slot 0", "Battle", "GameScene")]
    public void The_turret_tutorial_skips_steps_that_are_already_done(string turrets, string pressed, string scene)
    {
        using HeadlessGame game = OpenTown(wave: 2, () =>
        {
            Marks.BuyWeaponTutorial.IsCompleted.Value = false;
            if (turrets.StartsWith("Cannon", StringComparison.Ordinal))
                Progress.UnlockWeapon(0);
            if (turrets == "Cannon in slot 3")
                Loadout.EquipTurret(ProgressManager.Weapons[0], slot: 3);
            if (turrets == "another in slot 0")
                Loadout.EquipTurret(ProgressManager.Weapons[4], slot: 0);
        });
        Assert.Equal(pressed, FollowHand(game));
        game.RunUntilUncovered(scene);
        Assert.Equal((scene == "GameScene", scene == "TutorialLevel"), (Marks.BuyWeaponTutorial.IsCompleted.Value, Runner.IsAnyTutorialRunning));
    }

    [Fact]
    public void A_double_click_that_chooses_and_buys_the_turret_does_not_stop_the_tutorial()
    {
        using HeadlessGame game = OpenTown(wave: 2, () => Marks.BuyWeaponTutorial.IsCompleted.Value = false);
        game.Run(1.2f);
        FakeMouse.Click(Follower.FindHand()!.Target!);
        game.Run(2.2f);
        FakeMouse.Click(Follower.FindHand()!.Target!);
        FakeMouse.Click(MainMenuPanels.Instance!.cannonPurchasePanel.Get<CannonPurchasePanel>()!.buyButton);
        game.Run(1);
        Assert.Equal("Battle", FollowHand(game));
        game.RunUntilUncovered("TutorialLevel");
    }

    [Theory]
    [InlineData("", "To town, Building slot 4, item-card, Button")]
    [InlineData("another in the middle", "To town, Building slot 0, item-card, Button")]
    [InlineData("Tactical Station", "")]
    public void After_the_building_tutorial_nothing_is_locked(string buildings, string pressed)
    {
        using HeadlessGame game = OpenTown(wave: 5, () =>
        {
            Marks.BuildConvertOperationsCenter.IsCompleted.Value = false;
            if (buildings == "another in the middle")
                Progress.SetEquippedBuildingInSlot(4, 2);
            if (buildings == "Tactical Station")
                Progress.StorageContainer.Inventory.Buildings[0].Level.Value = 1;
        });
        Assert.Equal(pressed, FollowHand(game));
        Assert.Equal((true, false, 1), (Marks.BuildConvertOperationsCenter.IsCompleted.Value, Runner.IsAnyTutorialRunning, Progress.GetBuildingLevel(0)));
        AssertNothingIsLocked();
    }

    [Fact]
    public void The_hand_is_shown_again_after_a_resize_of_the_window()
    {
        using HeadlessGame game = OpenTown(wave: 2, () => Marks.BuyWeaponTutorial.IsCompleted.Value = false);
        Resize(1000, 800);
        Assert.Equal("Turret slot 0", Follower.FindHand()!.Target!.Name);
        Progress.UnlockWeapon(0);
        Progress.SetEquippedGunInSlot(0, 0);
        Resize(1280, 720);
        Resize(2000, 800);
        Assert.Equal("Battle", FollowHand(game));
        game.RunUntilUncovered("TutorialLevel");

        void Resize(int width, int height)
        {
            Scene scene = game.Scenes.Active;
            game.Window.Resize(width, height);
            game.RunUntil(() => game.Scenes.Active != scene);
            game.RunUntilUncovered("MainScene");
            game.Run(0.5f);
        }
    }

    [Fact]
    public void A_tutorial_that_fails_leaves_a_town_that_can_be_used()
    {
        using HeadlessGame game = OpenTown(wave: 2, () => Marks.BuyWeaponTutorial.IsCompleted.Value = false);
        TutorialTarget.FirstOrDefaultInChildren(MainMenuPanels.Instance!.cannonBrowserRect, "Tutorial-WeaponScroll-ButtonPointerPosition")!.Object.Destroy();
        game.RunFrames();
        FakeMouse.Click(MainMenu.Instance!.turretSlots[0]);
        for (int frame = 0; frame < 5; frame++)
            game.RunFrame(HeadlessGame.FrameLength);
        Assert.Contains("Tutorial-WeaponScroll-ButtonPointerPosition", Assert.Single(game.TakeErrors()), StringComparison.Ordinal);
        Assert.False(Runner.IsAnyTutorialRunning || Marks.BuyWeaponTutorial.IsCompleted.Value);
        AssertNothingIsLocked();
    }

    [Fact]
    public void A_tutorial_is_a_new_object_after_its_run_and_still_completed()
    {
        using HeadlessGame game = OpenTown(wave: 2, () => Marks.BuyWeaponTutorial.IsCompleted.Value = false);
        ITutorialScenario tutorial = Progress.TutorialCollection!.BuyWeaponTutorial;
        Assert.Same(tutorial, Runner.RunningTutorials.Single());
        tutorial.CompleteTutorial();
        Assert.NotSame(tutorial, Progress.TutorialCollection.BuyWeaponTutorial);
        Assert.True(Progress.TutorialCollection.BuyWeaponTutorial.IsCompleted);
        AssertNothingIsLocked();
    }

    /// <summary>All other tutorials are completed.</summary>
    private static HeadlessGame OpenTown(int wave, Action prepare) => new RunningTown(wave, prepare: prepare).Game;

    /// <summary>Presses each shown target until the hand disappears. Returns their names.</summary>
    private static string FollowHand(HeadlessGame game)
    {
        var pressed = new List<string>();
        for (game.Run(1.2f); Follower.FindHand()?.Target is { } target; game.Run(2.2f))
        {
            pressed.Add((target.Get<Area>() is null ? target : target.Parent!).Name);
            FakeMouse.Click(target);
        }
        return string.Join(", ", pressed);
    }

    private static void AssertNothingIsLocked()
    {
        Assert.All(TransformExtensions.FindInterfacesOfType<Control>(), control => Assert.True(control.IsInteractable, control.Path));
        Assert.All(TransformExtensions.FindInterfacesOfType<IClickableSlot>(), slot => Assert.True(slot.IsEnabled));
        Assert.Null(Follower.FindHand());
    }
}
