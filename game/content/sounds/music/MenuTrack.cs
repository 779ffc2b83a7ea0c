using Engine.Audio.Synthesis;

/// <summary>
/// Music of the menu. Calm, in half time (it feels like 60 beats per minute), with few notes and long pauses. The melody changes
/// its instrument with each section: guitar, piano, flute, harp, cello, piano and flute; then guitar, flute, piano, harp and
/// flute, guitar, cello and piano.
/// </summary>
public static class MenuTrack
{
    private static readonly MusicPart
        s_pad = new("pad", Instruments.Pad, -23, 0, 0.5, 0, 25),
        s_strings = new("strings", Instruments.Strings, -22, -0.1, 0.6, 0, 20),
        s_choir = new("choir", Instruments.Choir, -26, 0.1, 0.8, 0, 25),
        s_bass = new("bass", Instruments.Bass, -16.5, 0, 0.05, 6, 8),
        s_pluck = new("pluck", Instruments.Pluck, -11, -0.28, 0.45, 0, 14),
        s_harp = new("harp", Instruments.Pluck, -16.5, 0.3, 0.55, 0, 16),
        s_piano = new("piano", Instruments.Piano, -12.5, 0.12, 0.48, 0, 14),
        s_flute = new("flute", Instruments.Flute, -21, 0.2, 0.65, 12, 14),
        s_cello = new("cello", Instruments.Cello, -21.5, -0.2, 0.55, 0, 16),
        s_glass = new("glass", Instruments.Glass, -14, 0.45, 0.7, 0, 20),
        s_brush = new("brush", Instruments.Brush, -21.5, 0.15, 0.35, 18, 10),
        s_wind = new("wind", Instruments.Wind, -30, 0, 0.2);

    /// <summary>Background of each section, as one of the first six. Number 3 has a harp.</summary>
    private static readonly int[] s_backgrounds = [0, 1, 2, 3, 4, 5, 2, 1, 0, 3, 2, 5];

    public static Track Compose()
    {
        var track = new Track("menu", MusicPlan.Seconds) { Gain = 0.85, RoomSeconds = 3.2 };
        int[][] laid = VoiceLeading.Lay(MusicPlan.Calm, 4, Pitch.Key("A3"), Pitch.Key("E5"));
        AddChords(track, laid);
        AddGround(track);

        // 1: single notes with long pauses, which only hint at the theme
        track.Sing(s_pluck, 0, 0.55,
            """
            A4:3 F4:5 | -:2 D4:6 | -:1 F4:2 A4:5 | -:2 B4:3 G4:3 |
            C5:3 A4:5 | -:2 G4:6 | -:1 A4:1 D5:6 | -:2 C5:2 G4:4
            """, 1.5);

        // 2: the theme on the piano
        track.Sing(s_piano, 16, 0.55,
            """
            F4:3 D4:1 | Bb4:2 A4:2 | C5:3 A4:1 | F4:4 | D4:3 Bb3:1 | G4:2 F4:2 | A4:4 | -:4 |
            F4:3 D4:1 | Bb4:2 C5:2 | E5:3 D5:1 | C5:2 G4:2 | A4:3 F4:1 | D5:4 | -:8
            """, 1.3);
        AddLeftHand(track, s_piano, 16, 0.32, "Bb2 F4 | A2 C4 | G2 D4 | F2 C4 | Bb2 D4 | C3 G3 | D3 A3 | D3 F3");

        // 3: the theme upside down on the flute, with pauses between the phrases
        track.Sing(s_flute, 32, 0.6,
            """
            -:4 | A4:3 C5:1 | E4:2 G4:2 | G4:4 | -:2 Bb4:1 D5:1 | F4:2 G4:2 | D5:3 C5:1 | Bb4:2 -:2 |
            -:2 A4:1 C5:1 | F5:3 E5:1 | D5:2 C5:2 | G4:4 | -:2 F4:1 A4:1 | D5:3 C5:1 | E5:4 | D5:2 -:2
            """, 0.98);
        track.Sing(s_pluck, 32, 0.42, "C4:8 | -:8 | D4:3 A4:5 | -:8 | A3:3 G4:5 | -:8 | D4:3 A4:5 | -:8", 1.5);

        // 4: a harp that rises with the chords, and single high notes of the piano
        AddHarp(track, laid);
        track.Sing(s_piano, 48, 0.45, "-:6 E5:2 | -:8 | G4:6 E5:2 | D5:8 | -:6 A4:2 | -:2 B4:6 | C5:4 E5:4 | -:2 D5:6", 1);

        // 5: the theme on the cello, nearly without accompaniment
        track.Sing(s_cello, 64, 0.62,
            """
            D3:3 F3:1 | A3:4 | G3:3 F3:1 | D3:4 | F3:3 D3:1 | Bb3:2 A3:2 | G3:6 -:2 |
            A3:3 F3:1 | D4:2 C4:2 | Bb3:3 A3:1 | G3:4 | A3:2 D4:6 | C#4:6 -:2
            """, 1.0);
        track.Sing(s_glass, 64, 0.5, "-:5 A5:3 | -:8 | -:6 D5:2 | -:8 | -:3 C5:5 | -:8 | -:5 E5:3 | -:8", 1);

        // 6: piano and flute in turn, and at the end the single notes of the first section
        track.Sing(s_piano, 80, 0.6,
            """
            A4:3 F4:1 | D5:2 C5:2 | A4:3 -:1 | -:4 | E4:3 G4:1 | C5:2 D5:2 | B4:4 | -:4 |
            A4:3 F4:1 | D5:2 E5:2 | C5:4 | -:4 | D5:3 Bb4:1 | F4:4 | -:8
            """, 1.1);
        track.Sing(s_flute, 80, 0.5,
            """
            -:8 | -:2 C5:1 A4:1 | F5:3 E5:1 | -:8 | -:2 B4:1 D5:1 | G4:4 | -:8 | -:2 F5:1 E5:1 | C5:4 | -:8 | -:8
            """, 0.98);
        AddLeftHand(track, s_piano, 80, 0.34, "D3 A3 | F3 C4 | C3 G3 | G2 D4 | D3 A3 | F2 C4 | Bb2 F3 | C3 G3");
        track.Sing(s_pluck, 92, 0.45, "-:6 A4:2 | -:2 G4:3 E4:3", 1.5);
        AddSecondHalf(track);
        return track;
    }

