using System.Runtime.InteropServices;

/// <summary>Records what the loudspeakers would get, with music, and which sounds start at which time.</summary>
public sealed class SoundRecorder : Component
{
    private const float MinBuffered = 0.2f, MaxWait = 20;         // seconds

    private readonly float[] _frame = new float[2 * (int)(HeadlessGame.FrameLength * Samples.Rate)];
    private readonly List<float> _left = [];
    private readonly List<float> _right = [];
    private readonly List<Start> _starts = [];

    public required SoundStream Music { get; init; }

    public Samples Output => Samples.From(Left, Right);
    public ReadOnlySpan<float> Left => CollectionsMarshal.AsSpan(_left);
    public ReadOnlySpan<float> Right => CollectionsMarshal.AsSpan(_right);
    public IReadOnlyList<Start> Starts => _starts;
    public int MaxVoices { get; private set; }

    protected override void OnShown()
    {
        Game.Current.Voices.Started += Note;
        UntilHidden(() => Game.Current.Voices.Started -= Note);
    }

    protected override void OnLateUpdate()
    {
        // The file is read by another thread, at a speed meant for real time.
        if (!SpinWait.SpinUntil(() => Music.SecondsAhead > MinBuffered, TimeSpan.FromSeconds(MaxWait)))
            throw new CheckFailedException("The music is not read from its file.");
        Voices voices = Game.Current.Voices;
        voices.Render(_frame);
        for (int i = 0; i < _frame.Length; i += 2)
        {
            _left.Add(_frame[i]);
            _right.Add(_frame[i + 1]);
        }
        MaxVoices = Math.Max(MaxVoices, voices.PlayingCount);
    }

    private void Note(Voice voice)
    {
        SoundClip clip = voice.Clip!;
        float volume = voice.Volume * Game.Current.Voices.GainOf(clip);
        _starts.Add(new Start(clip, _left.Count + Limiter.Delay, volume * MathF.Sqrt(1 - voice.Side), volume * MathF.Sqrt(1 + voice.Side), voice.Pitch));
    }

    /// <param name="Clip">Sound that starts.</param>
    /// <param name="At">Index of its first sample in the output.</param>
    /// <param name="ToLeft">Volume in the left channel.</param>
    /// <param name="ToRight">Volume in the right channel.</param>
    /// <param name="Pitch">Playback speed.</param>
    public readonly record struct Start(SoundClip Clip, int At, float ToLeft, float ToRight, float Pitch);
}
