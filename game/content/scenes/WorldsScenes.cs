/// <summary>Scene with the planets in space.</summary>
public static class WorldsScenes
{
    private const float HalfHeight = 10, HalfWidth = 17.4f, PanelScale = 2 * HalfHeight / 1080;

    private static readonly Vector3 s_middle = new(0, 200, 0);
    private static readonly Vector2 s_ringedPosition = new(12, -4.7f);

    private static readonly GlobeSurface s_moon = new()
    {
        Seed = 3.1f, Low = Color.Rgb(0x4A4862), Middle = Color.Rgb(0x706C86), High = Color.Rgb(0x989098), Peak = Color.Rgb(0xC6BAB2), Air = Color.Rgb(0x9AB4FF),
        Craters = 1, Ember = 0.8f, Tilt = 0.25f,
    };

    private static readonly GlobeSurface s_green = new()
    {
        Seed = 7.7f, Low = Color.Rgb(0x3A6640), Middle = Color.Rgb(0x587F48), High = Color.Rgb(0x8C8654), Peak = Color.Rgb(0xC8B48C), Air = Color.Rgb(0x7CC8FF),
        Sea = 0.5f, SeaColor = Color.Rgb(0x18507E), Ice = 0.13f, Clouds = 0.85f, Ember = 0.5f, Tilt = -0.35f,
    };

    private static readonly GlobeSurface s_ringed = new()
    {
        Seed = 12.4f, Low = Color.Rgb(0x4E2028), Middle = Color.Rgb(0x84402F), High = Color.Rgb(0xB87048), Peak = Color.Rgb(0xDDAE78), Air = Color.Rgb(0xFFB08A),
        Craters = 0.35f, Ember = 1, Ring = new(1.38f, 2.15f), Tilt = 0.42f,
    };

    private static readonly LightingPreset s_light = new()
    {
        SunDirection = Vector3.Normalize(new(-0.72f, 0.72f, -0.25f)),
        Sun = new(2.2f, 2, 1.75f),
        Sky = new(0.07f, 0.09f, 0.18f),
        Bounce = new(0.03f, 0.03f, 0.06f),
        Rim = new(0.10f, 0.14f, 0.26f),
        LeftTone = Vector3.One,
        RightTone = Vector3.One,
        Clouds = 0,
        Exposure = 1,
        Bloom = 0.7f,
        Vignette = 0.35f,
    };

    public static SceneTemplate Worlds => new(SceneNames.Worlds, Build, new DummySceneInstaller().InstallBindings);

    private static void Build(Scene scene)
    {
        PlanetView moon = null!;
        PointerClickHandler deselector = null!;
        scene.Add("environment", o =>
        {
            // Its x and y axes are those of the screen.
            o.Transform.Position = s_middle;
            o.Transform.Rotation = Rotations.FromAngles(55, 0, 0);
            o.Add(new StarrySky { Lighting = s_light });
            o.Add(new TutorialTarget("environment"));
            o.AddChild("Camera", child =>
            {
                child.Transform.LocalPosition = new Vector3(0, 0, -60);
                Camera camera = child.Add(new Camera { HalfHeight = HalfHeight });
                child.Add(new WidthKeeper { Camera = camera, HalfHeight = HalfHeight, HalfWidth = HalfWidth });
            });
            o.AddChild("Deselector", child =>
            {
                child.Transform.LocalPosition = new Vector3(0, 0, 40);
                child.Add(new BoxCollider { Size = new Vector3(200, 100, 1), IsTrigger = true });
                deselector = child.Add(new PointerClickHandler());
                child.Add(new TutorialTarget("deselector"));
            });
            moon = AddPlanet(o, SceneNames.Moon, "The Moon", new Vector2(-10, -1), new Globe { Surface = s_moon, Radius = 5.7f, SpinSpeed = 0.05f });
            moon.Object.Add(new TutorialTarget("planet-moon"));
            AddScenery(o, new Vector2(8.8f, 4), new Globe { Surface = Dim(s_green), Radius = 3, SpinSpeed = 0.07f });
            AddScenery(o, s_ringedPosition, new Globe { Surface = Dim(s_ringed), Radius = 2.24f, SpinSpeed = 0.09f });
            AddSatellites(o, moon.Transform);
            AddRocks(o);
        });
        scene.Add("Worlds", o => o.Add(new ConquerWorlds { Planets = [moon], Deselector = deselector }));
        scene.Add("Interface", o =>
        {
            WorldsScreen.Build(o);
            Notices.Build(o.Group("Notices"));
        });
        TutorialSigns.Cutout.Instantiate();
    }

