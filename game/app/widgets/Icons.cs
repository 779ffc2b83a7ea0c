using static Engine.UI.Shapes;

/// <summary>Icons of the interface. The first ones have their own colours, the others are white and can be tinted.</summary>
public static class Icons
{
    private static readonly Color s_shine = Color.White.Fade(0.75f), s_window = Color.Rgb(0x2C4468), s_blood = Color.Rgb(0x7E1A10);

    public static readonly Icon Gold = new("Gold", s =>
    {
        s.Fill(p => Circle(p, 50, 50, 47), Color.Rgb(0x6E3D00));
        s.Fill(p => Circle(p, 50, 50, 41), Color.Rgb(0xFFEE9C), Color.Rgb(0xF39A00));
        s.Fill(p => Circle(p, 50, 50, 31), Color.Rgb(0xD98200), Color.Rgb(0xFFC93F));
        s.Fill(p => Circle(p, 50, 52, 28), Color.Rgb(0xFFC93F), Color.Rgb(0xF5A10A));
        s.Fill(p => Shapes.Star(p, 50, 52, 5, 9, 21, 1.5f), Color.Rgb(0xFFF6C8), Color.Rgb(0xFFE27A));
        s.Fill(p => Ring(p, 50, 50, 36, 2.5f, 0.78f, 0.95f), s_shine);
    });

    public static readonly Icon Crystal = new("Crystal", s =>
    {
        s.Fill(p => Polygon(p, 7, 50, 8, 82, 32, 82, 60, 50, 92, 18, 60, 18, 32), Color.Rgb(0x063F52));
        s.Fill(p => Polygon(p, 1, 50, 8, 82, 32, 82, 60, 50, 92, 18, 60, 18, 32), Color.Rgb(0x55E9E2), Color.Rgb(0x12A7BF));
        s.Fill(p => Polygon(p, 0, 50, 7, 18, 32, 34, 37, 50, 30), Color.Rgb(0xD9FFFA));
        s.Fill(p => Polygon(p, 0, 50, 7, 82, 32, 66, 37, 50, 30), Color.Rgb(0x9DF7EE));
        s.Fill(p => Polygon(p, 0, 50, 30, 66, 37, 66, 58, 50, 68, 34, 58, 34, 37), Color.Rgb(0x7DF5EA), Color.Rgb(0x3FD3D8));
        s.Fill(p => Polygon(p, 0, 82, 32, 82, 60, 66, 58, 66, 37), Color.Rgb(0x1FB3C6));
        s.Fill(p => Polygon(p, 0, 82, 60, 50, 92, 50, 68, 66, 58), Color.Rgb(0x0C8AA6));
    });

    public static readonly Icon Mana = new("Mana", s =>
    {
        s.Fill(p => Drop(p, 8), Color.Rgb(0x2A1766));
        s.Fill(p => Drop(p, 1), Color.Rgb(0xD3C2FF), Color.Rgb(0x7A55F0));
        s.Fill(p => Ring(p, 50, 62, 18, 3.5f, 0.55f, 0.78f), s_shine);

        static float Drop(Vector2 p, float grow) => Join(Circle(p, 50, 62, 27 + grow), Polygon(p, grow, 50, 8, 73, 48, 50, 62, 27, 48));
    });

    public static readonly Icon Energy = new("Energy", s =>
    {
        s.Fill(p => Bolt(p, 7), Color.Rgb(0x6B2A00));
        s.Fill(p => Bolt(p, 1), Color.Rgb(0xFFD08A), Color.Rgb(0xFF7B1C));

        static float Bolt(Vector2 p, float grow) => Polygon(p, grow, 60, 6, 22, 56, 46, 56, 38, 94, 78, 42, 54, 42);
    });

    public static readonly Icon Health = new("Health", s =>
    {
        s.Fill(p => Shield(p, 6), Color.Rgb(0x0B4A27));
        s.Fill(p => Shield(p, 0), Color.Rgb(0xA4F7BC), Color.Rgb(0x27B85A));
        s.Fill(p => Join(Box(p, 50, 48, 6.5f, 20, 2), Box(p, 50, 48, 20, 6.5f, 2)), Color.White);

        static float Shield(Vector2 p, float grow) =>
            Common(Polygon(p, grow, 50, 8, 84, 20, 84, 52, 72, 76, 50, 92, 28, 76, 16, 52, 16, 20), Circle(p, 50, 38, 56 + grow));
    });

