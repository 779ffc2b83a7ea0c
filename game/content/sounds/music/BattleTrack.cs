using Engine.Audio.Synthesis;

/// <summary>
/// Music of the battle. Determined, never frightening. Bass in eighths, low toms and short strings, with the theme in the
/// horns. Sections: start, theme, quiet variation, build-up, pause, finale; then most of them again in another order, with a
/// second theme that the strings lead. Low brass grows for two bars before each section.
/// </summary>
public static class BattleTrack
{
    /// <summary>Number of its first chord.</summary>
    private const int SecondHalf = 48;

    private const int Start = 0, Theme = 1, Variation = 2, BuildUp = 3, Pause = 4, Finale = 5;

    /// <summary>Kind of each section, which determines its rhythm and accompaniment.</summary>
    private static readonly int[] s_kinds = [Start, Theme, Variation, BuildUp, Pause, Finale, Variation, Theme, Pause, BuildUp, Theme, Finale];

    private static readonly double[] s_phrase = [0.80, 0.90, 0.99, 1.07, 0.84, 0.94, 1.04, 1.14];

    private static readonly MusicPart
        s_bass = new("bass", Instruments.DriveBass, -9.5, 0, 0.03, 0, 4, Takes: 4),
        s_drum = new("drum", Instruments.Drum, -15, 0, 0.2, -3, 5, Takes: 4),
        s_lowTom = new("low tom", Instruments.Tom, -15.5, -0.35, 0.24, 0, 7, Takes: 4),
        s_highTom = new("high tom", Instruments.Tom, -16.5, 0.35, 0.26, 2, 7, Takes: 4),
        s_shaker = new("shaker", Instruments.Shaker, -36, 0.4, 0.2, 5, 5, Takes: 4),
        s_lowShort = new("low short strings", Instruments.ShortStrings, -15, 0.25, 0.38, 0, 8, Takes: 4),
        s_short = new("short strings", Instruments.ShortStrings, -14, -0.3, 0.42, 0, 8, Takes: 4),
        s_muted = new("muted strings", Instruments.Muted, -8.5, 0.4, 0.28, 0, 6, Takes: 4),
        s_strings = new("strings", Instruments.Strings, -15, -0.15, 0.55, -20, 12),
        s_cello = new("cello", Instruments.Cello, -21.5, 0.2, 0.5, -10, 12),
        s_horns = new("horns", Instruments.Horns, -15, 0.12, 0.55, -12, 10),
        s_swell = new("low brass", Instruments.Swell, -21, 0, 0.5, 0, 6),
        s_choir = new("choir", Instruments.Choir, -26, 0, 0.5, 0, 20),
        s_cymbal = new("cymbal", Instruments.Cymbal, -27, -0.2, 0.3);

