/// <summary>What is fired and flies through the battle on its own. In each physics step it moves, and looks what stood in its way.</summary>
/// <remarks>
/// The kinds decide how it flies, what a hit does, and when the flight is over. Then they call <see cref="Release"/>: what came
/// from the <see cref="Orvane.Duskmere.Gameplay.IProjectileFactory"/> goes back to its pool, and everything else is destroyed.
/// </remarks>
public abstract class Projectile : Component
{
    /// <summary>What a shot is taken to fly at when somebody aims ahead of a moving target.</summary>
    private const float NominalSpeed = 49.999996f;

    /// <summary>So far before what it has struck a blast has its middle. On a shield's very face it would get past the shield.</summary>
    public const float Clearance = 0.1f;

    public IProjectileMover? Mover { get; init; }
    public IProjectileMoveValidator? MoveValidator { get; init; }
    public IProjectileCollisionChecker? CollisionChecker { get; init; }

    /// <summary>Left behind where it strikes.</summary>
    public Template? impactVfxPrefab { get; init; }

    public AudioEvent? hitSound { get; init; }

    /// <summary>It bursts instead of hitting only one.</summary>
    public bool explosive { get; init; }

    public float explosionRadius { get; set; } = 10;

    /// <summary>Units a second. What flies in an arc is pulled down by it.</summary>
    public float MoveSpeed { get; set; } = 100;

    /// <summary>How hard a hit pushes; drawn anew for each.</summary>
    public RangedFloat Power { get; init; } = (1, 2);

    /// <summary>What it can hit.</summary>
    public LayerMask Interactions { get; set; }

    /// <summary>Seconds of game time, for those that count them.</summary>
    public float MaxLifetime { get; set; } = 1.5f;

    public float SphereCastRadius { get; init; } = 1;

    private Action<Collider>? _tellDetected;
    private Action<CastHit>? _tellHit;

    /// <summary>A request to go. Whoever handles it decides what becomes of the projectile.</summary>
    public event ProjectileReleaseRequestHandler? ReleaseRequested;

    /// <summary>It has been launched.</summary>
    public event Action<Projectile>? Shot;

    public event Action<CastHit>? Collided;

    /// <summary>Its blast has reached something. That may come when the projectile itself has gone.</summary>
    public event Action<Collider>? ExplosionDetected;

    /// <summary>Damage of a hit or of the explosion. Set by the shooter.</summary>
    public float Damage { get; set; }

    /// <summary>As it was shot.</summary>
    public Vector3 ShotVelocity { get; set; }

    /// <summary>Where it was at the end of the last physics step.</summary>
    public Vector3 PreviousPosition { get; protected set; }

    /// <summary>Whither it flies, if it flies straight.</summary>
    protected Vector3 Direction { get; set; }

    /// <summary>How far ahead of a walking enemy to aim.</summary>
    public static Vector3 GetPrediction(Vector3 startPoint, Vector3 targetPosition, Enemy enemy) =>
        enemy.Transform.Forward * (enemy.Stats.avgMoveSpeed * Vector3.Distance(targetPosition, startPoint) / NominalSpeed);

    /// <summary>Where the enemy will be when a shot from here arrives.</summary>
    public Vector3 PredictTargetPos(Enemy enemy) => enemy.Position + GetPrediction(Transform.Position, enemy.Position, enemy);

    public virtual void Shoot(Vector3 velocity) => ShotVelocity = velocity;

    /// <summary>Strikes where it is, if it is explosive.</summary>
    public void Explode()
    {
        if (explosive)
            SpawnImpact(new CastHit(Transform.Position, (PreviousPosition - Transform.Position).Normalized(), 0, null));
    }

    /// <summary>Ends the flight.</summary>
    public void Release()
    {
        var request = new ProjectileReleaseRequestArgs(this);
        try
        {
            ReleaseRequested?.Invoke(ref request);
        }
        catch (Exception exception)
        {
            Game.Current.Log.Error($"The release of {Path}", exception);
        }
        if (!request.Handled)
            Object.Destroy();
    }

    protected override void OnFirstFrame()
    {
        Transform.LookAlong(-Direction);
        PreviousPosition = Transform.Position;
    }

    protected override void OnPhysicsStep()
    {
        if (MoveValidator is { CanMove: false })
            return;
        if (Mover is not null)
            Mover.MoveProjectile();
        else
            MoveProjectile();

        if (CollisionChecker is null)
            CheckCollision(PreviousPosition);
        else if (CollisionChecker.UseDefaultImpl)
            SweepBothWays(PreviousPosition);
        else
            CollisionChecker.DetectHit(PreviousPosition, _tellHit ??= OnCollision);
        PreviousPosition = Transform.Position;
    }

    protected virtual void MoveProjectile() { }

    /// <summary>Looks for a hit between there and where it is now.</summary>
    protected virtual void CheckCollision(Vector3 previousPosition) => SweepBothWays(previousPosition);

    protected virtual void OnCollision(CastHit hit) => Game.Current.Log.Raise(nameof(Collided), Collided, hit);

    protected virtual void SpawnImpact(CastHit hit)
    {
        hitSound?.Play();
        if (!explosive)
            return;
        // From a little before what it hit, and never at shields themselves: they are hit in place of those behind them.
        Vector3 centre = hit.Point + (hit.Normal * Clearance);
        Explosion.Explode(new ExplosionArgs(centre, Damage, explosionRadius, Power.Random), Layers.Enemies, _tellDetected ??= RaiseDetected);
        impactVfxPrefab?.ShowAt(Transform.Position);
    }

    /// <summary>Hurts whoever the thing belongs to. False: there is nobody to be hurt.</summary>
    protected bool DamageHit(SceneObject hitObject)
    {
        if (hitObject.GetInParents<IDamageable_Health>() is not { } target)
            return false;
        target.TakeDamage(new DamageArgs(Damage, Transform.Position, Direction, Power.Random, IsExplosionDamage: false, this));
        return true;
    }

    protected void FireShotEvent() => Shot?.Invoke(this);

    private void SweepBothWays(Vector3 from)
    {
        if (Game.Current.Colliders.SweepBothWays(from, Transform.Position, SphereCastRadius, Interactions, out CastHit hit))
            OnCollision(hit);
    }

    private void RaiseDetected(Collider collider) => Game.Current.Log.Raise(nameof(ExplosionDetected), ExplosionDetected, collider);
}
