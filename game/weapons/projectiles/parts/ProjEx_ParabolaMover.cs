/// <summary>Moves a projectile in an arc. <see cref="Projectile.MoveSpeed"/> is its gravity. The flight ends at the first hit.</summary>
public sealed class ProjEx_ParabolaMover : ProjectileExtensionBase, IProjectileMover, IProjectileTargetSetter, IProjectileCollisionChecker
{
    private const float MinDistance = 0.01f;

    /// <summary>Seconds that the projectile continues to fall if it hits nothing at its target.</summary>
    private const float ExtraLifetime = 2;

    /// <summary>Start angle in degrees.</summary>
    public float parabolaAngle { get; init; } = 60;

    /// <summary>Model, which faces the direction of flight.</summary>
    public SceneObject? Gfx { get; init; }

    private Parabola? _way;
    private float _moveTimer;

    public Vector3 Target { get; set; }

    public bool UseDefaultImpl => true;

    public void MoveProjectile()
    {
        if (_way is not { } way)
            return;
        _moveTimer += Clock.Delta;
        Transform.Position = way.At(_moveTimer);
        Gfx?.Transform.LookAlong(Transform.Position - Projectile.PreviousPosition);
    }

    protected override void OnShot()
    {
        if (Vector3.Distance(Transform.Position, Target) < MinDistance)
        {
            Projectile.Explode();
            Projectile.Release();
            return;
        }
        var way = new Parabola(Transform.Position, Target, parabolaAngle, Projectile.MoveSpeed);
        (_way, _moveTimer) = (way, 0);
        Transform.Rotation = way.Rotation;
        Projectile.MaxLifetime = way.FlightTime + ExtraLifetime;
    }

    protected override void OnReleased() => _way = null;
}