    private static PlanetView AddPlanet(SceneObject environment, string sceneName, string name, Vector2 position, Globe globe)
    {
        PlanetData data = ProgressManager.Instance.PrefabsProvider.Planets.Single(planet => planet.SceneName == sceneName);
        PlanetView view = null!;
        environment.AddChild(name, o =>
        {
            o.Transform.LocalPosition = new Vector3(position, 0);
            o.Add(new SphereCollider { Radius = globe.Radius, IsTrigger = true });
            o.Add(new ButtonOnClickSound());
            SceneObject content = o.AddChild("Content", child => child.Add(globe));
            PlanetUI panel = null!;
            o.AddChild("Panel", child =>
            {
                child.Transform.LocalPosition = new Vector3((globe.Radius * 1.2f) + 3.9f, 0, -20);
                child.Transform.LocalScale = new Vector3(PanelScale);
                panel = WorldsScreen.BuildPlanetPanel(child, name);
            });
            view = o.Add(new PlanetView { Planet = data, UI = panel, Content = content, Outline = globe });
        });
        return view;
    }

    /// <summary>Returns a darker surface, for planets that cannot be chosen.</summary>
    private static GlobeSurface Dim(GlobeSurface surface)
    {
        return surface with
        {
            Low = Mix(surface.Low), Middle = Mix(surface.Middle), High = Mix(surface.High), Peak = Mix(surface.Peak),
            Air = Mix(surface.Air), SeaColor = Mix(surface.SeaColor), Clouds = surface.Clouds / 3, Ember = 0,
        };

        static Color Mix(Color color) => Color.Mix(color, Color.Rgb(0x0A1020), 0.65f);
    }

    /// <summary>Adds a planet without a map.</summary>
    private static void AddScenery(SceneObject environment, Vector2 position, Globe globe) => environment.AddChild("Planet", o =>
    {
        o.Transform.LocalPosition = new Vector3(position, 0);
        o.Add(new SphereCollider { Radius = globe.Radius, IsTrigger = true });
        o.Add(new ButtonOnClickSound());
        o.Add(new PointerClickHandler { Clicked = _ => NotificationPanel.Instance!.ShowNotification("No landing site found", Theme.Text) });
        o.Add(globe);
    });

    /// <summary>Two satellites that start on opposite sides of the planet.</summary>
    private static void AddSatellites(SceneObject environment, Transform planet)
    {
        foreach (int side in new[] { 1, -1 })
        {
            environment.AddChild("Satellite", o =>
            {
                o.Transform.LocalPosition = planet.LocalPosition + new Vector3(7.2f + (0.6f * side), 0, 0);
                o.Transform.LocalScale = new Vector3(0.24f);
                o.Transform.IsInterpolated = true;
                // Rotated so that its cells face the player.
                SceneObject body = o.AddChild("Body", child => child.Transform.LocalRotation = Rotations.FromAngles(-60, 20 * side, 25 * side));
                body.Add(new MeshModel { Mesh = SpaceModels.Satellite });
                o.Add(new Satellite { Center = planet, Direction = 39 + (4 * side), Speed = 14 - (3 * side), Axis = new Vector2(2, side) });
            });
        }
    }

    /// <summary>Adds a belt of rocks in the lower part of the screen.</summary>
    private static void AddRocks(SceneObject environment)
    {
        const int Count = 54;
        var random = new RandomNumbers(8);
        for (int i = 0; i < Count; i++)
        {
            float along = random.Value, aside = (random.Value + random.Value - 1) * 1.7f, size = 0.06f + (0.28f * MathF.Pow(random.Value, 5));
            int mesh = i % 3;
            var position = new Vector2(-20 + (40 * along), -9.4f + (8.4f * along * along) + aside);
            if (Vector2.Distance(position, s_ringedPosition) < 6)
                continue;
            environment.AddChild("Rock", o =>
            {
                o.Transform.LocalPosition = new Vector3(position, 5);
                o.Transform.LocalRotation = Rotations.FromAngles(mesh * 50, random.Range(0, 360f), 0);
                o.Transform.LocalScale = new Vector3(size);
                o.Add(new MeshModel { Mesh = SpaceModels.Rocks[mesh] });
                o.Add(new SpaceBody());
            });
        }
    }
}
