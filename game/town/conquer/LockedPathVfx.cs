/// <summary>Line between two zones that fades in and out and then returns to its pool.</summary>
public sealed class LockedPathVfx : Component
{
    public required Line Line { get; init; }

    /// <summary>Seconds of full opacity.</summary>
    public float StayDuration { get; init; } = 4;

    /// <summary>Duration in seconds.</summary>
    public float FadeInDuration { get; init; } = 0.25f;

    /// <summary>Duration in seconds.</summary>
    public float FadeOutDuration { get; init; } = 1;

    private Tween? _sequence;

    public void Play(Vector3 from, Vector3 to)
    {
        Line[0] = from;
        Line[1] = to;
        Play();
    }

    /// <summary>Restarts from the current opacity.</summary>
    public void Play()
    {
        _sequence?.Kill();
        _sequence = Game.Current.Tweens.StartSequence(this).Append(Fade(1, FadeInDuration)).Wait(StayDuration)
            .Append(Fade(0, FadeOutDuration)).Append(() => ObjectPools.Return(this));
    }

    /// <summary>Fades out immediately.</summary>
    public void Stop()
    {
        _sequence?.Kill();
        _sequence = Game.Current.Tweens.StartSequence(this).Append(Fade(0, FadeInDuration)).Append(() => ObjectPools.Return(this));
    }

    protected override void OnCreated() => Line.Opacity = 0;

    private Tween Fade(float to, float seconds) =>
        Game.Current.Tweens.Start(Line, to, seconds, static line => line.Opacity, static (line, opacity) => line.Opacity = opacity, float.Lerp);
}
