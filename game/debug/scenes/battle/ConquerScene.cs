/// <summary>Battles for a zone, played by a <see cref="Gunner"/>, against an enemy base and against a boss.</summary>
public sealed class ConquerScene : DeveloperScene
{
    private const int GunLevel = 16;

    private readonly MapZoneData _baseZone = new()
    {
        Guid = "base", Type = MapZoneData.Types.Base, RequiredWave = 10,
        Base = new EnemyBaseData(EnemyBases.Hive), BaseHp = 3000, Enemies = [Zombies.Walker, Zombies.Claw, Zombies.Raptor],
    };

    private readonly MapZoneData _bossZone = new()
    {
        Guid = "boss", Type = MapZoneData.Types.Boss, RequiredWave = 16, Boss = Bosses.Worm,
    };

    private Task _loading = null!;

    public override IEnumerable<View> Views => [new View("base", 8), new View("burst", 4.3f, DestroyLater), new View("remains", 9, DestroyLater)];

    private static EnemySpawner Spawner => EnemySpawner.Instance!;

    public override IEnumerator<Wait> Steps()
    {
        var planet = new PlanetData { Guid = "planet", SceneName = SceneNames.Menu, Zones = [_baseZone, _bossZone] };
        Planet saved = ProgressManager.Instance.StorageContainer.GameProgress.Planets[planet.Guid];
        yield return Wait.For(_loading);
        MainBuilding.Instance!.GodMode(true);          // the steps are about the enemy base, and not about the strength of its wave

        EnemyBase hive = EnemyBase.Instances.Single();
        hive.Damageable.InvulnerabilityActivator.Activate(Name);
        int fromTheHive = 0, fromOutside = 0;
        void Count(Enemy enemy) => _ = Vector3.Distance(enemy.Position, hive.Position) < 1 ? fromTheHive++ : fromOutside++;
        EnemyManager.EnemyAdded += Count;
        int inOneWave = LevelGenerator.Instance!.GetLevelGroups().SkipLast(1).Sum(group => group.groupEnemies.Sum(entry => entry.amount));
        yield return Wait.Until(() => fromOutside > inOneWave || Battles.IsOver);
        Check(!Battles.IsOver && fromTheHive >= 3, "While the base exists, it sends enemies and the wave is repeated.");

        hive.Damageable.InvulnerabilityActivator.TryDeactivate(Name);
        hive.Damageable.Kill();
        yield return Wait.Until(() => !hive.Exists());
        int sent = fromTheHive + fromOutside;
        yield return Wait.Until(() => Battles.IsOver);
        EnemyManager.EnemyAdded -= Count;
        Check(fromTheHive + fromOutside == sent, "After its destruction the base sends no more enemies.");
        yield return Wait.Until(() => ResourceManager.Instance!.endPanel.Object.IsActive);
        Check(Spawner.gameWon && saved[_baseZone.Guid].IsCompleted.Value, "The zone is conquered.");

        yield return Wait.For(Battles.Start(gunLevel: GunLevel, zone: _bossZone));
        MainBuilding.Instance!.GodMode(true);
        bool isBossDead = false;
        Enemy.AnyKilled += enemy => isBossDead |= enemy is Boss_Wormbug;
        while (!Battles.IsOver)
        {
            // Kills all other enemies, so that the field is empty when the boss appears.
            EnemyManager.Instance!.ActiveEnemies.FirstOrDefault(enemy => !enemy.Stats.IsBoss)?.Kill();
            yield return Wait.NextFrame;
        }
        Check(Spawner.gameWon && isBossDead, "The victory waits for the boss's death.");
    }

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        Gunner gunner = Gunner.Add();
        Game.Current.Tweens.Call(gunner, 0, () => _loading = Battles.Start(gunLevel: GunLevel, zone: _baseZone));
    }

    private static void DestroyLater() => Game.Current.Tweens.Call(ProgressManager.Instance, 4, () => EnemyBase.Instances[0].Damageable.Kill()).OnRealTime();
}
