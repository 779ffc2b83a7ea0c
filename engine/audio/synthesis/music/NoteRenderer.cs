using System.Collections.Concurrent;

namespace Engine.Audio.Synthesis;

/// <summary>Renders single notes, and caches those that occur often.</summary>
internal sealed class NoteRenderer
{
    private const int ForceSteps = 6;

    private readonly ConcurrentDictionary<(MusicPart, int Key, double Beats, int Force, int Take), Lazy<RenderedNote>> _takes = [];

    /// <param name="gain">Volume factor for a cached note.</param>
    public RenderedNote Render(Note note, ulong seed, out float gain)
    {
        float force = Math.Clamp(note.Force * (1 + 0.07f * new SoundRandom(seed ^ 5).Bell()), 0.02f, 1);
        gain = 1;
        if (note.Part.Takes == 0)
            return Play(note, force, seed, isKept: false);

        int step = Math.Max(1, (int)MathF.Round(force * ForceSteps)), take = (int)(seed % (ulong)note.Part.Takes);
        gain = force * ForceSteps / step;
        return _takes.GetOrAdd((note.Part, note.Key, note.Beats, step, take),
            _ => new(() => Play(note, step / (float)ForceSteps, (ulong)(note.Key * 31 + step * 7 + take * 1009), isKept: true))).Value;
    }

    private static RenderedNote Play(Note note, float force, ulong seed, bool isKept)
    {
        using SampleBuffers? buffers = SampleBuffers.Open();
        return new RenderedNote(note.Part.Play(Pitch.Hz(note.Key), note.Beats * Track.BeatSeconds, force, seed), isKept);
    }
}