    public static readonly Icon Skull = new("Skull", s =>
    {
        Color dark = Color.Rgb(0x4A0F16);
        s.Fill(p => Head(p, 7), dark);
        s.Fill(p => Head(p, 0), Color.Rgb(0xFFE9E2), Color.Rgb(0xFF9C8F));
        s.Fill(p => Join(Circle(p, 36, 48, 10), Circle(p, 64, 48, 10), Polygon(p, 1, 50, 58, 55, 67, 45, 67)), dark);
        s.Fill(p => Join(Box(p, 44, 84, 2, 8), Box(p, 56, 84, 2, 8)), dark);

        static float Head(Vector2 p, float grow) => Join(Circle(p, 50, 42, 33 + grow), Box(p, 50, 74, 19 + grow, 16 + grow, 5));
    });

    public static readonly Icon Hourglass = new("Hourglass", s =>
    {
        Color dark = Color.Rgb(0x4A2A0F);
        s.Fill(p => Join(Glass(p, 9), Box(p, 50, 12, 37, 11, 5), Box(p, 50, 88, 37, 11, 5)), dark);
        s.Fill(p => Glass(p, 1), Color.Rgb(0xDDEBFF), Color.Rgb(0x9DB6DA));
        s.Fill(p => Join(Polygon(p, 1, 36, 34, 64, 34, 50, 50), Polygon(p, 1, 50, 60, 68, 78, 32, 78)), Color.Rgb(0xFFC04A));
        s.Fill(p => Join(Box(p, 50, 12, 31, 5, 3), Box(p, 50, 88, 31, 5, 3)), Color.Rgb(0xFFE9B8), Color.Rgb(0xF0A23C));

        static float Glass(Vector2 p, float grow) => Join(Polygon(p, grow, 26, 16, 74, 16, 50, 54), Polygon(p, grow, 50, 46, 74, 84, 26, 84));
    });

    public static readonly Icon Gift = new("Gift", s =>
    {
        s.Fill(p => Join(Box(p, 50, 66, 35, 27, 7), Box(p, 50, 42, 41, 12, 6)), Color.Rgb(0x5E1638));
        s.Fill(p => Box(p, 50, 68, 29, 20, 3), Color.Rgb(0xFF7A86), Color.Rgb(0xD7345C));
        s.Fill(p => Box(p, 50, 42, 35, 7, 3), Color.Rgb(0xFF9C9C), Color.Rgb(0xF0566E));
        s.Fill(p => Join(Box(p, 50, 62, 6.5f, 27, 1), Ring(p, 38, 24, 10, 4.5f), Ring(p, 62, 24, 10, 4.5f)), Color.Rgb(0xFFE69A), Color.Rgb(0xFFB32E));
    });

    public static readonly Icon Chest = new("Chest", s =>
    {
        Color dark = Color.Rgb(0x5B3108), gold = Color.Rgb(0xFFC23A);
        s.Fill(p => Join(Box(p, 50, 58, 40, 33, 8), Box(p, 50, 34, 40, 18, 12)), dark);
        s.Fill(p => Box(p, 50, 68, 33, 19, 4), Color.Rgb(0xE98C2B), Color.Rgb(0xB75A14));
        s.Fill(p => Box(p, 50, 36, 33, 14, 9), Color.Rgb(0xFFC765), Color.Rgb(0xE98C2B));
        s.Fill(p => Join(Box(p, 26, 52, 5, 35, 1), Box(p, 74, 52, 5, 35, 1)), Color.Rgb(0xFFF0B4), gold);
        s.Fill(p => Box(p, 50, 52, 11, 12, 4), Color.Rgb(0xFFF3C4), gold);
        s.Fill(p => Circle(p, 50, 53, 4), dark);
        s.Fill(p => Box(p, 50, 27, 24, 2, 1), s_shine);
    });

    public static readonly Icon Lock = Icon.Of("Lock", p => Join(
        Cut(Box(p, 50, 64, 31, 25, 8), Join(Circle(p, 50, 60, 6.5f), Box(p, 50, 69, 3, 8, 2))),
        Ring(p, 50, 34, 18, 5, 0.75f, 1), Ring(p, 50, 34, 18, 5, 0, 0.25f), Line(p, 32, 34, 32, 44, 5), Line(p, 68, 34, 68, 44, 5)));

