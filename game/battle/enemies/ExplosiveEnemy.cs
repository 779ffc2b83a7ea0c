/// <summary>Its death is its weapon: it bursts, whoever kills it.</summary>
public abstract class ExplosiveEnemy : WalkingEnemy
{
    private const float EffectLength = 4;

    private bool _exploding;

    public required Template explosionEffect { get; init; }
    public required float explosionRadius { get; init; }

    /// <summary>Reaching its target is enough.</summary>
    protected override void AttackTarget()
    {
        if (!_exploding)
            this.InvokeNextFrame(Kill);
    }

    protected override void LethalHit(Vector3 hitPos, Vector3 dir, float power, bool explosion)
    {
        if (_exploding)
            return;
        _exploding = true;
        StartRoutine(Explode());
    }

    protected virtual float EffectScale => 1;

    /// <summary>The fuse.</summary>
    /// <returns>How long it burns, in seconds.</returns>
    protected abstract float Swell();

    /// <summary>Hurts whoever else than the player's side is near.</summary>
    protected virtual void Burst() { }

    /// <summary>Nothing is left to be pushed.</summary>
    protected override void DeathRegdoll(Vector3 hitPos, Vector3 dir, float power, bool explosion) { }

    protected override IEnumerator<Wait> RemoveObject(float timeToWait) => base.RemoveObject(0);

    private IEnumerator<Wait> Explode()
    {
        yield return Wait.Seconds(Swell());
        ObjectPools.WithInit(explosionEffect).WithPosition(Position).WithAutoReturn(EffectLength).GetOrCreate().Transform.LocalScale *= EffectScale;
        Burst();
        Explosion.Explode(new ExplosionArgs(Position, Stats.Damage, explosionRadius, 0), Targets.Player);
        base.LethalHit(Position, -Transform.Forward, 1, explosion: false);
    }
}
