/// <summary>Shows on a slot that its turret's skill recovers, and when it is ready again.</summary>
public sealed class CooldownEffect : Component
{
    /// <summary>Fills while the skill recovers.</summary>
    public required SlotRing cdFX { get; init; }

    /// <summary>Once, when it is ready.</summary>
    public required Particles doneFX { get; init; }

    public required AudioEvent doneSFX { get; init; }

    private Tween? _running;

    public void Init(float cdDuration)
    {
        Stop();
        cdFX.Cool(cdDuration);
        _running = Game.Current.Tweens.Call(this, cdDuration, Finish);
    }

    public void Stop()
    {
        _running?.Kill();
        cdFX.Cool(0);
        doneFX.Stop();
    }

    private void Finish()
    {
        doneFX.Play();
        doneSFX.Play();
    }
}
