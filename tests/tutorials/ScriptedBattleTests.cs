using Tests.App;

namespace Tests.Tutorials;

public sealed class ScriptedBattleTests
{
    private static ITutotrialScene Battle => (ITutotrialScene?)TutorialFirstScene.Instance ?? TutorialLevel.Instance!;

    private static int Enemies => EnemyManager.Instance!.GetActiveCount();

    [Fact]
    public void First_battle_begins_after_the_landing_and_waits_for_the_first_kill()
    {
        using HeadlessGame game = Start("TutorialFirstScene");
        game.Run(4);
        Assert.Equal(0, Enemies);
        game.Run(1.5f);
        Assert.NotEqual(0, Enemies);

        RunUntilHint(game);
        TutorialPointer hand = PointerIn(game);
        int enemies = Enemies;
        Assert.False(hand.Hider.IsActive);
        UIManager.Instance!.PauseButton();
        Assert.True(hand.Hider.IsActive);
        UIManager.Instance.ResumeButton();
        Assert.False(hand.Hider.IsActive);
        game.Run(3);
        Assert.Equal(enemies, Enemies);

        EnemyManager.Instance!.ActiveEnemies[0].Kill();
        game.Run(1);
        Assert.Equal((true, false, 1), (hand.Hider.IsActive, EventManager.IsGamePaused, TutorialFirstScene.Instance!.KilledEnemiesCount));
        Assert.True(Enemies > enemies, "Nobody else comes.");
    }

    [Fact]
    public void With_joystick_controls_holding_the_stick_completes_the_hint()
    {
        using HeadlessGame game = Start("TutorialFirstScene", () => Game.Current.Scenes.Persistent.Container.Get<Settings>().controlsType.Value = Settings.ControlsType.Stick);
        game.Pointers.Move(new Vector2(300, 300));
        game.Pointers.Press();
        game.RunFrames(3);
        Assert.True(AbilityManager.Instance!.Joystick!.IsHeld);         // during the landing, which must not complete the hint
        game.Pointers.Release();
        RunUntilHint(game);
        Assert.Null(PointerIn(game).Target);
        game.Pointers.Move(new Vector2(300, 300));
        game.Pointers.Press();
        game.RunFrames(3);
        Assert.Equal((true, false, 0), (PointerIn(game).Hider.IsActive, EventManager.IsGamePaused, EnemyManager.Instance!.GetPlayerKills()));
    }

    [Theory]
    [InlineData("TutorialFirstScene")]
    [InlineData("TutorialLevel")]
    public void A_scripted_battle_is_won_once_and_offers_no_video(string scene)
    {
        using HeadlessGame game = Start(scene);
        var journal = new List<string>();
        Listen(Battle, journal);
        EventManager.OnVictory += () => journal.Add("panel");
        Action win = TutorialFirstScene.Instance is { } first ? first.Win : TutorialLevel.Instance!.Win;
        win();
        win();
        game.Keyboard.Tap(Key.Escape);          // a pause would delay the panel
        game.Run(2.5f);
        Assert.Equal(["won", "panel"], journal);
        Assert.True(BattleRules.NoVideoOffer.IsActive && AbilityManager.Instance!.IsOver);

        game.Scenes.Load(new SceneTemplate("Other", _ => { }));
        game.RunFrames();
        Assert.False(BattleRules.NoVideoOffer.IsActive);
    }

    [Theory]
    [InlineData("TutorialFirstScene")]
    [InlineData("TutorialLevel")]
    public void A_scripted_battle_leaves_restart_and_exit_to_the_tutorial(string scene)
    {
        using HeadlessGame game = Start(scene);
        var journal = new List<string>();
        Listen(Battle, journal);
        MainBuilding building = MainBuilding.Instance!;
        UIManager.Instance!.PauseButton();
        UIManager.Instance.RestartButton();
        game.Run(1);
        Assert.Same(building, MainBuilding.Instance);
        UIManager.Instance.ExitButton();
        game.RunUntilUncovered("MainScene");
        Assert.Equal(["pause", "restart", "exit"], journal);
    }

    [Fact]
    public void The_second_battle_stops_until_the_turret_is_pressed_and_then_explains_aiming()
    {
        ShopWeapon siege = null!;
        using HeadlessGame game = Start("TutorialLevel", () => Loadout.EquipTurret(siege = ProgressManager.Weapons[0].Upgrades[1], slot: 3));
        TurretSlot slot = TurretSlot.Instances[3];
        Assert.Equal(siege, slot.gunInSlot!.weapon);
        slot.gunInSlot.shootRadius = 0;
        RunUntilHint(game);
        Assert.True(slot.gunInSlot.disabled && MainGun.Instance!.disabled, "A gun still fires.");

        slot.Press();
        game.RunFrames(2);
        Assert.Equal((false, false), (EventManager.IsGamePaused, MainGun.Instance!.disabled));
        Assert.Equal("Hold on the ground to aim, let go to fire", NotificationPanel.Instance!.hintText.Text);
        AbilityManager.Instance!.GunSkillDone();
        game.RunFrames(2);
        Assert.Equal("", NotificationPanel.Instance.hintText.Text);
    }

    [Fact]
    public void Second_battle_without_a_turret_gives_no_hint()
    {
        using HeadlessGame game = Start("TutorialLevel");
        for (int second = 0; second < 40; second++)
        {
            game.Run(1);
            Assert.False(EventManager.IsGamePaused, $"Everything stands still after {second} seconds.");
        }
        Assert.True(Battles.BaseHealth < 1, "Nobody has reached the base.");
    }

    /// <summary>A player can start the tutorials again late in the game, and must be able to win them.</summary>
    [Theory]
    [InlineData("TutorialFirstScene", 1)]
    [InlineData("TutorialLevel", 2)]
    public void Enemies_are_as_weak_as_in_the_first_waves_whatever_wave_the_player_has_reached(string scene, int wave)
    {
        using HeadlessGame game = Start(scene, () => ProgressManager.Instance.SetCurrentWave(40));
        game.RunUntil(() => Enemies > 0);
        Assert.Equal(wave, EnemyManager.Instance!.ActiveEnemies[0].Stats.level);
        ProgressManager.Instance.SetDebugWave(7);
        Assert.Equal(wave, ProgressManager.Instance.CurrentWave);
        game.Scenes.Load(new SceneTemplate("Other", _ => { }));
        game.RunFrames();
        Assert.Equal(7, ProgressManager.Instance.CurrentWave);
    }

    /// <summary>Returns the game after its loading screen has closed.</summary>
    private static HeadlessGame Start(string scene, Action? prepare = null)
    {
        HeadlessGame game = StartedGame.WithManagers();
        prepare?.Invoke();
        game.Scenes.Persistent.Container.Get<ISceneLoader>().LoadSceneAsync(scene).Forget();
        game.RunUntilUncovered(scene);
        return game;
    }

    private static void RunUntilHint(HeadlessGame game)
    {
        for (int second = 0; !EventManager.IsGamePaused; second++)
        {
            Assert.True(second < 30, "No hint is shown.");
            game.Run(1);
        }
    }

    private static TutorialPointer PointerIn(HeadlessGame game) => game.Scenes.Active.Roots.Select(root => root.Get<TutorialPointer>()).OfType<TutorialPointer>().Single();

    private static void Listen(ITutotrialScene battle, List<string> journal)
    {
        battle.PauseButtonAction = () => journal.Add("pause");
        battle.ExitButtonAction = () => journal.Add("exit");
        battle.RestartButtonAction = () => journal.Add("restart");
        battle.LevelWin = () => journal.Add("won");
        battle.LevelLost = () => journal.Add("lost");
    }
}