    public static Track Compose()
    {
        var track = new Track("battle", MusicPlan.Seconds) { Gain = 0.54, RoomSeconds = 1.9 };
        int[][] laid = VoiceLeading.Lay(MusicPlan.Chords, 4, Pitch.Key("F3"), Pitch.Key("C5"));
        AddBass(track);
        AddFigures(track, laid);
        AddChords(track, laid);
        AddDrums(track);
        AddSeams(track, laid);

        // 1: only the start of the theme, played by the cellos
        track.Sing(s_cello, 0, 0.6, "-:16 | A3:3 F3:1 | D4:4 | -:8 | A3:3 C4:1 | F3:4 | G3:4 | -:4 | A3:3 F3:1 | D4:2 C4:2 | E4:4 | -:4", 0.98);

        // 2: the theme. When it repeats, a second horn joins and strings answer the long notes
        const string First = "F4:3 D4:1 | Bb4:2 A4:2 | C5:3 A4:1 | F4:4 | D4:3 Bb3:1 | G4:2 F4:2 | A4:4 | -:4";
        const string Again = "F4:3 D4:1 | Bb4:2 C5:2 | E5:3 D5:1 | C5:2 G4:2 | A4:3 F4:1 | D5:4 | D5:4 | -:4";
        track.Sing(s_horns, 16, 0.70, First, 0.97);
        track.Sing(s_horns, 24, 0.74, Again, 0.97);
        track.Accompany(s_horns, 24, 0.5, Again, MusicPlan.Chords);
        track.Sing(s_strings, 19, 0.45, "-:2 A4:1 C5:1 | Bb4:4 | D5:4 | -:2 F4:1 A4:1 | D5:3 A4:1 | Bb4:4 | D5:4 | C5:4 | E5:4 | D5:4 | F5:4 | -:2 F5:1 E5:1 | D5:4");

        // 3: the theme upside down, in the strings, over light drums
        track.Sing(s_strings, 32, 0.62,
            """
            A4:3 C5:1 | E5:2 F5:2 | G4:3 C5:1 | E5:4 | Bb4:3 D5:1 | F5:2 G5:2 | F5:3 D5:1 | Bb4:4 |
            A4:3 C5:1 | F5:3 E5:1 | D5:2 C5:2 | G4:4 | F4:2 A4:2 | D5:3 C5:1 | E5:4 | D5:2 C5:2
            """);
        track.Sing(s_cello, 40, 0.5, "F3:6 A3:2 | G3:6 C4:2 | A3:4 D4:4 | C4:4 E3:4", 1);

        // 4: the start of the theme, one step higher each time, then in long notes
        track.Sing(s_horns, 48, 0.66,
            """
            E4:1.5 C4:0.5 A4:2 | G4:4 | D4:1.5 B3:0.5 G4:2 | -:4 | G4:1.5 E4:0.5 C5:2 | B4:2 G4:2 | A4:1.5 F4:0.5 D5:2 | -:4 |
            C5:3 A4:1 | F4:2 A4:2 | D5:3 B4:1 | G4:2 B4:2 | E5:3 C5:1 | A4:4 | G4:4 | -:4
            """, 0.96);
        track.Sing(s_strings, 56, 0.6, "A4:4 | C5:4 | B4:4 | D5:4 | C5:4 | E5:4 | E5:4 | G5:4");

        // 5: cellos with long pauses
        track.Sing(s_cello, 64, 0.66,
            """
            D3:3 F3:1 | A3:4 | G3:3 F3:1 | D3:4 | F3:3 D3:1 | Bb3:2 A3:2 | G3:6 -:2 |
            A3:3 F3:1 | D4:2 C4:2 | Bb3:3 A3:1 | G3:4 | A3:2 D4:6 | C#4:4 E4:4
            """, 1.0);

        // 6: horns with the theme, answered by strings
        const string All = """
            A4:3 F4:1 | D5:2 C5:2 | A4:3 C5:1 | F4:4 | E4:3 G4:1 | C5:2 D5:2 | B4:3 G4:1 | D5:4 |
            A4:3 F4:1 | D5:2 E5:2 | F5:3 E5:1 | C5:4 | D5:3 Bb4:1 | F4:4 | G4:4 | -:4
            """;
        track.Sing(s_horns, 80, 0.63, All, 0.97);
        track.Accompany(s_horns, 80, 0.42, All, MusicPlan.Chords);
        track.Sing(s_cello, 80, 0.42, All, 0.98, -12);
        track.Sing(s_strings, 80, 0.48,
            """
            -:4 | F5:4 | C5:4 | -:2 A4:1 C5:1 | G5:4 | E5:4 | D5:4 | -:2 B4:1 D5:1 |
            F5:4 | D5:4 | C5:4 | -:2 A4:1 C5:1 | F5:4 | D5:4 | E5:4 | C5:2 -:2
            """);
        AddSecondHalf(track);
        return track;
    }

