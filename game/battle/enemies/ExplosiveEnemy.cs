/// <summary>Enemy that explodes when it dies or reaches its target.</summary>
public abstract class ExplosiveEnemy : WalkingEnemy
{
    private const float EffectLength = 4;

    private bool _exploding;

    public required Template explosionEffect { get; init; }
    public required float explosionRadius { get; init; }

    /// <summary>Plays before the explosion.</summary>
    public AudioEvent? FuseSfx { get; init; }

    /// <summary>Kills the enemy, which makes it explode.</summary>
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

    /// <summary>Plays the animation before the explosion.</summary>
    /// <returns>Seconds until the explosion.</returns>
    protected abstract float StartFuse();

    /// <summary>Damages nearby enemies.</summary>
    protected virtual void DamageNeighbours() { }

    /// <summary>Does nothing: the explosion leaves no body.</summary>
    protected override void DeathRegdoll(Vector3 hitPos, Vector3 dir, float power, bool explosion) { }

    protected override IEnumerator<Wait> RemoveObject(float timeToWait) => base.RemoveObject(0);

    private IEnumerator<Wait> Explode()
    {
        FuseSfx?.PlayAt(Position);
        yield return Wait.Seconds(StartFuse());
        ObjectPools.WithInit(explosionEffect).WithPosition(Position).WithAutoReturn(EffectLength).GetOrCreate().Transform.LocalScale *= EffectScale;
        DamageNeighbours();
        Explosion.Explode(new ExplosionArgs(Position, Stats.Damage, explosionRadius, 0), Targets.Player);
        base.LethalHit(Position, -Transform.Forward, 1, explosion: false);
    }
}
