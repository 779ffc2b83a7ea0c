using static Engine.UI.Shapes;

/// <summary>Title picture: the base at the shore of the lake, and approaching enemies.</summary>
public static class TitlePicture
{
    /// <summary>Turret in front of the setting sun. Recognisable at 16 pixels.</summary>
    public static readonly Icon WindowIcon = new("Window icon", s =>
    {
        Color night = Color.Rgb(0x140F33);
        s.Fill(Tile, Color.Rgb(0x3A2A86), Color.Rgb(0xF0708A));
        s.Fill(p => Circle(p, 50, 50, 31), Color.Rgb(0xFFF3C4), Color.Rgb(0xFF9A50));
        s.Fill(p => Common(Tile(p), 74 - p.Y), night);
        s.Fill(p => Join(Circle(p, 60, 64, 17), Box(p, 60, 74, 25, 7, 3), Line(p, 56, 59, 28, 43, 6.5f), Polygon(p, 1, 26, 31, 17, 48, 26, 53, 35, 36)), night);

        static float Tile(Vector2 point) => Box(point, 50, 50, 50, 50, 20);
    });

    private static readonly Color s_silhouette = Color.Rgb(0x1C1430), s_lastLight = Color.Rgb(0x9A86C0);

    private static readonly TextStyle s_name = new(FontWeight.Black, 1, Color.Rgb(0xFFFBF0))
    {
        Bottom = Color.Rgb(0xFFB878), Spacing = 0.09f, ShadowColor = Color.Rgb(0x0A0620, 0.7f), ShadowBlur = 5, ShadowDrop = 5,
    };

    private static readonly Icon s_planet = new("Ringed planet", s =>
    {
        Color ring = Color.Rgb(0xE8B8D8, 0.45f);
        s.Fill(p => Cut(Rings(p), Circle(p, 50, 50, 24)), ring);
        s.Fill(p => Circle(p, 50, 50, 24), Color.Rgb(0x6A58C0), Color.Rgb(0xFFB0A0));
        s.Fill(p => Common((Circle(p, 57, 42, 25) / 14) + 0.1f, Circle(p, 50, 50, 24.2f) * 4), Color.Rgb(0x1B1848, 0.94f), soft: 1);
        s.Fill(p => Common(Common(Rings(p), 50 - Turn(p, -20).Y), Circle(p, 50, 50, 24)), ring);

        static float Rings(Vector2 point)
        {
            Vector2 direction = (Turn(point, -20) - new Vector2(50)) * new Vector2(1, 4.5f);
            return Join(MathF.Abs(direction.Length() - 36) - 3.5f, MathF.Abs(direction.Length() - 45) - 2.5f) / 3;
        }
    });

    private static readonly ModelPicture s_base = new("Title base", Template.Of("title/base", o => o.Add(new RigModel { Rig = CommandCentres.Stages[4] }))) { Yaw = 50, Pitch = 4 };
    private static readonly ModelPicture s_cannon = new("Title cannon", Template.Of("title/cannon", o => Turrets.Cannons[1].AddTo(o))) { Yaw = 75, Pitch = 4 };
    private static readonly ModelPicture s_raptor = new("Title raptor", Template.Of("title/raptor", o => Creatures.Raptor.AddTo(o))) { Yaw = -70, Pitch = 4 };

    /// <summary>Adds the landscape. It blocks clicks on everything behind it.</summary>
    public static DuskLandscape Dusk(this EngineObject parent)
    {
        DuskLandscape dusk = parent.Group("Dusk").Fill().Add(new DuskLandscape { CatchesPointer = true });
        dusk.Picture(s_planet).At(Side.TopRight, 40, -30, 360, 360);
        Stand(dusk, s_base, 0.885f, 188, 360, s_lastLight);
        Stand(dusk, s_cannon, 0.765f, 192, 130, s_lastLight);
        Stand(dusk, s_raptor, 0.075f, 118, 330, s_silhouette);
        Stand(dusk, s_raptor, 0.205f, 156, 150, s_silhouette);
        Stand(dusk, s_raptor, 0.285f, 144, 120, s_silhouette);
        Stand(dusk, s_raptor, 0.35f, 128, 120, s_silhouette);
        return dusk;
    }

    /// <summary>Adds the name of the game.</summary>
    public static Label Logo(this EngineObject parent, float size, Side align = Side.Middle) => parent.Label("DUSKMERE", s_name with { Size = size }, align);

    /// <summary>Adds the name of the game in the sky, for the start of the program.</summary>
    public static SceneObject Title(this DuskLandscape dusk)
    {
        SceneObject title = dusk.Group("Title");
        title.Logo(164).At(Side.Bottom, 0, 690, 1400, 200);
        title.Label("THEY KEEP COMING", Theme.Number with { Color = Color.Rgb(0xF3D5E4), Spacing = 0.42f }, Side.Middle).At(Side.Bottom, 0, 650, 900, 48);
        return title;
    }

    /// <summary>Adds a model at a relative horizontal position, so that it stays on the shore at any window ratio.</summary>
    private static void Stand(DuskLandscape dusk, Picture model, float across, float y, float size, Color tint)
    {
        Area area = dusk.Picture(model, tint).At(Side.Bottom, 0, y, size, size).Area;
        area.AnchorMin = area.AnchorMax = new Vector2(across, 0);
    }
}