    /// <summary>The second theme rises by a fourth and returns in steps.</summary>
    private static void AddSecondHalf(Track track)
    {
        // 7: strings, over light drums
        track.Sing(s_strings, 96, 0.6,
            """
            A4:3 D5:1 | F5:2 E5:2 | B4:3 E5:1 | G5:4 | A4:3 C5:1 | F5:4 | D5:3 B4:1 | D5:4 |
            C5:3 E5:1 | A5:2 G5:2 | B4:3 G4:1 | E5:4 | C5:3 A4:1 | F5:2 E5:1 C5:1 | D5:4 | -:4
            """);
        track.Sing(s_cello, 104, 0.5, "A3:6 C4:2 | B3:6 G3:2 | A3:4 C4:4 | B3:4 D4:4", 1);

        // 8: the second theme. Strings lead, horns hold the long notes below
        const string Second = """
            C5:1 F5:2 E5:1 | C5:4 | A4:1 C5:2 E5:1 | C5:4 | D5:3 F5:1 | A5:2 F5:2 | D5:3 C5:1 | Bb4:4 |
            A4:1 C5:2 F5:1 | C5:4 | D5:3 Bb4:1 | G4:4 | F4:2 G4:2 | C5:4 | E5:3 D5:1 | C5:4
            """;
        track.Sing(s_strings, 112, 0.66, Second);
        track.Accompany(s_horns, 112, 0.55, Second, MusicPlan.Chords);

        // 9: horns, far away and with long pauses
        track.Sing(s_horns, 128, 0.45,
            """
            D4:3 Bb3:1 | G3:4 | -:2 D4:1 F4:1 | D4:4 | A3:3 D4:1 | F4:4 | E4:2 C4:2 | A3:4 |
            Bb3:3 D4:1 | G4:4 | -:2 C4:2 | A3:4 | G3:3 B3:1 | E4:4 | C4:3 E4:1 | A3:4
            """, 0.97);

        // 10: cellos climb with the chords, then horns and strings
        track.Sing(s_cello, 144, 0.62,
            "D3:1.5 F3:0.5 A3:2 | -:4 | F3:1.5 A3:0.5 C4:2 | -:4 | G3:1.5 B3:0.5 D4:2 | -:4 | Bb3:1.5 D4:0.5 F4:2 | -:4", 0.98);
        track.Sing(s_horns, 152, 0.66,
            "G4:1.5 E4:0.5 C5:2 | G4:4 | A4:1.5 F4:0.5 D5:2 | A4:4 | B4:1.5 G4:0.5 E5:2 | B4:4 | C5:2 E5:2 | A4:4", 0.96);
        track.Sing(s_strings, 152, 0.58, "C5:4 | E5:4 | D5:4 | F5:4 | E5:4 | G5:4 | E5:4 | C5:4");

        // 11: the second theme in A minor, answered by the horns
        track.Sing(s_strings, 160, 0.62,
            """
            E5:1 A5:2 G5:1 | E5:4 | C5:1 F5:2 A5:1 | F5:4 | E5:3 G5:1 | C5:4 | D5:3 B4:1 | G4:4 |
            E5:1 A5:2 G5:1 | E5:4 | F5:3 D5:1 | A4:4 | C5:2 F5:2 | A5:4 | G5:3 D5:1 | B4:4
            """);
        track.Sing(s_horns, 160, 0.5,
            "-:4 | C4:2 E4:2 | -:4 | A3:2 C4:2 | -:4 | E4:2 G4:2 | -:4 | B3:2 D4:2 | -:4 | A4:2 E4:2 | -:4 | D4:2 F4:2 | -:4 | C4:2 F4:2 | -:4 | D4:2 G4:2", 0.97);

        // 12: the first theme on the way down
        const string Down = """
            A4:3 F4:1 | D5:4 | G4:3 E4:1 | C5:4 | F4:3 D4:1 | Bb4:2 D5:2 | C5:3 A4:1 | F4:4 |
            G4:3 Bb4:1 | D5:4 | A4:3 F4:1 | D5:4 | E4:3 G4:1 | C5:2 E5:2 | C5:4 | -:4
            """;
        track.Sing(s_horns, 176, 0.63, Down, 0.97);
        track.Accompany(s_horns, 176, 0.42, Down, MusicPlan.Chords);
        track.Sing(s_cello, 176, 0.42, Down, 0.98, -12);
        track.Sing(s_strings, 176, 0.48,
            """
            -:4 | F5:4 | -:4 | E5:4 | D5:4 | F5:4 | -:2 C5:2 | F5:4 |
            D5:4 | G5:4 | F5:4 | D5:2 A5:2 | G5:4 | E5:4 | E5:4 | C5:2 -:2
            """);
    }