    public static readonly Icon Gear = Icon.Of("Gear", p => Cut(Join(Circle(p, 50, 50, 31), Tooth(p, 0), Tooth(p, 45), Tooth(p, 90), Tooth(p, 135)), Circle(p, 50, 50, 14)));

    public static readonly Icon Pause = Icon.Of("Pause", p => Join(Box(p, 33, 50, 10, 32, 4), Box(p, 67, 50, 10, 32, 4)));
    public static readonly Icon Play = Icon.Of("Play", p => Polygon(p, 6, 32, 22, 78, 50, 32, 78));
    public static readonly Icon Back = Icon.Of("Back", p => Join(Line(p, 20, 50, 82, 50, 7), Line(p, 20, 50, 44, 26, 7), Line(p, 20, 50, 44, 74, 7)));
    public static readonly Icon Star = Icon.Of("Star", p => Shapes.Star(p, 50, 54, 5, 20, 42, 4));
    public static readonly Icon Up = Icon.Of("Up", p => Join(Polygon(p, 4, 50, 14, 82, 48, 18, 48), Box(p, 50, 66, 15, 22, 3)));
    public static readonly Icon Check = Icon.Of("Check", p => Join(Line(p, 20, 54, 41, 75, 8), Line(p, 41, 75, 80, 28, 8)));
    public static readonly Icon Cross = Icon.Of("Cross", p => Join(Line(p, 26, 26, 74, 74, 8), Line(p, 74, 26, 26, 74, 8)));
    public static readonly Icon Plus = Icon.Of("Plus", p => Join(Line(p, 50, 20, 50, 80, 8), Line(p, 20, 50, 80, 50, 8)));
    public static readonly Icon Left = Icon.Of("Left", p => Join(Line(p, 60, 22, 34, 50, 8), Line(p, 34, 50, 60, 78, 8)));
    public static readonly Icon Right = Icon.Of("Right", p => Join(Line(p, 40, 22, 66, 50, 8), Line(p, 66, 50, 40, 78, 8)));
    public static readonly Icon Restart = Icon.Of("Restart", p => Join(Ring(p, 50, 56, 30, 6.5f, 0.24f, 1), Polygon(p, 2, 50, 8, 50, 44, 76, 26)));

    public static readonly Icon Bullet = Icon.Of("Bullet", p =>
    {
        Vector2 turned = Turn(p, 45);
        return Join(Common(Box(turned, 50, 40, 15, 38, 15), Box(turned, 50, 17, 20, 20)), Box(turned, 50, 62, 15, 19, 2), Box(turned, 50, 90, 17, 4, 2));
    });

    public static readonly Icon Sound = Icon.Of("Sound", p => Join(
        Polygon(p, 3, 14, 38, 28, 38, 46, 20, 46, 80, 28, 62, 14, 62), Ring(p, 50, 50, 18, 4, 0.12f, 0.38f), Ring(p, 50, 50, 33, 4, 0.12f, 0.38f)));

    public static readonly Icon Music = Icon.Of("Music", p => Join(
        Circle(p, 30, 76, 13), Circle(p, 72, 68, 13), Box(p, 39, 48, 4, 30, 1), Box(p, 81, 40, 4, 30, 1), Polygon(p, 1, 35, 22, 85, 12, 85, 26, 35, 36)));

    public static readonly Icon Damage = Icon.Of("Damage", p => Join(
        Ring(p, 50, 50, 27, 5), Circle(p, 50, 50, 7), Line(p, 50, 8, 50, 26, 5), Line(p, 50, 74, 50, 92, 5), Line(p, 8, 50, 26, 50, 5), Line(p, 74, 50, 92, 50, 5)));

    public static readonly Icon Range = Icon.Of("Range", p => Join(
        Line(p, 14, 50, 86, 50, 5), Line(p, 14, 50, 32, 32, 5), Line(p, 14, 50, 32, 68, 5), Line(p, 86, 50, 68, 32, 5), Line(p, 86, 50, 68, 68, 5)));

    public static readonly Icon Clock = Icon.Of("Clock", p => Join(
        Ring(p, 50, 54, 32, 6), Line(p, 50, 54, 50, 36, 5), Line(p, 50, 54, 62, 60, 5), Box(p, 50, 12, 12, 5, 2)));

