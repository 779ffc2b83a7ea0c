/// <summary>Scene with the base and the town, between two battles.</summary>
public static class MainScenes
{
    private const int CoverSortingOrder = 9000;

    /// <summary>Position of the base relative to the upper right corner of the visible ground: below the money counters, and farther from the corner than in a battle.</summary>
    private static readonly Vector3 s_base = new(-27, 0, -30);

    public static SceneTemplate MainScene => new(SceneNames.Menu, Build, new MainSceneInstaller().InstallBindings);

    private static void Build(Scene scene)
    {
        GameScenes.BuildStage(scene);
        scene.Add("Structures", o => o.Add(new StructureManager()));
        scene.Add("Menu", MainMenuScreen.Build);
        TutorialSigns.Cutout.Instantiate();
        SceneObject cover = scene.Add("Input cover", BuildInputCover);
        scene.Add("Resizing", o => o.Add(new ResizeReloader()));
        scene.Add("Pointer", o => o.Add(new SlotPointer()));
        scene.Add("Town", o => o.Add(new MainMenu
        {
            TownCamera = o.Add(new TownCamera
            {
                camOffset = new Vector3(0, 41, -28.7f), InputCover = cover, zoomInSFX = TownSounds.ZoomIn, zoomOutSFX = TownSounds.ZoomOut,
            }),
            TurretFlows = o.Add(new TurretFlows()),
            CommandCenterFlows = o.Add(new CommandCenterFlows { baseSelectSFX = SelectionSounds.MainBuilding }),
            BuildingFlows = o.Add(new BuildingFlows()),
            BaseTemplate = BaseGroups.Town,
            turretsOffsetFromCorner = s_base,
            DummyTemplate = Zombies.Dummy,
            TownTemplate = TownLayout.Town,
        }));
    }

    private static void BuildInputCover(SceneObject o)
    {
        o.Add(new Canvas { SortingLayer = "UI", SortingOrder = CoverSortingOrder });
        o.Add(new Image { CatchesPointer = true });
        o.SetActive(false);
    }
}
