namespace Engine.Audio;

/// <summary>Plays one sound after another.</summary>
/// <remarks>
/// The end of a sound is computed from the game's clock, not read from the sound device, so that a silent game behaves the
/// same as an audible one.
/// </remarks>
internal sealed class Source(int index, Clock clock, Mixer mixer)
{
    /// <summary>Fifty frames of 0.02 s are not exactly one second.</summary>
    private const float Tolerance = 1e-4f;

    private static readonly SoundClip s_none = new("none", 0);

    private AudioChannel? _channel;
    private bool _isLoop;
    private bool _isHeld;           // by a pause of the whole channel
    private double _position;       // seconds into the clip at _time
    private double _since;

    /// <summary>Number of the current sound. 0: none.</summary>
    public uint Turn { get; private set; }

    public SoundClip Clip { get; private set; } = s_none;
    public float Volume { get; private set; }
    public float Pitch { get; private set; } = 1;
    public float Side { get; private set; }
    public double StartedAt { get; private set; }

    /// <summary>True while a sound plays or is paused.</summary>
    public bool IsTaken => _channel is not null && (_isLoop || Position < Clip.Seconds - Tolerance);

    public bool CanBeStopped => !_isLoop;

    private double Position => _isHeld ? _position : _position + ((clock.RealNow - _since) * Pitch);

    public void Start(SoundClip clip, AudioChannel channel, float volume, float pitch, bool isLoop, float side = 0)
    {
        Turn++;
        Clip = clip;
        Volume = Math.Clamp(volume, 0, 1);
        Pitch = Sound(pitch);
        _channel = channel;
        _isLoop = isLoop;
        Side = Math.Clamp(side, -1, 1);
        _isHeld = false;
        _position = 0;
        _since = StartedAt = clock.RealNow;
        Send();
    }

    public Voice Replace(SoundClip clip, float volume, float pitch)
    {
        Start(clip, _channel!, volume, pitch, _isLoop, Side);
        return new Voice(this);
    }

    public void Stop()
    {
        _channel = null;
        Clip = s_none;
        Send();
    }

    public void SetVolume(float volume)
    {
        Volume = Math.Clamp(volume, 0, 1);
        Send();
    }

    public void SetPitch(float pitch)
    {
        KeepPosition();
        Pitch = Sound(pitch);
        Send();
    }

    public void SetHold(bool isHeld)
    {
        KeepPosition();
        _isHeld = isHeld;
        Send();
    }

    public bool IsOn(AudioChannel channel) => _channel == channel && IsTaken;

    private static float Sound(float pitch) => Math.Clamp(pitch, 0.05f, 20);

    private void KeepPosition() => (_position, _since) = (Position, clock.RealNow);

    private void Send() => mixer.Follow(index, new SourceRequest(Turn, Clip, _channel, Volume, Pitch, Side, _isLoop, _isHeld));
}
