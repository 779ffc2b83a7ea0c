using Engine.Audio.Synthesis;

/// <summary>Checks the notes of a track for dissonances.</summary>
public static class Clashes
{
    private static readonly string[] s_unpitched = ["drum", "low tom", "high tom", "shaker", "brush", "cymbal", "wind"];

    /// <summary>Returns notes a semitone apart that overlap for more than the given number of beats.</summary>
    public static IEnumerable<string> FindRubs(Track track, double beats)
    {
        Note[] notes = PitchedNotesOf(track);
        for (int i = 0; i < notes.Length; i++)
        {
            for (int j = i + 1; j < notes.Length && notes[j].Beat < notes[i].Beat + notes[i].Beats; j++)
            {
                Note a = notes[i], b = notes[j];
                double together = Math.Min(a.Beat + a.Beats, b.Beat + b.Beats) - b.Beat;
                if (Math.Abs(a.Key - b.Key) is 1 or 13 && together > beats)
                    yield return $"{track.Name}, bar {b.Beat / 4 + 1:0.0}: {Describe(a)} against {Describe(b)} for {together:0.0} beats";
            }
        }
    }

    private static Note[] PitchedNotesOf(Track track) => [.. track.Notes.Where(note => !s_unpitched.Contains(note.Part.Name)).OrderBy(note => note.Beat)];

    private static string Describe(Note note) => $"{note.Part.Name} {Pitch.Name(note.Key)}";
}
