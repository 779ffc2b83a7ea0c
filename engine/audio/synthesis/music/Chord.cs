namespace Engine.Audio.Synthesis;

/// <summary>A chord by its usual name: "Dm9", "G/B", "A7sus4". Tones are semitones above C, the root first.</summary>
public sealed record Chord(string Name, int[] Tones, int Bass)
{
    private static readonly (string Name, int[] Steps)[] s_kinds =
    [
        ("m9", [0, 3, 7, 10, 14]), ("m7", [0, 3, 7, 10]), ("madd9", [0, 3, 7, 14]), ("m", [0, 3, 7]),
        ("maj9", [0, 4, 7, 11, 14]), ("maj7", [0, 4, 7, 11]), ("add9", [0, 4, 7, 14]), ("69", [0, 4, 7, 9, 14]), ("6", [0, 4, 7, 9]),
        ("7sus4", [0, 5, 7, 10]), ("sus4", [0, 5, 7]), ("sus2", [0, 2, 7]), ("7", [0, 4, 7, 10]), ("", [0, 4, 7]),
    ];

    public static Chord Of(string name)
    {
        string[] parts = name.Split('/');
        int length = parts[0].Length > 1 && parts[0][1] is 'b' or '#' ? 2 : 1, root = Pitch.Class(parts[0][..length]);
        int[] steps = s_kinds.First(kind => kind.Name == parts[0][length..]).Steps;
        return new(name, [.. steps.Select(step => (root + step) % 12)], parts.Length > 1 ? Pitch.Class(parts[1]) : root);
    }

    /// <summary>Parses names separated by spaces. A | begins a comment, which ends with the line.</summary>
    public static Chord[] Row(string text) =>
        [.. text.Split('\n').SelectMany(line => line.Split('|')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)).Select(Of)];
}
