/// <summary>Projectile that turrets fire in an arc. Ignores obstacles and damages enemies around its landing point.</summary>
public class Fireball : ParabolaProjectile
{
    /// <summary>Plays during the flight.</summary>
    public AudioEvent? flySound { get; init; }

    /// <summary>Max deviation from the target on each horizontal axis.</summary>
    public float maxHitOffset { get; init; } = 5;

    public Fireball() => parabolaAngle = 60;

    public event Action? FireallShot;

    /// <summary>Fires at a point.</summary>
    public void Init(Vector3 targetPos, float damage)
    {
        RandomNumbers random = Game.Current.Random;
        Damage = damage;
        TargetPos = targetPos + new Vector3(random.Range(-maxHitOffset, maxHitOffset), 0, random.Range(-maxHitOffset, maxHitOffset));
        FireallShot?.Invoke();
        FireShotEvent();
    }

    /// <summary>Fires at the predicted position of an enemy.</summary>
    /// <param name="enemy">Null or a destroyed enemy requires <paramref name="fallback"/>.</param>
    /// <param name="damage">Damage of the explosion.</param>
    /// <param name="fallback">Target point if the enemy no longer exists.</param>
    public void Init(Enemy? enemy, float damage, Vector3? fallback = null) =>
        Init(enemy.Exists() ? PredictTargetPos(enemy) : fallback ?? throw new ArgumentException("The enemy no longer exists.", nameof(enemy)), damage);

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
        hitSound?.PlayAt(Transform.Position);
        impactVfxPrefab?.ShowAt(Transform.Position);
        gfx?.DetachParticles();
        Release();
    }
}
