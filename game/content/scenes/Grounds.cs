/// <summary>Grounds of the battles, of which the player can choose one.</summary>
/// <remarks>None contains the red of the enemies or the orange of fire, and all but the snow are darker than both. The lighting makes colours much brighter than their values.</remarks>
public static class Grounds
{
    private const int LongStages = 45;

    /// <summary>Low, warm sun of a boss wave.</summary>
    private static readonly LightingPreset s_dusk = new()
    {
        SunDirection = Vector3.Normalize(new(-0.62f, 0.74f, 0.16f)),
        Sun = new(2.80f, 2.06f, 1.54f), Sky = new(0.28f, 0.34f, 0.72f), Bounce = new(0.30f, 0.20f, 0.30f), Rim = new(1.20f, 0.84f, 1.10f),
        LeftTone = new(1.07f, 0.97f, 0.92f), RightTone = new(0.90f, 0.97f, 1.14f), Clouds = 0.25f, Vignette = 0.62f,
    };

    /// <summary>Brighter and less red evening on the rock, where a red one would hide the red enemies.</summary>
    private static readonly LightingPreset s_redEvening = s_dusk with
    {
        SunDirection = Vector3.Normalize(new(-0.62f, 0.78f, 0.16f)),
        Sun = new(2.10f, 1.86f, 1.90f), Sky = new(0.38f, 0.46f, 0.88f), Bounce = new(0.36f, 0.26f, 0.38f), Rim = new(0.90f, 0.62f, 0.96f),
        LeftTone = new(1.02f, 1, 0.97f), Clouds = 0.14f, Exposure = 1.16f, Vignette = 0.46f,
    };

    /// <summary>Cold evening on the snow, where a warm one would turn the ground grey.</summary>
    private static readonly LightingPreset s_polarEvening = new()
    {
        SunDirection = s_dusk.SunDirection,
        Sun = new(1.30f, 1.32f, 1.90f), Sky = new(0.15f, 0.24f, 0.56f), Bounce = new(0.14f, 0.20f, 0.36f), Rim = new(0.50f, 0.66f, 1.00f),
        LeftTone = new(1.05f, 0.98f, 0.98f), RightTone = new(0.92f, 1, 1.08f), Clouds = 0.25f, Vignette = 0.62f,
    };

    /// <summary>Hard light from a black sky.</summary>
    private static readonly LightingPreset s_airless = new()
    {
        SunDirection = Vector3.Normalize(new(-0.62f, 0.76f, 0.10f)),
        Sun = new(2.60f, 2.46f, 2.26f), Sky = new(0.11f, 0.13f, 0.24f), Bounce = new(0.16f, 0.16f, 0.19f), Rim = new(0.40f, 0.48f, 0.70f),
        LeftTone = new(1.02f, 1, 0.96f), RightTone = new(0.96f, 1, 1.05f), Clouds = 0, Vignette = 0.66f,
    };

    /// <summary>The save holds the index, so new ones come last.</summary>
    public static IReadOnlyList<(string Name, Template Ground)> Choices =>
        [("Journey", Journey), ("Red rock", RedRock), ("Snow", Snow), ("Violet dust", VioletDust)];

    /// <summary>Another ground every 15 waves, and after wave 45 every 5. Boss waves take place in the evening, and battles for a planet's zone on the Moon.</summary>
    public static Template Journey => Template.Of("ground/journey", o =>
    {
        if (IsOnMoon)
        {
            BuildMoon(o);
            return;
        }
        int wave = ProgressManager.Instance?.CurrentWave ?? 1;
        (Action<SceneObject> Build, LightingPreset Evening)[] stages = [(BuildVioletDust, s_dusk), (BuildRedRock, s_redEvening), (BuildSnow, s_polarEvening)];
        (Action<SceneObject> build, LightingPreset evening) = stages[(wave - 1) / (wave <= LongStages ? 15 : 5) % stages.Length];
        build(o);
        if (LevelGenerator.IsBossLevel(wave) && o.Get<Ground>() is { Surface: var surface } ground)
            ground.Surface = surface with { Lighting = LightingPreset.Mix(surface.Lighting, evening, 0.6f) };
    });

    public static Template VioletDust => Template.Of("ground/violet-dust", BuildVioletDust);

    public static Template RedRock => Template.Of("ground/red-rock", BuildRedRock);

    public static Template Snow => Template.Of("ground/snow", BuildSnow);

    /// <summary>True in a battle for a zone. The Moon is the only planet with zones.</summary>
    public static bool IsOnMoon => ProgressManager.Instance?.LevelDataProvider is { IsValid: true, LevelData.ConquerZoneData: not null };

    /// <summary>Colour of the dust that steps and shots raise from the current ground.</summary>
    public static Color RaisedDust
    {
        get
        {
            Color pale = (Game.Current.Visuals.Ground?.Surface ?? new()).Pale;
            return new Color(pale.R * 1.5f, pale.G * 1.5f, pale.B * 1.5f);
        }
    }

    /// <summary>Gives an emitter of dust the colour of the current ground.</summary>
    /// <param name="dust">Emitter with any colour.</param>
    /// <param name="opacity">Opacity at the start. The dust fades out.</param>
    public static Emitter InGroundColor(this Emitter dust, float opacity)
    {
        Color raised = RaisedDust;
        return dust with { Bright = raised.Fade(opacity), EndBright = raised.Fade(0), Dark = Color.Mix(raised, Color.Black, 0.38f) };
    }

