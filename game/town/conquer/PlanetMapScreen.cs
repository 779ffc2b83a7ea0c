using Orvane.Core.Tutorial;

/// <summary>The interface of a planet's map.</summary>
public static class PlanetMapScreen
{
    private const int MoneySortingOrder = 1500;

    private static readonly BoxStyle s_shade = new(Color.Rgb(0x060C17, 0.55f), Color.Rgb(0x060C17, 0), 0);

    /// <summary>Adds the controls and the controller of the map.</summary>
    /// <param name="root">An object without a parent.</param>
    /// <param name="planet">The planet shown.</param>
    /// <param name="zones">Its zones on the ground.</param>
    /// <param name="mover">Moves the map's camera.</param>
    /// <param name="zoomCamera">Looks at the selected zone. Switched off.</param>
    public static void Build(SceneObject root, PlanetData planet, IReadOnlyList<MapZone> zones, CameraDragMover mover, VirtualCamera zoomCamera)
    {
        root.Add(new Canvas());
        SceneObject controls = root.Group("Controls");
        controls.Panel(s_shade).Wide(Side.Top, 0, 150);
        Button back = controls.Button(Icons.Back, inset: 18).Named("Back").At(Side.TopLeft, Theme.Edge, 24, 84, 72).WithKey(Key.Escape);
        back.Object.Add(new LoadSceneButton { _scene = "ConquerMapScene-Worlds" });
        controls.Label("Worlds", Theme.Strong with { Color = Theme.TextSoft }).At(Side.TopLeft, Theme.Edge + 100, 24, 240, 72);

        Button collectAll = controls.Button("", style: Theme.Heading).Named("Collect all").At(Side.BottomRight, Theme.Edge, 28, 440, 92).WithKey(Key.C).Hidden();
        collectAll.Lip = 8;
        Label collectAllLabel = collectAll.Object.GetInChildren<Label>(withInactive: true)!;
        collectAllLabel.SetCurrency(CurrencyType.Gold);
        Notices.Build(root.Group("Notices"));
        root.AddClickSounds();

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
            ResourcesPanel = BuildMoney(root.Group("Money")),
            LockedPath = LockedPaths.Line,
        });
    }

    /// <summary>On a canvas of its own, above the windows of zones.</summary>
    private static MenuPanel BuildMoney(SceneObject o)
    {
        o.Add(new Canvas { OverridesSorting = true, SortingLayer = "UI", SortingOrder = MoneySortingOrder });
        o.Add(new TutorialTarget("ResourcesRoot"));
        Purses.Counters(o);
        return o.Add(new MenuPanel());
    }
}
