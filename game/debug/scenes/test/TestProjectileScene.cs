/// <summary>Tests all turrets and main guns on the saved base with any bullet. Click an empty slot or the main building.</summary>
public sealed class TestProjectileScene : DeveloperScene
{
    private const float DelayStep = 0.05f;

    /// <summary>Lets the scene loader find this scene by its name, for the button that reloads it.</summary>
    public static SceneTemplate TestProjectile => new TestProjectileScene().Template;

    public override IEnumerable<View> Views =>
    [
        new View("", 6, () => Later(() =>
        {
            foreach (EnemyData enemy in AssetManager.Instance.Enemies.Take(8))
                TestProjectileSpawner.Instance!.SpawnEnemy(enemy);
        })),
        new View("turrets", 1, () => Later(() => FakeMouse.Click(TurretManager.Instance!.GetTurretSlots()[1]))),
        new View("guns", 1, () => Later(() => FakeMouse.Click(MainBuilding.Instance!))),
    ];

    public override IEnumerator<Wait> Steps()
    {
        TurretManager turrets = TurretManager.Instance!;
        yield return Wait.Seconds(0.5f);
        FakeMouse.Click(turrets.GetTurretSlots()[2]);
        yield return Wait.Seconds(0.2f);
        Button[] cards = [.. turrets.turretBtnParent.AllInChildren<Button>()];
        Check(cards.Length == TurretRange.AllForms.Count(), $"An empty slot offers all turrets, not {cards.Length}.");
        FakeMouse.Click(cards[^1]);
        yield return Wait.Seconds(0.2f);
        Check(turrets.GetTurretSlots()[2].GunInSlot() is { } gun && gun.weapon == TurretRange.AllForms.Last(), "The clicked turret is in the slot.");
        Check(!turrets.turretsPanel.IsActive, "Choosing a turret closes the window.");
    }

    protected override void Build(Scene scene)
    {
        if (!ProgressManager.Instance.Exists())
            ManagersStarter.All.Instantiate();
        GameScenes.BuildBattle(scene, o =>
        {
            SceneObject panels = o.AddChild("Panels", child => child.Add(new Canvas()));
            Stack commands = TestInterface.Bottom(panels, Theme.Gap, 1).Row(TestInterface.Gap);
            Label delay = AddDelay(commands);
            TextField speed = commands.TextField("Speed").Sized(120);
            speed.Style = speed.Style with { Size = 20 };
            speed.Submitted += _ => TestProjectileSpawner.Instance!.BulletSpeedChanged();
            AddTurretManager(o, panels, commands);

            TestProjectileSpawner spawner = o.Add(new TestProjectileSpawner
            {
                spawnBoxPrefab = GameScenes.SpawnBoxTemplate,
                spawnButtonPrefab = TestInterface.Button,
                enemySpawnPanel = TestInterface.Page.Instantiate(TestInterface.Left(panels, 112, 860)),
                projectilePanel = TestInterface.Page.Instantiate(TestInterface.Bottom(panels, Theme.Gap + TestInterface.Row + TestInterface.Gap, 1)),
                machineGunPrefab = MachineGunTurrets.Base,
                projectileData = MainGunBullets.Data,
                shootDelayText = delay,
                bulletSpeedInputField = speed,
            });
            commands.Command("Town", spawner.Restart);
            commands.Command("Again", spawner.RestartButton);
        });
    }

    private static Label AddDelay(Stack commands)
    {
        commands.Command("-", () => TestProjectileSpawner.Instance!.AddShootDelay(-DelayStep), TestInterface.Row);
        Label delay = commands.Label("", Theme.Strong with { Size = 20 }, Side.Middle).Sized(120);
        commands.Command("+", () => TestProjectileSpawner.Instance!.AddShootDelay(DelayStep), TestInterface.Row);
        return delay;
    }

    private static void AddTurretManager(SceneObject o, SceneObject panels, Stack commands)
    {
        (SceneObject turrets, SceneObject turretCards) = TestInterface.Picker(panels, "Turrets", columns: 9, rows: (TurretItems.Rows().Length + 2) / 3, () => TurretManager.Instance!.CloseTurretsButton());
        (SceneObject guns, SceneObject gunCards) = TestInterface.Picker(panels, "Main guns", columns: 3, rows: 1, () => TurretManager.Instance!.CloseMainGunsButton());
        TurretManager manager = o.Add(new TurretManager
        {
            turretSlotsPrefab = BaseGroups.Battle,
            turretsOffsetFromCorner = BaseGroups.OffsetFromCorner,
            turretsPanel = turrets,
            turretBtnParent = turretCards,
            mainGunsPanel = guns,
            mainGunBtnParent = gunCards,
            btnPrefab = TestInterface.Card,
            gunButtons = [.. MainGunItems.Rows().Select((_, i) => commands.Command($"Gun {i + 1}", () => TurretManager.Instance!.SpawnMainGun(i, 0).Forget(), 76))],
        });
        commands.Command("Damage", manager.DamageIncrease);
        commands.Command("Rampage", manager.Rampage);
    }

    /// <summary>Waits until the base exists.</summary>
    private static void Later(Action action) => Game.Current.Tweens.Call(TurretManager.Instance!, 0.5f, action);
}
