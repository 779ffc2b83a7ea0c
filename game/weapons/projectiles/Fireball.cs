/// <summary>What turrets lob. It passes whatever is in its way, and bursts among the enemies where its arc ends.</summary>
public class Fireball : ParabolaProjectile
{
    /// <summary>Heard for as long as it flies.</summary>
    public AudioEvent? flySound { get; init; }

    /// <summary>It comes down up to so far beside its target, on both level axes.</summary>
    public float maxHitOffset { get; init; } = 5;

    public Fireball() => parabolaAngle = 60;

    public event Action? FireallShot;

    /// <summary>Sends it to a point.</summary>
    public void Init(Vector3 targetPos, float damage)
    {
        RandomNumbers random = Game.Current.Random;
        Damage = damage;
        TargetPos = targetPos + new Vector3(random.Range(-maxHitOffset, maxHitOffset), 0, random.Range(-maxHitOffset, maxHitOffset));
        FireallShot?.Invoke();
        FireShotEvent();
    }

    /// <summary>Sends it to where an enemy will be.</summary>
    /// <param name="enemy">May be gone only if there is a fallback.</param>
    /// <param name="damage">Of its blast.</param>
    /// <param name="fallback">Where it goes when he is gone.</param>
    public void Init(Enemy? enemy, float damage, Vector3? fallback = null) =>
        Init(enemy.Exists() ? PredictTargetPos(enemy) : fallback ?? throw new ArgumentException("The enemy is gone.", nameof(enemy)), damage);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        StartRoutine(ParabolaMovement());
        HeldSounds.Play(this, flySound);
    }

    protected override void Arrive() => SpawnImpact(default);

    protected override void SpawnImpact(CastHit hit)
    {
        if (explosive)
            EnemyManager.Instance?.Explosion(Power.Random, Transform.Position, explosionRadius, Damage);
        hitSound?.Play();
        impactVfxPrefab?.ShowAt(Transform.Position);
        gfx?.LeaveTail();
        Release();
    }
}
