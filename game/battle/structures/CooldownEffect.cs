/// <summary>Shows the cooldown of a turret's skill on its slot.</summary>
public sealed class CooldownEffect : Component
{
    /// <summary>Shows the progress of the cooldown.</summary>
    public required SlotRing cdFX { get; init; }

    /// <summary>Plays when the skill is ready.</summary>
    public required Particles doneFX { get; init; }

    public required AudioEvent doneSFX { get; init; }

    private Tween? _running;

    public void Init(float cdDuration)
    {
        Stop();
        cdFX.StartCooldown(cdDuration);
        _running = Game.Current.Tweens.Call(this, cdDuration, Finish);
    }

    public void Stop()
    {
        _running?.Kill();
        cdFX.StartCooldown(0);
        doneFX.Stop();
    }

    private void Finish()
    {
        if (AbilityManager.Instance is { IsOver: true })
            return;
        doneFX.Play();
        doneSFX.PlayAt(Transform.Position);
    }
}
