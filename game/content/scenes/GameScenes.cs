/// <summary>Battle scenes.</summary>
public static class GameScenes
{
    public static SceneTemplate GameScene => new(SceneNames.Battle, Build, new GameSceneInstaller().InstallBindings);

    public static Template SpawnBoxTemplate => Template.Of("battle/spawn-box", o => o.Add(new SpawnBox { Size = new Vector3(1, 0.01f, 1) }));

    /// <summary>Adds the ground collider, the camera, the sun and the limits of the visible area.</summary>
    public static void BuildStage(Scene scene, float headroom = 0)
    {
        scene.Add("Ground", o =>
        {
            o.Layer = Layers.Ground;
            o.Transform.Position = new Vector3(0, GroundPlane.Height - 5, 0);
            o.Add(new BoxCollider { Size = new Vector3(800, 10, 800), StopsBodies = true });
        });
        Cameras.Battle.Instantiate().GetInChildren<Camera>(withInactive: true)!.Object.Add(new CameraShake());
        Cameras.Sun.Instantiate();
        scene.Add("Screen", o => o.Add(new ScreenManager { Headroom = headroom }));
    }

    /// <summary>Adds everything that a battle needs without an interface: the stage and the managers.</summary>
    public static void BuildField(Scene scene)
    {
        BuildStage(scene, headroom: 3);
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

    /// <summary>Adds a battle with its interface and controls.</summary>
    /// <param name="scene">Scene to build.</param>
    /// <param name="addSpawner">Adds the component that places the base and sends the enemies. The battlefield already exists at its creation.</param>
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
                Props = [MainBuildings.Ruin, EnemyShots.Acid, EnemyShots.Fireball, UnitEffects.Frozen],
            }),
        });
    });
}