    private static void AddSecondHalf(Track track)
    {
        // 7: guitar, with more notes than at the beginning
        track.Sing(s_pluck, 96, 0.55,
            """
            -:1 A4:2 D5:5 | -:2 B4:2 G4:4 | -:1 C5:2 A4:5 | -:2 D5:3 B4:3 |
            E5:3 C5:3 -:2 | -:2 B4:2 G4:4 | -:1 A4:1 C5:2 A4:4 | -:2 D5:2 B4:4
            """, 1.5);

        // 8: the second theme on the flute, over the left hand of the piano
        track.Sing(s_flute, 112, 0.6,
            """
            C5:1 F5:2 E5:1 | C5:4 | -:2 C5:1 E5:1 | C5:4 | D5:3 F5:1 | A5:2 F5:2 | D5:4 | -:4 |
            A4:1 C5:2 F5:1 | C5:4 | D5:3 Bb4:1 | G4:4 | -:2 G4:2 | C5:4 | E5:3 D5:1 | C5:4
            """, 0.98);
        AddLeftHand(track, s_piano, 112, 0.34, "F2 C4 | A2 E4 | D3 A3 | Bb2 F3 | A2 F3 | G2 D4 | C3 G3 | C3 E3");

        // 9: single notes of the piano, and glass far above
        track.Sing(s_piano, 128, 0.5,
            """
            D4:3 G4:5 | -:2 F4:2 D4:4 | A3:3 D4:5 | -:2 E4:2 C4:4 |
            Bb3:3 D4:5 | -:2 C4:2 A3:4 | G3:3 B3:5 | -:2 C4:2 E4:4
            """, 1.2);
        track.Sing(s_glass, 128, 0.5, "-:5 D5:3 | -:8 | -:6 A5:2 | -:8 | -:3 G5:5 | -:8 | -:5 E5:3 | -:8", 1);

        // 10: the harp again, with long notes of the flute
        track.Sing(s_flute, 144, 0.5, "-:2 A4:6 | -:2 C5:6 | -:2 D5:6 | -:2 F5:6 | -:2 E5:6 | -:2 F5:6 | -:2 G5:6 | -:2 E5:4 -:2", 0.98);

        // 11: the second theme on the guitar
        track.Sing(s_pluck, 160, 0.55,
            """
            E4:1 A4:2 G4:1 | E4:4 | C4:1 F4:2 A4:1 | F4:4 | E4:3 G4:1 | C5:4 | D5:3 B4:1 | G4:4 |
            E4:1 A4:2 G4:1 | E4:4 | F4:3 D4:1 | A4:4 | C5:2 A4:2 | F4:4 | G4:3 D4:1 | B3:4
            """, 1.5);

        // 12: cello and piano in turn
        track.Sing(s_cello, 176, 0.6, "A3:3 F3:1 | D4:4 | -:8 | F3:3 D3:1 | Bb3:2 D4:2 | -:8 | G3:3 Bb3:1 | D4:4 | -:8 | E3:3 G3:1 | C4:4 | -:8", 1);
        track.Sing(s_piano, 176, 0.52, "-:8 | G4:3 E4:1 | C5:4 | -:8 | C5:3 A4:1 | F4:4 | -:8 | A4:3 F4:1 | D5:4 | -:8 | C5:2 A4:2 | E4:4", 1.2);
    }