    public static readonly Icon Armor = Icon.Of("Armor", p =>
        Common(Polygon(p, 2, 50, 10, 82, 22, 82, 52, 70, 76, 50, 90, 30, 76, 18, 52, 18, 22), Circle(p, 50, 38, 55)));

    public static readonly Icon Info = Icon.Of("Info", p => Cut(Circle(p, 50, 50, 42), Join(Circle(p, 50, 29, 7), Box(p, 50, 59, 6, 17, 3))));
    public static readonly Icon Film = Icon.Of("Film", p => Cut(Box(p, 50, 50, 42, 32, 8), Polygon(p, 3, 41, 36, 64, 50, 41, 64)));

    public static readonly Icon Flag = Icon.Of("Flag", p => Join(Box(p, 24, 50, 5, 42, 3), Polygon(p, 2, 32, 14, 82, 20, 70, 34, 82, 50, 32, 52)));

    public static readonly Icon Screen = Icon.Of("Screen", p => Join(
        Cut(Box(p, 50, 42, 40, 28, 6), Box(p, 50, 42, 32, 20, 2)), Box(p, 50, 78, 5, 8), Box(p, 50, 86, 20, 4, 3)));

    public static readonly Icon FullScreen = Icon.Of("Full screen", p => Cut(
        Cut(Box(p, 50, 50, 40, 32, 6), Box(p, 50, 50, 31, 23, 2)), Join(Box(p, 50, 50, 16, 40), Box(p, 50, 50, 50, 9))));

    public static readonly Icon Sun = Icon.Of("Sun", p => Join(Circle(p, 50, 50, 19), Beams(p, 0), Beams(p, 45), Beams(p, 90), Beams(p, 135)));

    public static readonly Icon Tiles = Icon.Of("Tiles", p => Join(
        Box(p, 29, 29, 17, 17, 5), Box(p, 71, 29, 17, 17, 5), Box(p, 29, 71, 17, 17, 5), Box(p, 71, 71, 17, 17, 5)));

    public static readonly Icon Stick = Icon.Of("Stick", p => Join(
        Circle(p, 50, 24, 15), Box(p, 50, 48, 5, 20), Common(Circle(p, 50, 92, 40), Box(p, 50, 76, 38, 12, 5))));

    public static readonly Icon Folder = Icon.Of("Folder", p => Join(
        Cut(Join(Box(p, 50, 54, 40, 30, 6), Box(p, 30, 26, 20, 12, 6)), Box(p, 50, 42, 50, 5)), Box(p, 50, 64, 40, 22, 6)));

    public static readonly Icon Hash = Icon.Of("Hash", p => Join(
        Line(p, 40, 16, 32, 84, 5), Line(p, 68, 16, 60, 84, 5), Line(p, 18, 38, 84, 38, 5), Line(p, 16, 62, 82, 62, 5)));

    /// <summary>Two crossed swords, for starting a battle.</summary>
    public static readonly Icon Swords = new("Swords", s =>
    {
        Color dark = Color.Rgb(0x0F3F86), blade = Color.Rgb(0xCFE4FF);
        foreach (float angle in (ReadOnlySpan<float>)[-45, 45])
        {
            s.Fill(p => Sword(Turn(p, angle)) - 5, dark);
            s.Fill(p => Sword(Turn(p, angle)), Color.White, blade);
            s.Fill(p => Polygon(Turn(p, angle), 0, 50, -6, 50, 70, 43, 70, 43, 4), Color.Rgb(0xA9CBF6));
        }
    });

    /// <summary>Houses, for the town.</summary>
    public static readonly Icon Town = new("Town", s =>
    {
        s.Fill(p => Join(Polygon(p, 3, 10, 52, 34, 28, 58, 52), Box(p, 34, 66, 18, 18, 2), Box(p, 72, 58, 16, 26, 3), Box(p, 72, 27, 4, 8, 2)), Color.White);
        s.Fill(p => Join(Box(p, 34, 72, 6, 12, 1), Box(p, 66, 48, 3.5f, 4), Box(p, 78, 48, 3.5f, 4), Box(p, 66, 62, 3.5f, 4), Box(p, 78, 62, 3.5f, 4)), s_window);
    });

