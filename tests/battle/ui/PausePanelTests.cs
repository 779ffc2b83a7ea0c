namespace Tests.Battle;

public class PausePanelTests
{
    private static PausePanel Panel => RunningBattle.Find<PausePanel>();

    private static SettingsManager Settings => SettingsManager.Instance;

    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.P)]
    public void Key_pauses_and_resumes_time_and_gun(Key key)
    {
        using var battle = new RunningBattle();
        battle.Hold();
        Assert.True(RunningBattle.IsFiring);

        battle.Tap(key);
        double now = battle.Game.Clock.Now;
        battle.Game.Run(1);
        Assert.Equal((now, false, Vector3.One), (battle.Game.Clock.Now, RunningBattle.IsFiring, Panel.Window.Transform.LocalScale));

        battle.Tap(key);
        Assert.Equal((false, false, true), (PauseStack.IsGamePaused, Panel.Object.IsActive, RunningBattle.IsFiring));
    }

    [Fact]
    public void A_lost_focus_pauses_at_once_or_when_the_loading_screen_has_gone()
    {
        using var battle = new RunningBattle();
        GameWindow window = battle.Game.Window;
        window.SetFocus(false);
        Assert.Equal((true, true), (PauseStack.IsGamePaused, Panel.Object.IsActive));
        window.SetFocus(true);
        battle.Game.Run(0.5f);
        Assert.True(PauseStack.IsGamePaused);
        battle.Tap(Key.P);
        Assert.False(PauseStack.IsGamePaused);

        foreach (bool returns in new[] { true, false })
        {
            Task restart = battle.Loader.ReloadSceneAsync();
            window.SetFocus(false);
            battle.RunUntil(() => restart.IsCompleted);
            window.SetFocus(returns);
            battle.Game.Run(2);
            Assert.Equal(!returns, Panel.Object.IsActive);
        }
    }

    [Fact]
    public void Escape_does_not_pause_during_an_aim_below_a_window_or_after_the_battle()
    {
        using var battle = new RunningBattle();
        AbilityManager.Instance!.EnterInSlowmotion(1);
        battle.Tap(Key.Escape);
        Assert.False(PauseStack.IsGamePaused);
        AbilityManager.Instance.ExitSlowmotion(1);

        WindowManager.CreateWindowAsync(new TWindowHandler<SettingsPanel>(SettingsPanel.Template.Id)).Forget();
        battle.Game.Run(0.6f);
        battle.Tap(Key.P);
        battle.Tap(Key.Escape);
        battle.Game.Run(0.5f);
        Assert.Equal((false, false), (WindowManager.Utility.IsAnyWindowOpened, Panel.Object.IsActive));

        EnemySpawner.Instance!.Win();
        battle.Tap(Key.P);
        battle.Hold();
        Assert.Equal((false, false), (PauseStack.IsGamePaused, RunningBattle.IsFiring));
    }

    [Fact]
    public void The_hint_for_an_aim_does_not_cover_the_pause_panel()
    {
        using var battle = new RunningBattle();
        NotificationPanel notices = NotificationPanel.Instance!;
        notices.ShowHint("Choose a Weapon");
        battle.Tap(Key.P);
        Assert.False(notices.HintPlate.IsActive);
        battle.Tap(Key.P);
        Assert.True(notices.HintPlate.IsActive);
    }

    [Theory]
    [InlineData(true, "MainScene")]
    [InlineData(false, "GameScene")]
    public void Exit_and_restart_act_after_a_moment_and_no_pause_survives(bool isExit, string scene)
    {
        using var battle = new RunningBattle();
        Scene left = battle.Game.Scenes.Active;
        battle.Click(UIManager.Instance!.pauseButton);
        battle.Game.Run(0.3f);
        battle.Click(isExit ? Panel.Exit : Panel.Restart);
        battle.Click(isExit ? Panel.Restart : Panel.Exit);          // ignored, the other button was first
        Assert.InRange(battle.RunUntil(() => battle.Loader.IsLoading), 0.16f, 0.26f);

        battle.Game.Run(3);
        Assert.NotSame(left, battle.Game.Scenes.Active);
        Assert.Equal((scene, false, 1f), (battle.Game.Scenes.Active.Name, PauseStack.IsGamePaused, battle.Game.Clock.Scale));
    }

    [Fact]
    public void Settings_take_effect_during_a_pause()
    {
        using var battle = new RunningBattle(() =>
        {
            Settings.SetMusicSetting(false);
            Settings.SetMusicVolume(0);
            Settings.SetChosenMap(2);
            Settings.SetDamageDealtSetting(true);
        });
        Enemy enemy = Zombies.Walker.Instantiate(Battlefield.At(0, 0), Quaternion.Identity).Get<Enemy>()!;
        battle.Game.RunFrames(2);
        MainCanvas.Instance!.DisplayDamage(enemy.Position, 5, round: false);
        battle.Tap(Key.P);

        foreach (Toggle toggle in new[] { Panel.musicBtn, Panel.sfxBtn, Panel.dmgBtn, Panel.hpBtn, Panel.shadowsButton! })
            battle.Click(toggle);
        battle.Click(Next(Panel.mapBtn));
        battle.Click(Next(Panel.bulletsBtn));
        enemy.Stats.TakeDamage(1);

        Assert.Equal((true, 50, false), (Settings.MusicState(), Settings.GetMusicVolume(), Settings.SfxState()));
        Assert.Equal(("Violet dust", Grounds.VioletDust), (Panel.mapBtn.Label.Text, MapTiler.Instance!.MapTilePrefab));
        Assert.Equal(Settings.GetBulletPrefab(5), MainGun.Instance!.projectilePrefab);
        Assert.Empty(MainCanvas.Instance.Object.Children);
        Assert.DoesNotContain(battle.Game.Scenes.Active.Roots, root => root.GetInChildren<HealthBarBillboard>() is { Object.IsActive: true });
        Assert.True(FakeShadowDrawer.Instance!.IsEnabled);
    }

    [Fact]
    public void The_joystick_aims_the_gun_and_its_dead_zone_fires_straight_ahead()
    {
        using var battle = new RunningBattle();
        battle.Tap(Key.P);
        battle.Click(Next(Panel.joystickBtn));
        battle.Tap(Key.P);
        Transform turret = MainGun.Instance!.turret.Transform;
        Vector3 ahead = turret.Forward;
        float reach = 120 * RunningBattle.Find<Canvas>().Scale;

        Vector2 middle = battle.Hold();
        Lean(0.19f, 0.19f);
        Assert.True(RunningBattle.IsFiring && Vector3.Dot(turret.Forward, ahead) > 0.999f);
        Lean(0, -0.9f);
        Assert.True(RunningBattle.IsFiring && Vector3.Dot(turret.Forward, -Vector3.UnitZ) > 0.999f);
        battle.Game.Pointers.Release();
        battle.Game.RunFrames();
        Assert.False(RunningBattle.IsFiring);

        void Lean(float x, float y)
        {
            battle.Game.Pointers.Move(middle + (new Vector2(x, y) * reach));
            battle.Game.Run(0.3f);
        }
    }

    [Theory]
    [InlineData("Radar Tower", 0, "")]
    [InlineData("Radar Tower", 3, "Weapons Shooting Range +14%")]
    [InlineData("Radar Tower", 5, "Weapons Shooting Range +18%")]
    [InlineData("Laboratory", 3, "Skills Cooldown Reduction 13%")]
    public void Only_active_bonuses_are_listed(string building, int level, string listed)
    {
        using var battle = new RunningBattle(() =>
        {
            ShopBuilding item = ProgressManager.Buildings.Single(item => item.ItemName == building);
            item.Set(item is ShopLaboratory ? new { StatBase = -10f, StatGrowth = -1f } : new { StatBase = 8f, StatGrowth = 2f });
            Loadout.Equip(item, level);
        });
        battle.Tap(Key.P);
        SceneObject bonuses = RunningBattle.Find<BonusesManager>().Object;
        Assert.Equal(level > 0, bonuses.IsActive);
        Assert.Equal(listed, string.Join(", ", bonuses.AllInChildren<BonusPresenter>().Select(row => $"{row.Title.Text} {row.Value.Text}")));
    }

    private static Button Next(Picker picker) => picker.Object.FindDepthFirst("Next")!.Get<Button>()!;
}