    /// <summary>
    /// One letter is an eighth: r root, o octave, f fifth, a leads to the next root. Capitals are accents. Only in the build-up
    /// are two consecutive chords played in the same way.
    /// </summary>
    private static void AddBass(Track track)
    {
        string[][] figures =
        [
            ["R..rr..r R..rr.o.", "R..rr..r R.rrr.fa", "R..rr..r R..r..o.", "R..rr.r. R.rRr.fa"],
            ["RrrRrrRr RrrRrroa", "RrrRrrRr RrrRr.fa", "RrrRrrRo RrrRrr.r", "RrrRr.Rr R.rRrofa"],
            ["R..r..o. R..r..f.", "R..r..o. R.r.r.fa", "R..r..f. R..r..o.", "R..r.ro. R.r.o.fa"],
            ["R...o... R...o.f.", "R...o... R.r.o.fa", "R.r.o.r. R.r.o.rr", "RrrrRror RrfrRrfa"],
            ["R....... R.....r.", "R....... R...r.f.", "R....... R.......", "R.....r. R...r.fa"],
            ["RrroRrrr RroRrroa", "RrrRrrRo RrrRrrfa", "RrroRrrr RrrrRofr", "RrrRroRr RrrRofra"],
        ];
        int lowest = Pitch.Key("A1") - 1;
        for (int c = 0; c < MusicPlan.Chords.Length; c++)
        {
            int section = s_kinds[c / 8];
            int root = Pitch.AtOrAbove(MusicPlan.Chords[c].Bass, lowest), next = Pitch.AtOrAbove(MusicPlan.Chords[(c + 1) % MusicPlan.Chords.Length].Bass, lowest);
            string figure = figures[section][section == BuildUp ? c % 8 / 2 : (c + (c / SecondHalf)) % 4].Replace(" ", "");
            for (int i = 0; i < 16; i++)
            {
                if (figure[i] == '.')
                    continue;
                int key = char.ToLower(figure[i]) switch { 'o' => root + 12, 'f' => Fifth(c, root), 'a' => LeadingNote(root, next), _ => root };
                int length = 1;
                while (i + length < 16 && figure[i + length] == '.' && length < 7)
                    length++;
                track.Add(s_bass, c * 8 + i * 0.5, 0.5 * (section == Pause ? length : Math.Min(length, 2)), key, Drive(c) * (char.IsUpper(figure[i]) ? 1 : 0.72));
            }
        }
    }

    /// <summary>Short strings. Digits are voices of the chord, from low to high, and one character is a sixteenth.</summary>
    private static void AddFigures(Track track, int[][] laid)
    {
        string[][] figures =
        [
            ["0...2...1...2...", "0...2...1...3.2.", "0...2...1...2...", "0...3...2...1.2."],
            ["0.2.1.2.0.2.3.2.", "0.2.1.2.3.2.1.2.", "0.2.1.2.0.2.1.2.", "0.2.3.2.1.2.0122"],
            ["3.....2...1.....", "3.....2...1...2.", "2.....3...1.....", "3...2...1.2...1."],
            ["0..1..2.0..1..3.", "0..1..2.3..2..1.", "1..2..3.1..2..3.", "0..1..2.0.1.2.3."],
            ["................", "................", "................", "................"],
            ["0.2.1.220.2.3.2.", "0.2.1.2.3.322.1.", "0.2.1.220.2.1.3.", "0.2.3.2.2.121.0."],
        ];
        for (int bar = 4; bar < MusicPlan.Bars; bar++)
        {
            int c = bar / 2, section = s_kinds[bar / 16], root = Pitch.AtOrAbove(MusicPlan.Chords[c].Bass, Pitch.Key("A1") - 1);
            string figure = figures[section][(bar + (c / SecondHalf * 2)) % 4];
            bool isSecond = c >= SecondHalf, isMuted = section == Variation || (isSecond ? section is BuildUp or Finale : section == BuildUp && bar % 16 < 8);
            bool isDoubled = !isSecond && (section is Theme or Finale || section == BuildUp && bar % 16 >= 12);
            for (int i = 0; i < (bar % 8 == 7 ? 8 : 16); i++)                       // at the end of a phrase, they leave room for the toms
            {
                if (figure[i] == '.')
                    continue;
                double force = Drive(c) * (i % 8 == 0 ? 1 : i % 4 == 0 ? 0.86 : i % 2 == 0 ? 0.74 : 0.6);
                track.Add(isMuted ? s_muted : s_short, bar * 4 + i * 0.25, 0.25, laid[c][figure[i] - '0'], force);
                if (i % 4 == 0 && isDoubled)
                    track.Add(s_lowShort, bar * 4 + i * 0.25, 0.25, root + 12, force * 0.9);
            }
        }
    }