    /// <summary>Bunker with a gun, for the base.</summary>
    public static readonly Icon Base = new("Base", s =>
    {
        s.Fill(p => Join(Polygon(p, 3, 14, 82, 24, 56, 76, 56, 86, 82), Box(p, 50, 46, 18, 10, 4), Line(p, 50, 42, 18, 24, 5)), Color.White);
        s.Fill(p => Join(Box(p, 50, 70, 8, 9, 1), Box(p, 32, 68, 4, 4), Box(p, 68, 68, 4, 4)), s_window);
    });

    /// <summary>Mound with horns, for an enemy base.</summary>
    public static readonly Icon Hive = new("Hive", s =>
    {
        s.Fill(p => Join(Common(Circle(p, 50, 76, 42), Box(p, 50, 56, 44, 26, 4)), Polygon(p, 2, 20, 50, 10, 16, 36, 40),
            Polygon(p, 2, 42, 40, 50, 6, 58, 40), Polygon(p, 2, 64, 40, 90, 16, 80, 50)), Color.White);
        s.Fill(p => Join(Circle(p, 50, 66, 10), Circle(p, 28, 70, 5), Circle(p, 72, 70, 5)), s_blood);
    });

    /// <summary>A crowned skull.</summary>
    public static readonly Icon Boss = new("Boss", s =>
    {
        s.Fill(p => Join(Circle(p, 50, 56, 28), Box(p, 50, 80, 16, 13, 4), Polygon(p, 2, 22, 40, 16, 10, 36, 24, 50, 4, 64, 24, 84, 10, 78, 40)), Color.White);
        s.Fill(p => Join(Circle(p, 39, 60, 8), Circle(p, 61, 60, 8), Polygon(p, 1, 50, 69, 54, 76, 46, 76)), s_blood);
    });

    /// <summary>Planet with a ring, for the worlds.</summary>
    public static readonly Icon Planet = new("Planet", s =>
    {
        s.Fill(p => Circle(p, 50, 50, 36), Color.Rgb(0x0B2C54));
        s.Fill(p => Circle(p, 50, 50, 30), Color.Rgb(0x8FD6FF), Color.Rgb(0x2F78E0));
        s.Fill(p => Common(Circle(p, 50, 50, 30), Join(Circle(p, 36, 40, 13), Circle(p, 62, 60, 12), Circle(p, 66, 32, 7))), Color.Rgb(0xBDF3C8), Color.Rgb(0x46B47A));
        s.Fill(PlanetRing, Color.Rgb(0xFFE9B8), Color.Rgb(0xFFC253));
    });

    /// <summary>Rays behind another icon: twelve wedges that fade outwards.</summary>
    public static readonly Icon Rays = new("Rays", s => s.Fill(
        p =>
        {
            Vector2 direction = p - new Vector2(50);
            float far = direction.Length() / 50, wave = 0.5f + (0.5f * MathF.Cos(MathF.Atan2(direction.Y, direction.X) * 12));
            float light = MathF.Pow(Math.Clamp(1 - far, 0, 1), 1.4f) * (0.25f + (0.75f * wave * wave));
            return 0.5f - (light * Math.Clamp((far * 9) - 0.3f, 0, 1));         // values from 0 to 1 form a soft edge
        },
        Color.White, soft: 1));

    private static float Sword(Vector2 point) => Join(
        Polygon(point, 1, 50, -8, 57, 4, 57, 70, 43, 70, 43, 4), Box(point, 50, 74, 18, 4.5f, 3), Box(point, 50, 86, 4.5f, 12), Circle(point, 50, 99, 7));

    /// <summary>Ring around a planet, whose far half is hidden by it.</summary>
    private static float PlanetRing(Vector2 point)
    {
        Vector2 turned = Turn(point, -22);
        turned.Y = 50 + ((turned.Y - 50) * 3.4f);
        float ring = Ring(turned, 50, 50, 45, 6);
        return turned.Y > 50 ? ring : Cut(ring, Circle(point, 50, 50, 31));
    }

    private static float Tooth(Vector2 point, float degrees) => Box(Turn(point, degrees), 50, 50, 9, 43, 3);

    private static float Beams(Vector2 point, float degrees)
    {
        Vector2 turned = Turn(point, degrees);
        return Join(Line(turned, 50, 10, 50, 20, 4.5f), Line(turned, 50, 80, 50, 90, 4.5f));
    }
}
