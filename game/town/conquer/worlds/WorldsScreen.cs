/// <summary>User interface of the worlds scene.</summary>
public static class WorldsScreen
{
    private static readonly BoxStyle s_shade = new(Color.Rgb(0x060C17, 0.55f), Color.Rgb(0x060C17, 0), 0);

    public static void Build(SceneObject root)
    {
        root.Add(new Canvas());
        SceneObject controls = root.Group("Controls");
        BuildWayBack(controls, "Base", SceneNames.Menu);
        BuildTitle(controls, "Choose a world");
        root.AddClickSounds();
        MoneyCounters.MenuCounters(root.Group("Money"));
    }

    /// <summary>Adds a back button with the Escape key.</summary>
    public static void BuildWayBack(SceneObject controls, string name, string scene)
    {
        controls.Panel(s_shade).Wide(Side.Top, 0, 150);
        Button back = controls.Button(Icons.Back, inset: 18).Named("Back").At(Side.TopLeft, Theme.Edge, 24, 84, 72).WithKey(Key.Escape);
        back.Object.Add(new LoadSceneButton { _scene = scene });
        Stack destination = controls.Plate(0, Theme.Plate.Opaque()).Fitted().At(Side.TopLeft, Theme.Edge + 96, 32, 0, 56);
        destination.Pad = new Vector2(18, 0);
        destination.Label(name, Theme.Strong with { Color = Theme.TextSoft });
    }

    public static Stack BuildTitle(SceneObject controls, string text)
    {
        Stack title = controls.Plate(14, Theme.Plate.Opaque()).Fitted().At(Side.Top, 0, 24, 0, 72);
        title.Pad = new Vector2(28, 0);
        title.Label(text, Theme.Heading);
        return title;
    }

    /// <summary>Adds a planet's panel to an object.</summary>
    /// <param name="o">Object in the world.</param>
    /// <param name="name">Name of the planet.</param>
    public static PlanetUI BuildPlanetPanel(SceneObject o, string name)
    {
        o.Sized(400, 330);
        o.Add(new Canvas { IsInWorld = true });
        Image panel = o.Panel(Theme.Panel).Fill();
        panel.CatchesPointer = true;
        panel.Label(name, Theme.Title with { Size = 48 }).Wide(Side.Top, 26, 56, 28, 28);
        Image row = panel.Panel(Theme.Inset).Wide(Side.Top, 104, 64, 22, 22);
        row.Label("Zones won", Theme.Body).Fill(left: 18);
        return o.Add(new PlanetUI
        {
            ProgressLabel = row.Label("", Theme.Number, Side.Right).Fill(right: 18),
            Button = panel.Button("Travel", style: Theme.Heading).Wide(Side.Bottom, 28, 92, 22, 22).WithKey(Key.Enter)
                .WithTutorialTarget("planet-ui-tutorial-Button", "planet-ui-tutorial-Button-pointer-position"),
        });
    }
}
