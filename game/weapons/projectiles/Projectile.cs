/// <summary>Base class of projectiles. In each physics step it moves and then looks for hits on its way.</summary>
/// <remarks>
/// Subclasses define the movement, the effect of a hit, and the end of the flight, where they call <see cref="Release"/>. It
/// returns projectiles from the <see cref="Orvane.Duskmere.Gameplay.IProjectileFactory"/> to their pool and destroys others.
/// </remarks>
public abstract class Projectile : Component
{
    /// <summary>Projectile speed in units per second that is assumed when aiming ahead of a moving target.</summary>
    private const float NominalSpeed = 49.999996f;

    /// <summary>Distance between a hit surface and the centre of the explosion. A centre on a shield's surface would pass the shield.</summary>
    public const float Clearance = 0.1f;

    public IProjectileMover? Mover { get; init; }
    public IProjectileMoveValidator? MoveValidator { get; init; }
    public IProjectileCollisionChecker? CollisionChecker { get; init; }

    /// <summary>Effect of a hit.</summary>
    public Template? impactVfxPrefab { get; init; }

    public AudioEvent? hitSound { get; init; }

    /// <summary>True: a hit causes an explosion instead of damaging one target.</summary>
    public bool explosive { get; init; }

    public float explosionRadius { get; set; } = 10;

    /// <summary>Units per second. For projectiles in an arc it is the gravity.</summary>
    public float MoveSpeed { get; set; } = 100;

    /// <summary>Strength of the push, chosen at random for each hit.</summary>
    public RangedFloat Power { get; init; } = (1, 2);

    /// <summary>Layers that the projectile hits.</summary>
    public LayerMask Interactions { get; set; }

    /// <summary>Max seconds of flight in game time. Not all kinds use it.</summary>
    public float MaxLifetime { get; set; } = 1.5f;

    public float SphereCastRadius { get; init; } = 1;

    private Action<Collider>? _raiseDetected;
    private Action<CastHit>? _onCollision;

    /// <summary>Raised at the end of the flight. The handler decides what happens to the projectile.</summary>
    public event ProjectileReleaseRequestHandler? ReleaseRequested;

    /// <summary>Raised when the projectile is fired.</summary>
    public event Action<Projectile>? Shot;

    public event Action<CastHit>? Collided;

    /// <summary>Raised for each collider that the explosion reaches, possibly after the projectile has been released.</summary>
    public event Action<Collider>? ExplosionDetected;

    /// <summary>Damage of a hit or of the explosion. Set by the shooter.</summary>
    public float Damage { get; set; }

    /// <summary>Velocity at the start.</summary>
    public Vector3 ShotVelocity { get; set; }

    /// <summary>Position at the end of the last physics step.</summary>
    public Vector3 PreviousPosition { get; protected set; }

    /// <summary>Direction of a straight flight.</summary>
    protected Vector3 Direction { get; set; }

    /// <summary>Returns the movement of an enemy during a projectile's flight to it.</summary>
    public static Vector3 GetPrediction(Vector3 startPoint, Vector3 targetPosition, Enemy enemy) =>
        enemy.Transform.Forward * (enemy.Stats.avgMoveSpeed * Vector3.Distance(targetPosition, startPoint) / NominalSpeed);

    /// <summary>Returns the position of an enemy when a projectile from here arrives.</summary>
    public Vector3 PredictTargetPos(Enemy enemy) => enemy.Position + GetPrediction(Transform.Position, enemy.Position, enemy);

    public virtual void Shoot(Vector3 velocity) => ShotVelocity = velocity;

    /// <summary>Triggers the explosion at the current position. Does nothing if the projectile is not explosive.</summary>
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
            Game.Current.Log.Error($"Releasing {Path}", exception);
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
            CollisionChecker.DetectHit(PreviousPosition, _onCollision ??= OnCollision);
        PreviousPosition = Transform.Position;
    }

    protected virtual void MoveProjectile() { }

    /// <summary>Looks for a hit between the previous and the current position.</summary>
    protected virtual void CheckCollision(Vector3 previousPosition) => SweepBothWays(previousPosition);

    protected virtual void OnCollision(CastHit hit) => Game.Current.Log.Raise(nameof(Collided), Collided, hit);

    protected virtual void SpawnImpact(CastHit hit)
    {
        hitSound?.PlayAt(Transform.Position);
        if (!explosive)
            return;
        // The explosion starts a little outside the surface. Shields are not on its layers: they are hit instead of targets behind them.
        Vector3 centre = hit.Point + (hit.Normal * Clearance);
        Explosion.Explode(new ExplosionArgs(centre, Damage, explosionRadius, Power.Random), Layers.Enemies, _raiseDetected ??= RaiseDetected);
        impactVfxPrefab?.ShowAt(Transform.Position);
    }

    /// <summary>Damages the object or its parent. Returns false if there is nothing with health.</summary>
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