    /// <summary>Paths of the enemies: from the left, from the top and from the bottom to the base.</summary>
    private static Vector4[] Roads => [new(-75, -4, 25, 12), new(-42, 50, 20, 20), new(-38, -55, 24, 4)];

    private static void BuildVioletDust(SceneObject o) => Build(o, BattleScenery.Wilderness, new Surface
    {
        Dust = Color.Rgb(0x494C66), Pale = Color.Rgb(0x5B5D76),
        Lighting = new LightingPreset { Sun = new(1.68f, 1.38f, 1.06f), Sky = new(0.44f, 0.50f, 0.72f), Bounce = new(0.32f, 0.25f, 0.31f) },
    },
        new(-22, 32, 4.6f, 1.9f), new(20, -22, 6.2f, 2.3f), new(-47, -30, 7.5f, 2.6f), new(-52, 24, 3.6f, 1.4f), new(3, 3, 2.6f, 1.1f),
        new(-12, -34, 3.2f, 1.4f), new(52, -16, 4.2f, 1.7f), new(12, 30, 3, 1.2f), new(-34, 3, 2.2f, 1), new(56, 36, 4, 1.5f));

    private static void BuildRedRock(SceneObject o) => Build(o, BattleScenery.Badlands, new Surface
    {
        Seed = 11, Deep = Color.Rgb(0x3A2A36), Rock = Color.Rgb(0x463839), Dust = Color.Rgb(0x4E433F), Pale = Color.Rgb(0x66564C),
        Growth = Color.Rgb(0x34483E), GrowthAmount = 0.5f, DustAmount = 0.3f, RockAmount = 0.95f,
        Lighting = new LightingPreset
        {
            Sun = new(1.70f, 1.50f, 1.28f), Sky = new(0.34f, 0.37f, 0.52f), Bounce = new(0.24f, 0.18f, 0.17f), Rim = new(0.52f, 0.42f, 0.60f),
            LeftTone = new(1.03f, 1, 0.96f), RightTone = new(0.96f, 1, 1.05f),
        },
    },
        new(-4, -14, 10, 2.2f), new(-46, 14, 3, 1.2f), new(30, -34, 5, 2), new(-18, 24, 2.4f, 1), new(-55, -24, 4.4f, 1.6f));

    private static void BuildSnow(SceneObject o) => Build(o, BattleScenery.IceField, new Surface
    {
        Seed = 29, Deep = Color.Rgb(0x34465C), Rock = Color.Rgb(0x4C6078), Dust = Color.Rgb(0x8494A6), Pale = Color.Rgb(0xA4B0BE),
        Growth = Color.Rgb(0x2E7FA0), GrowthAmount = 1, DustAmount = 0.62f, RockAmount = 0.35f, StainOpacity = 0.8f,
        Lighting = new LightingPreset
        {
            Sun = new(1.62f, 1.46f, 1.24f), Sky = new(0.32f, 0.42f, 0.62f), Bounce = new(0.24f, 0.27f, 0.34f), Rim = new(0.42f, 0.52f, 0.74f),
            Clouds = 0.34f, LeftTone = new(1.05f, 1, 0.94f), RightTone = new(0.95f, 1, 1.06f),
        },
    },
        new(-38, 16, 5.5f, 1.2f), new(2, -26, 4, 1), new(38, -20, 6.5f, 1.5f), new(-20, -8, 2.4f, 0.7f));

    private static void BuildMoon(SceneObject o) => Build(o, BattleScenery.Highlands, new Surface
    {
        Seed = 17, Deep = Color.Rgb(0x434356), Rock = Color.Rgb(0x4E4E5F), Dust = Color.Rgb(0x53515F), Pale = Color.Rgb(0x6B686D),
        Slabs = Color.Rgb(0x8A96A6), Gaps = Color.Rgb(0x34B4D4, 0.7f), GrowthAmount = 0, DustAmount = 0.7f, RockAmount = 0, Lighting = s_airless,
    },
        new(-30, 24, 9, 2.6f), new(-8, -20, 6, 1.9f), new(-50, -14, 5.5f, 1.8f), new(6, 13, 3.2f, 1.2f), new(-26, -4, 2.4f, 1), new(14, -37, 5, 1.7f),
        new(-54, 34, 4, 1.4f), new(-34, -30, 4.4f, 1.5f), new(12, 32, 4.6f, 1.6f), new(-10, 4, 1.8f, 0.8f), new(54, -18, 5, 1.6f), new(-41, 6, 1.8f, 0.8f),
        new(-6, 34, 2, 0.8f), new(7, -6, 1.5f, 0.7f), new(-18, 12, 1.4f, 0.6f), new(-22, -33, 1.8f, 0.8f), new(-58, 8, 2.2f, 0.9f), new(-40, -20, 1.3f, 0.6f),
        new(4, -34, 2.4f, 1), new(-14, -9, 1.2f, 0.5f), new(-2, 22, 1.3f, 0.6f), new(-46, 22, 1.5f, 0.7f), new(14, -14, 1.7f, 0.7f), new(42, -28, 3, 1.1f));

    private static void Build(SceneObject o, Template scenery, Surface surface, params Crater[] craters)
    {
        o.Transform.Position = new Vector3(0, GroundPlane.Height, 0);
        o.Add(new Ground { Surface = surface, Craters = craters, Roads = Roads });
        o.Add(new MapScenery { Template = scenery });
    }
}
