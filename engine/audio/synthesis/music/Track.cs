namespace Engine.Audio.Synthesis;

/// <summary>A looping piece of music at 120 beats per minute.</summary>
public sealed class Track(string name, double seconds)
{
    public const double BeatSeconds = 0.5;

    private readonly List<Note> _notes = [];

    public string Name => name;

    /// <summary>Length in samples.</summary>
    public int Length { get; } = (int)(seconds * Samples.Rate);

    public double Gain { get; init; } = 1;
    public double RoomSeconds { get; init; } = 2.4;
    public IReadOnlyList<Note> Notes => _notes;

    public void Add(MusicPart part, double beat, double beats, int key, double force) =>
        _notes.Add(new(part, beat, beats, key, (float)Math.Clamp(force, 0.02, 1)));

    /// <summary>Writes the loop to a file for streaming.</summary>
    /// <param name="cores">Max number of cores. -1: all.</param>
    public void Save(string path, int cores = -1, CancellationToken end = default)
    {
        using var file = new WaveWriter(path, Length, channels: 2);
        new TrackRenderer(this, cores, end).Play(file.Write);
    }
}
