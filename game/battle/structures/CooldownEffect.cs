/// <summary>Shows on a slot that its turret's skill recovers, and when it is ready again.</summary>
public sealed class CooldownEffect : Component
{
    /// <summary>Fills while the skill recovers.</summary>
    public required Mark Ring { get; init; }

    /// <summary>Once, when it is ready.</summary>
    public required Particles Done { get; init; }

    private Routine? _running;

    public void Init(float cdDuration)
    {
        Stop();
        _running = StartRoutine(Run(cdDuration));
    }

    public void Stop()
    {
        _running?.Stop();
        Ring.IsEnabled = false;
        Done.Stop();
    }

    protected override void OnFirstFrame() => Ring.IsEnabled = _running is { IsDone: false };

    private IEnumerator<Wait> Run(float seconds)
    {
        Ring.IsEnabled = true;
        yield return Wait.Seconds(seconds);
        Ring.IsEnabled = false;
        Done.Play();
    }
}
