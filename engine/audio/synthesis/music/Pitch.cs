namespace Engine.Audio.Synthesis;

/// <summary>Names, keys and frequencies of notes. Key 60 is the middle C.</summary>
public static class Pitch
{
    private const string Names = "C C#D EbE F F#G AbA BbB ";

    /// <summary>Converts a name such as "Bb" to semitones above C.</summary>
    public static int Class(string name)
    {
        int tone = "C D EF G A B".IndexOf(name[0]);
        int sign = name.Length < 2 ? 0 : name[1] switch { '#' => 1, 'b' => 11, _ => 0 };
        return (tone + sign) % 12;
    }

    /// <summary>Converts a name such as "Bb4" to its key.</summary>
    public static int Key(string name) => Class(name[..^1]) + 12 * (name[^1] - '0' + 1);

    public static double Hz(double key) => 440 * Math.Pow(2, (key - 69) / 12);

    public static string Name(int key) => $"{Names.Substring(key % 12 * 2, 2).Trim()}{key / 12 - 1}";

    /// <summary>Returns the lowest key of this tone at or above a limit.</summary>
    public static int AtOrAbove(int tone, int limit) => limit + (tone - limit % 12 + 12) % 12;
}