    /// <summary>Continuous background of pad, strings, choir and wind, in changing combinations.</summary>
    private static void AddChords(Track track, int[][] laid)
    {
        for (int c = 0; c < laid.Length; c++)
        {
            int section = s_backgrounds[c / 8];
            double beat = c * MusicPlan.ChordBeats, swell = 0.5 + 0.12 * Math.Sin(Math.PI * (c % 8) / 7);
            for (int v = 0; v < 4; v++)
            {
                int key = laid[c][v];
                // pad: always present, but quiet with piano and strings, and an octave lower with the cello
                double pad = section switch { 1 => 0.55, 3 => 0.45, 4 => 0.6, _ => 0.95 };
                if (section != 4 || v != 2)
                    track.Add(s_pad, beat, 8, key - (section == 4 ? 12 : 0), swell * pad);
                if (section == 3 || section == 5 && c % 8 >= 2)
                    track.Add(s_strings, beat, 8, key, swell * (section == 5 ? 0.7 : 0.9));
                if (section is 0 or 4 && v < 3 || section == 1 && c % 8 >= 4 && v > 0)
                    track.Add(s_choir, beat, 8, key, swell * 0.8);
            }
            track.Add(s_wind, beat, 8, section is 0 or 3 ? 76 : 69, section is 0 or 4 ? 0.9 : 0.5);            // never completely silent
        }
    }

    /// <summary>Bass and brush. The bass sometimes leads into the next chord, and the brush pauses now and then.</summary>
    private static void AddGround(Track track)
    {
        for (int c = 0; c < MusicPlan.Calm.Length; c++)
        {
            int section = s_backgrounds[c / 8], root = RootOf(c), next = RootOf((c + 1) % MusicPlan.Calm.Length);
            double beat = c * MusicPlan.ChordBeats;
            bool leans = section is 1 or 2 or 5 && c % 2 == 1 && Math.Abs(next - root) > 2;
            track.Add(s_bass, beat, leans ? 5.5 : 7.2, root, c < 2 ? 0.42 : 0.62);
            if (leans)
            {
                int between = (root + next) / 2;
                track.Add(s_bass, beat + 6, 1.8, MusicPlan.Calm[c].Tones.Contains(between % 12) ? between : root, 0.45);
            }
            // One character is a beat.
            string brush = section switch
            {
                1 when c % 8 >= 4 => "......x.",
                2 => new[] { "..x...o.", "......x.", "..o...x-", "" }[c % 4],
                5 => new[] { "..x...x.", "..o.....", "..x...x-", "......o." }[c % 4],
                _ => "",
            };
            for (int i = 0; i < brush.Length; i++)
            {
                if (brush[i] != '.')
                    track.Add(s_brush, beat + i, 1, 60, brush[i] switch { 'x' => 0.6, 'o' => 0.42, _ => 0.28 });
            }
        }
    }

    private static int RootOf(int chord) => Pitch.AtOrAbove(MusicPlan.Calm[chord].Bass, Pitch.Key("A1"));

    /// <summary>Plays the notes of the chord one after another, in changing order.</summary>
    private static void AddHarp(Track track, int[][] laid)
    {
        string[] ways = ["0 1 2 3 - 2 - -", "0 2 1 3 - - 2 -", "0 1 3 2 - 1 - -", "0 - 1 2 3 - - -"];
        for (int c = 0; c < laid.Length; c++)
        {
            if (s_backgrounds[c / 8] != 3)
                continue;
            string[] way = ways[(c * 3 + c / 4) % 4].Split(' ');
            for (int i = 0; i < 8; i++)
            {
                if (way[i] != "-")
                    track.Add(s_harp, c * 8 + i, 3, laid[c][way[i][0] - '0'] - (i == 0 ? 12 : 0), 0.5 + 0.03 * i - (i == 0 ? 0.12 : 0));
            }
        }
    }

    /// <summary>Left hand of the piano: two notes per chord, the second at varying times.</summary>
    private static void AddLeftHand(Track track, MusicPart part, int bar, double force, string pairs)
    {
        int c = 0;
        foreach (string pair in pairs.Split('|'))
        {
            string[] keys = pair.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            track.Add(part, bar * 4 + c * 8, 6, Pitch.Key(keys[0]), force);
            track.Add(part, bar * 4 + c * 8 + (c % 3 == 1 ? 3 : 2), 5, Pitch.Key(keys[1]), force * 0.85);
            c++;
        }
    }
}
