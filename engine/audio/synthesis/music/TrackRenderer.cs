namespace Engine.Audio.Synthesis;

/// <summary>
/// Renders a track once. Notes are rendered at their time and mixed in blocks, which needs little memory. The last 12 seconds
/// are rendered before the beginning without being output, so that whatever still sounds at the end of the loop also sounds
/// at its start.
/// </summary>
internal sealed class TrackRenderer(Track track, int cores, CancellationToken end)
{
    private const int PieceLength = 1 << 17;               // 3 s: enough notes at once to use all cores
    private const double SecondsBefore = 12;
    private const float Ceiling = 0.5f;

    private readonly record struct Cue(int Start, Note Note, ulong Seed);

    private readonly record struct PlayingNote(int Start, RenderedNote Note, float Left, float Right, float Room);

    private readonly float[] _left = new float[PieceLength];
    private readonly float[] _right = new float[PieceLength];
    private readonly float[] _roomLeft = new float[PieceLength];
    private readonly float[] _roomRight = new float[PieceLength];
    private readonly List<PlayingNote> _playing = [];
    private readonly NoteRenderer _notes = new();

    /// <summary>Passes the loop to a callback, block by block, left and right.</summary>
    public void Play(Action<ReadOnlySpan<float>, ReadOnlySpan<float>> listener)
    {
        int before = (int)(SecondsBefore * Samples.Rate);
        var cues = new Queue<Cue>(Schedule(before));
        var room = new Room(track.RoomSeconds, 1, 0.5);
        var limiter = new Limiter(Ceiling);
        for (int at = -before; at < track.Length + Limiter.Delay; at += PieceLength)
        {
            var due = new List<Cue>();
            while (cues.TryPeek(out Cue cue) && cue.Start < at + PieceLength)
                due.Add(cues.Dequeue());
            Render(due);
            Mix(at);
            room.Process(_roomLeft, _roomRight, _left, _right, (double)at / Samples.Rate);
            limiter.Process(_left, _right);

            // The limiter delays its output.
            int from = Math.Clamp(Limiter.Delay - at, 0, PieceLength), to = Math.Clamp(track.Length + Limiter.Delay - at, 0, PieceLength);
            if (to > from)
                listener(_left.AsSpan(from..to), _right.AsSpan(from..to));
        }
    }

    private IEnumerable<Cue> Schedule(int before)
    {
        var cues = new List<Cue>();
        for (int i = 0; i < track.Notes.Count; i++)
        {
            Note note = track.Notes[i];
            ulong seed = SoundRandom.Mix((ulong)i * 104729 + 17);
            // Deviation of the timing: random for each note, plus a slow drift of all players together.
            double stray = new SoundRandom(seed).Bell() * note.Part.Loose * 0.5 + SoundRandom.Smooth((float)note.Beat / 6, 99) * note.Part.Loose * 0.6;
            int start = (int)((note.Beat * Track.BeatSeconds + (note.Part.Late + stray) / 1000) * Samples.Rate);
            start = (start % track.Length + track.Length) % track.Length;
            cues.Add(new(start, note, seed));
            if (start >= track.Length - before)
                cues.Add(new(start - track.Length, note, seed));
        }
        return cues.OrderBy(cue => cue.Start);
    }

    private void Render(List<Cue> due)
    {
        var played = new PlayingNote[due.Count];
        var options = new ParallelOptions { MaxDegreeOfParallelism = cores, CancellationToken = end };
        Parallel.For(0, due.Count, options, i =>
        {
            (int start, Note note, ulong seed) = due[i];
            RenderedNote rendered = _notes.Render(note, seed, out float gain);
            double level = track.Gain * Math.Pow(10, note.Part.Level / 20) * gain * Math.Sqrt(2), angle = (note.Part.Pan + 1) * Math.PI / 4;
            played[i] = new(start, rendered, (float)(level * Math.Cos(angle)), (float)(level * Math.Sin(angle)), (float)note.Part.Room);
        });
        _playing.AddRange(played);
    }

    private void Mix(int at)
    {
        foreach (float[] bus in (ReadOnlySpan<float[]>)[_left, _right, _roomLeft, _roomRight])
            Array.Clear(bus);
        foreach ((int start, RenderedNote rendered, float toLeft, float toRight, float toRoom) in _playing)
        {
            float[] left = rendered.Left, right = rendered.Right;
            for (int i = Math.Max(at, start), last = Math.Min(at + PieceLength, start + rendered.Length); i < last; i++)
            {
                float l = left[i - start] * toLeft, r = right[i - start] * toRight;
                _left[i - at] += l;
                _right[i - at] += r;
                _roomLeft[i - at] += l * toRoom;
                _roomRight[i - at] += r * toRoom;
            }
        }
        _playing.RemoveAll(playing =>
        {
            bool isOver = playing.Start + playing.Note.Length <= at + PieceLength;
            if (isOver)
                playing.Note.GiveBack();
            return isOver;
        });
    }
}