    /// <summary>Held chords behind the figures, so that the music is not only rhythm, which belongs to the guns.</summary>
    private static void AddChords(Track track, int[][] laid)
    {
        for (int c = 0; c < MusicPlan.Chords.Length; c++)
        {
            int section = s_kinds[c / 8], inside = c % 8;
            (int strings, double force) = section switch
            {
                Start => inside >= 6 ? (4, 0.3) : (2, 0.2),
                Theme when inside >= 4 => (4, 0.3),
                BuildUp when c < SecondHalf => (Math.Min(4, 1 + inside / 2), 0.16 + 0.03 * inside),       // one more voice every four bars
                Finale => (4, 0.3),
                _ => (0, 0),
            };
            for (int v = 0; v < strings && c >= 2; v++)
                track.Add(s_strings, c * 8, 8, laid[c][v], force * s_phrase[inside]);
            bool hasChoir = section == Pause || (c < SecondHalf ? section == Finale || section == Theme && inside < 4 : section == BuildUp);
            for (int v = 0; v < 3 && hasChoir; v++)
                track.Add(s_choir, c * 8, 8, laid[c][v], section == Pause ? 0.55 : 0.4);
        }
        for (int c = 0; c < 2; c++)                                                 // only a faint pulse at first
        {
            for (int i = 0; i < 16; i++)
            {
                if (i % 4 != 3)
                    track.Add(s_lowShort, c * 8 + i * 0.5, 0.25, laid[c][i % 4 == 0 ? 0 : 1], 0.22 + (c == 0 ? 0.01 : 0.016) * i);
            }
            for (int v = 0; v < 2; v++)
                track.Add(s_strings, c * 8, 8, laid[c][v] - (v == 0 ? 0 : 12), 0.28 + 0.08 * c);
        }
    }

    /// <summary>Loudness of the bass and the short strings. Rises and falls once every eight bars; in the build-up it only rises.</summary>
    private static double Drive(int chord)
    {
        double[] sections = [0.70, 0.70, 0.66, 0.71, 0.68, 0.65];
        int kind = s_kinds[chord / 8], inside = chord % 8;
        return sections[kind] * (kind == BuildUp ? 0.66 + 0.07 * inside : s_phrase[inside]);
    }

    /// <summary>Returns the step of the scale before the next root.</summary>
    private static int LeadingNote(int root, int next)
    {
        if (next == root)
            return root + 12;
        int key = next + (next > root ? -2 : 2);
        return key % 12 is 1 or 3 or 6 or 8 ? key + (next > root ? 1 : -1) : key;
    }

    private static int Fifth(int chord, int root)
    {
        int[] tones = MusicPlan.Chords[chord].Tones;
        return Enumerable.Range(root + 5, 5).First(k => tones.Contains(k % 12));
    }

