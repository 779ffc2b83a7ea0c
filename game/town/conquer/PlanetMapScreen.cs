/// <summary>User interface of a planet's map.</summary>
public static class PlanetMapScreen
{
    /// <summary>Adds controls and controller of the map.</summary>
    /// <param name="root">An object without a parent.</param>
    /// <param name="name">Name of the planet.</param>
    /// <param name="planet">Planet to show.</param>
    /// <param name="zones">Zones of the planet.</param>
    /// <param name="mover">Moves the map's camera.</param>
    /// <param name="zoomCamera">Looks at the selected zone. Must be disabled.</param>
    public static void Build(SceneObject root, string name, PlanetData planet, IReadOnlyList<MapZone> zones, CameraDragMover mover, VirtualCamera zoomCamera)
    {
        root.Add(new Canvas());
        SceneObject controls = root.Group("Controls");
        WorldsScreen.BuildWayBack(controls, "Worlds", SceneNames.Worlds);
        WorldsScreen.BuildTitle(controls, name).Label(planet.Progress, Theme.Number with { Color = Theme.Growth });

        Button collectAll = controls.Button("", style: Theme.Heading).Named("Collect all").At(Side.BottomRight, Theme.Edge, 28, 440, 92).WithKey(Key.C).Hidden();
        collectAll.Lip = 8;
        Label collectAllLabel = collectAll.Object.GetInChildren<Label>(withInactive: true)!;
        collectAllLabel.SetCurrency(CurrencyType.Gold);
        Notices.Build(root.Group("Notices"));
        root.AddClickSounds();

        MenuPanel money = MoneyCounters.MenuCounters(root.Group("Money"));
        money.Object.Add(new TutorialTarget("ResourcesRoot"));
        root.Add(new TutorialTarget("Map"));
        root.Add(new FullMap
        {
            Planet = planet,
            Zones = zones,
            CameraMover = mover,
            ZoomCamera = zoomCamera,
            CollectAllButton = collectAll,
            CollectAllLabel = collectAllLabel,
            NestedUI = controls,
            ResourcesPanel = money,
            LockedPath = LockedPaths.Line,
        });
    }
}
