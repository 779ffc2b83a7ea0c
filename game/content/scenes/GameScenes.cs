/// <summary>The battle.</summary>
public static class GameScenes
{
    public static SceneTemplate GameScene => new("GameScene", Build, new GameSceneInstaller().InstallBindings);

    public static Template SpawnBoxTemplate => Template.Of("battle/spawn-box", o => o.Add(new SpawnBox { Size = new Vector3(1, 0.01f, 1) }));

    /// <summary>Something to stand on, camera and sun, and the edges of what is seen. Nothing of it shows.</summary>
    public static void BuildStage(Scene scene)
    {
        scene.Add("Ground", o =>
        {
            o.Layer = Layers.Ground;
            o.Transform.Position = new Vector3(0, GroundPlane.Height - 5, 0);
            o.Add(new BoxCollider { Size = new Vector3(800, 10, 800), StopsBodies = true });
        });
        Cameras.Battle.Instantiate().GetInChildren<Camera>(withInactive: true)!.Object.Add(new CameraShake());
        Cameras.Sun.Instantiate();
        scene.Add("Screen", o => o.Add(new ScreenManager()));
    }

    /// <summary>What every fight needs: the stage and the registries.</summary>
    public static void BuildField(Scene scene)
    {
        BuildStage(scene);
        scene.Add("Battle", o =>
        {
            o.Add(new EventManager { defeatSFX = BattleSounds.Defeat, victorySFX = BattleSounds.Victory });
            o.Add(new EnemyManager());
            o.Add(new StructureManager());
            o.Add(new AllyManager());
            o.Add(BattleTemplates.Holder);
        });
        scene.Add("Fragments", o => o.Add(new FragmentPool { Fragment = Fragments.Stone }));
    }

    /// <summary>A battle with its interface and controls.</summary>
    /// <param name="scene">The scene that is being built.</param>
    /// <param name="addSpawner">Adds what places the base and sends the enemies. Its creation hook finds the field.</param>
    public static void BuildBattle(Scene scene, Action<SceneObject> addSpawner)
    {
        BuildField(scene);
        scene.Add("Waves", addSpawner);
        SceneObject hud = scene.Add("Interface", BattleInterface.Build);
        scene.Add("Managers", o =>
        {
            o.Add(new GameManagersHolderSingleton());
            o.AddChild("Boosters", child => child.Add(new BoosterManager()));
            o.AddChild("Resources", child => child.Add(new ResourceManager
            {
                endPanel = hud.GetInChildren<EndGamePanel>(withInactive: true)!,
                resourcePanel = hud.FindDepthFirst("Resources")!,
                HealthBars = hud.FindDepthFirst("Health bars"),
            }));
        });
        scene.Add("Turret keys", SlotKey.Build);
        scene.Add("Input", BattleControls.BuildInput);
        scene.Add("Controls", BattleControls.Build);
        TutorialSigns.Cutout.Instantiate();
    }

    private static void Build(Scene scene) => BuildBattle(scene, o =>
    {
        o.Add(new LevelGenerator());
        o.Add(new EnemySpawner
        {
            spawnBoxPrefab = SpawnBoxTemplate,
            turretSlotsPrefab = BaseGroups.Battle,
            turretsOffsetFromCorner = BaseGroups.OffsetFromCorner,
            WarmUp = o.Add(new BattleWarmUp
            {
                Explosions = [Bombs.FatBlast, Bombs.BugBlast, Blasts.Acid, Blasts.Explosion],
                Props = [MainBuildings.Ruin, EnemyShots.Acid, EnemyShots.Fireball, Wounds.Frozen],
            }),
        });
    });
}