    /// <summary>One character is a sixteenth: x strong, o medium, - very soft. The second bar answers the first.</summary>
    private static void AddDrums(Track track)
    {
        string[] sections =
        [
            """
            drum    x............... x.........o.....
            low     ......o...o..... ......o...o.o.-.
            """,
            """
            drum    x.....o...x..... x.....o...x...o.
            low     ....o..-....o... ....o..-....o.o.
            high    ..............-. .........-..o...
            shaker  o.-.o.-.o.-.o.-. o.-.o.-.o.-.o.--
            """,
            """
            low     o.......-.....o. o.......-.......
            high    ....-.......-... ....-......--...
            shaker  o.-.x.-.o.-.x.-- o.-.x.-.o.-.x.-.
            """,
            """
            drum    x.......x....... x.......x..o..o.
            low     ..o.o-..o.-.o... ..o.o-..o.-.o.oo
            high    ......o.......o. ......o...-.o...
            shaker  o...o.-.o...o.-. o...o.-.o.-.o.--
            """,
            """
            drum    x..o............ x..o............
            low     ............-... ..........-.-.o.
            """,
            """
            drum    x.....x...x..... x.....x...x..x..
            low     ....x..-....x.-. ....x..-..o.x.oo
            high    ..-.....-.o...o. ..-.....o.o-..o.
            shaker  o.-.x.-.o.-.x.-. o.-.x.-.o.-.x.--
            """,
        ];
        string[] fills = ["h.hm.ml.", "hhm.mml.", "..h.m.l.", "h.m.hml.", "hmhmllll", "hhmmllmm"];        // each fill goes down the toms in a different way
        for (int bar = 0; bar < MusicPlan.Bars; bar++)
        {
            int section = s_kinds[bar / 16], inside = bar % 16;
            bool fill = inside == 15 || inside == 7 && section != Pause;
            double grow = section == BuildUp ? 0.70 + 0.03 * inside : 0.80 + 0.02 * (inside % 8) + 0.005 * inside;
            foreach (string[] line in sections[section].Split('\n').Select(l => l.Split(' ', StringSplitOptions.RemoveEmptyEntries)))
            {
                MusicPart part = line[0] switch { "drum" => s_drum, "low" => s_lowTom, "high" => s_highTom, _ => s_shaker };
                if (part == s_shaker && (section == BuildUp && inside < 8 || bar / 2 >= SecondHalf && section is BuildUp or Finale))
                    continue;
                string row = line[1 + bar % 2];
                for (int i = 0; i < (fill && part != s_shaker ? 8 : 16); i++)
                {
                    double force = row[i] switch { 'x' => 0.85, 'o' => 0.6, '-' => 0.32, _ => 0 };
                    if (force > 0)
                        track.Add(part, bar * 4 + i * 0.25, 0.25, Pitch.Key(part == s_drum ? "D2" : part == s_lowTom ? "A2" : "D3"), force * grow);
                }
            }
            for (int i = 0; fill && i < 8; i++)
            {
                if (fills[section][i] == '.')
                    continue;
                string key = fills[section][i] switch { 'h' => "D3", 'm' => "A2", _ => "F2" };
                track.Add(key == "D3" ? s_highTom : s_lowTom, bar * 4 + 2 + i * 0.25, 0.25, Pitch.Key(key), 0.5 + 0.045 * i);
            }
        }
    }

    /// <summary>Two bars of growing brass and cymbal before each new section, and one deep drum on its first beat.</summary>
    private static void AddSeams(Track track, int[][] laid)
    {
        for (int section = 0; section < s_kinds.Length; section++)
        {
            int c = section * 8 + 7;
            double force = s_kinds[section] is Theme or BuildUp or Pause ? 0.8 : 0.6;
            foreach (int key in new[] { Pitch.AtOrAbove(MusicPlan.Chords[c].Bass, Pitch.Key("F2")), laid[c][0], laid[c][1], laid[c][2] })
                track.Add(s_swell, c * 8, 7.8, key, force);
            track.Add(s_cymbal, c * 8 + 2, 6, 60, force);
            track.Add(s_drum, section * 64, 1, Pitch.Key("A1"), 0.9);
        }
    }
}
