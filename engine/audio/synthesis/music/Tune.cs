using System.Globalization;

namespace Engine.Audio.Synthesis;

/// <summary>Parses melodies: "F4:3 D4:1 | Bb4:4" are keys with their beats, "-" is a rest, and "|" ends a bar of four.</summary>
public static class Tune
{
    /// <summary>Adds a melody to a track. Long and high notes are louder, and the last note before a rest is softer.</summary>
    public static void Sing(this Track track, MusicPart part, int fromBar, double force, string text, double overlap = 1.02, int shift = 0)
    {
        (double Beat, double Beats, int Key)[] tune = [.. Read(fromBar, text)];
        double top = tune.Max(note => note.Key), low = tune.Min(note => note.Key);
        for (int i = 0; i < tune.Length; i++)
        {
            (double beat, double beats, int key) = tune[i];
            bool isLast = i + 1 == tune.Length || tune[i + 1].Beat > beat + beats + 0.01;
            double shape = 0.80 + 0.14 * (key - low) / Math.Max(1, top - low) + (beats >= 2 ? 0.06 : -0.05) - (isLast ? 0.10 : 0);
            track.Add(part, beat, beats * overlap, key + shift, force * shape);
        }
    }

    /// <summary>Adds a second voice below a melody. Longer notes get the next chord tone that is a third or more below.</summary>
    /// <param name="chords">One chord per two bars.</param>
    public static void Accompany(this Track track, MusicPart part, int fromBar, double force, string text, Chord[] chords)
    {
        foreach ((double beat, double beats, int key) in Read(fromBar, text))
        {
            if (beats < 2)
                continue;
            int[] triad = chords[(int)(beat / 8) % chords.Length].Tones[..3];
            int below = key - 3;
            while (!triad.Contains(below % 12))
                below--;
            track.Add(part, beat, beats * 0.97, below, force);
        }
    }

    private static IEnumerable<(double Beat, double Beats, int Key)> Read(int fromBar, string text)
    {
        double bar = fromBar * 4;
        foreach (string measure in text.Split('|'))
        {
            double beat = bar;
            foreach (string word in measure.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
            {
                string[] parts = word.Split(':');
                double beats = double.Parse(parts[1], CultureInfo.InvariantCulture);
                if (parts[0] != "-")
                    yield return (beat, beats, Pitch.Key(parts[0]));
                beat += beats;
            }
            if (beat == bar || (beat - bar) % 4 != 0)
                throw new FormatException($"Bar {bar / 4 + 1} is not full: {measure}");
            bar = beat;
        }
    }
}
