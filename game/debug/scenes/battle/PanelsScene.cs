/// <summary>Bars and panels of the real battle in all states.</summary>
public sealed class PanelsScene : DeveloperScene
{
    private Gunner _gunner = null!;

    public override IEnumerable<View> Views =>
    [
        new View("start", 3.3f, () => Stage(1)),
        new View("fight", 31, () => Stage(22, Fight())),
        new View("crowd", 6.3f, () => Stage(22, Crowd())),
        new View("boss", 30, () => Stage(4, Boss())),
        new View("joystick", 14, () => Stage(2, Stick())),
        new View("pause", 16, () => Stage(12, Pause())),
        new View("victory", 7, () => Stage(12, End(isWon: true))),
        new View("coins", 7.45f, () => Stage(12, End(isWon: true, isTaken: true))),
        new View("offer", 9, () =>
        {
            Game.Current.Scenes.Persistent.Container.Get<ISceneLoader>().AddBindingsToNextScene<IRewardedVideo>(() => new TestVideo { EndsAtOnce = true });
            Stage(12, End(isWon: true, isTaken: true));
        }),
        new View("defeat", 7, () => Stage(7, End(isWon: false))),
    ];

    /// <summary>Shows the top bar during a whole wave with a boss.</summary>
    public override IEnumerator<Wait> Steps()
    {
        EnemyGroup walkers = WaveKit.Group("M", (Zombies.Walker, 6));
        AssetManager.Instance.waveData = new WaveData
        {
            delayBeforeFirstGroup = 1, delayBetweenGroups = 2, enemyCap = 45,
            customWaves = [new Level { wave = 5, groups = [walkers, walkers, walkers], bossGroup = WaveKit.Group("M", (Bosses.Spitter, 1)) }],
        };
        yield return Wait.For(Battles.Start(wave: 5, gunLevel: 6));
        _gunner.IsEnabled = true;
        ResourcesAndProgressUI bars = UIManager.Instance!.Object.GetInChildren<ResourcesAndProgressUI>()!;
        yield return Wait.NextFrame;
        Check(bars.WaveSlider is { Title: "Wave 5", Value: 6, Object.IsActive: true }, $"The bar of the wave begins with two seconds for each of three groups, not with {bars.WaveSlider.Value}.");
        Check(bars.HpSlider.Value == MainBuilding.Instance!.MaxHealth, "The bar of the base is full when the loading screen closes.");

        yield return Wait.Until(() => bars.BossSlider.Object.IsActive || Battles.IsOver);
        float full = bars.BossSlider.Value;
        Check(full > 0 && !bars.WaveSlider.Object.IsActive, "The bar of the boss replaces that of the wave.");
        yield return Wait.Until(() => bars.BossSlider.Value < full / 2);
        Check(bars.BossSlider.Object.IsActive, "The bar follows the health of the boss.");

        yield return Wait.Until(() => Battles.IsOver);
        Check(bars.WaveSlider is { Object.IsActive: true, Value: 0, Title: "Kill the remaining enemies", Bar.Object.IsActive: false } && !bars.BossSlider.Object.IsActive, "The bar of the wave is shown again, with a text about the remaining enemies.");
    }

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        _gunner = Gunner.Add();
        _gunner.IsEnabled = false;
    }

    private static T CreateBuilding<T>() where T : ShopBuilding
    {
        T item = ProgressManager.Buildings.OfType<T>().First();
        Loadout.SetLevel(item, 3);
        return item;
    }

    private static IEnumerator<Wait> Stick()
    {
        SettingsManager.Instance.SetJoystickControlls(1);
        yield return Wait.RealSeconds(12);
        Pointers pointers = Game.Current.Pointers;
        var middle = new Vector2(Game.Current.Window.Width, Game.Current.Window.Height) / 2;
        pointers.Move(middle * new Vector2(1.3f, 0.6f));
        pointers.Press();
        pointers.Move(middle * new Vector2(1.2f, 0.53f));
    }

    /// <summary>Damages a hundred enemies repeatedly, with simple shadows instead of real ones.</summary>
    private static IEnumerator<Wait> Crowd()
    {
        SettingsManager.Instance.SetDamageDealtSetting(true);
        SettingsManager.Instance.SetShadowsSetting(false);
        yield return Wait.RealSeconds(3);
        Template[] kinds = [Zombies.Walker, Zombies.Claw, Zombies.Walker, Zombies.Long, Crabs.Red, Zombies.Raptor, Zombies.Stabber];
        RandomNumbers random = Game.Current.Random;
        Enemy[] crowd = [.. Enumerable.Range(0, 100).Select(i => kinds[i % kinds.Length]
            .Instantiate(Battlefield.At(random.Range(-58f, -10), random.Range(-36f, 30)), Rotations.FromAngles(0, 90, 0)).Get<Enemy>()!)];
        foreach (Enemy enemy in crowd)
            FakeShadowDrawer.Instance!.RegisterShadowCaster(enemy.Object);
        for (int hit = 0; hit < 1000; hit++)
        {
            if (hit % 3 == 0)
                yield return Wait.PhysicsStep;
            if (crowd[random.Range(0, crowd.Length)] is { IsAlive: true } enemy)
                enemy.TakeDamage(random.Range(2, 16) * 2.5f, enemy.Position, -Vector3.UnitX, 1, explosion: false);
        }
    }

    private static IEnumerator<Wait> Pause()
    {
        CreateBuilding<ShopEnergyStorage>();
        CreateBuilding<ShopRadarTower>();
        CreateBuilding<ShopArsenal>().TryActivateBoost(useCurrency: false);
        yield return Wait.RealSeconds(15);
        Game.Current.Keyboard.Tap(Key.Escape);
    }

    private static IEnumerator<Wait> End(bool isWon, bool isTaken = false)
    {
        ProgressManager.Instance.SaveResources(12_345, 140);
        yield return Wait.RealSeconds(2.5f);
        ResourceManager.Instance!.AddGoldReward(isWon ? 1480 : 215);
        ResourceManager.Instance.AddCrystalReward(isWon ? 25 : 0);
        if (isWon)
            EnemySpawner.Instance!.Win();
        else
            MainBuilding.Instance!.Kill();
        yield return Wait.RealSeconds(4.3f);
        if (isTaken)
            Game.Current.Keyboard.Tap(Key.Enter);
    }

    private IEnumerator<Wait> Fight()
    {
        CreateBuilding<ShopBarracks>();
        SettingsManager.Instance.SetDamageDealtSetting(true);
        _gunner.IsEnabled = true;
        yield return Wait.RealSeconds(30.5f);
        NotificationPanel.Instance!.ShowNotification("Not Enough Mana", Theme.Danger);
        NotificationPanel.Instance.ShowHint("Hold to aim, let go to use the skill");
    }

    private IEnumerator<Wait> Boss()
    {
        _gunner.IsEnabled = true;
        yield return Wait.RealSeconds(24);
        Bosses.Spitter.Instantiate(Battlefield.At(-30, 0), Rotations.FromAngles(0, 90, 0));
    }

    private void Stage(int wave, IEnumerator<Wait>? script = null)
    {
        Battles.Start(wave, gunLevel: (wave / 3) + 1).Forget();
        if (script is not null)
            _gunner.StartRoutine(script);
    }
}
