/// <summary>Moves a projectile like a guided rocket that explodes near its target. Requires <see cref="Projectile.Shoot"/>.</summary>
public sealed class ProjEx_MissileMover : ProjectileExtensionBase, IProjectileMover, IProjectileTargetSetter, IProjectileCollisionChecker
{
    public AudioEvent? FlySound { get; init; }

    /// <summary>Radians per second. Increases during the flight, and pooled projectiles keep the increased value.</summary>
    public float rotateSpeed { get => _steering.RotateSpeed; init => _steering.RotateSpeed = value; }

    public float rotateSpeedIncrement { get; init; } = 0.1f;

    /// <summary>Max deviation from the target on each horizontal axis.</summary>
    public float maxHitOffset { get; init; } = 5;

    private readonly Steering _steering = new();
    private Vector3 _targetOffset;

    public Vector3 Target { get; set; }

    public bool UseDefaultImpl => true;

    public void MoveProjectile()
    {
        _steering.IncreaseRotateSpeed(rotateSpeedIncrement);
        if (_steering.IsHoming && _steering.HasArrived(Transform))
        {
            Projectile.Explode();
            return;
        }
        _steering.MoveForward(Transform, Projectile.MoveSpeed);
        if (_steering.HasArrived(Transform))
            _steering.NextDestination();
        if (_steering.IsHoming)
            _steering.Destination = Target + _targetOffset;
    }

    protected override void OnShot()
    {
        _targetOffset = Steering.Scatter(maxHitOffset);
        Transform.LookAlong(Projectile.ShotVelocity);
        HeldSounds.Play(this, FlySound);
        _steering.Launch(Transform, straight: 2, curved: 10);
    }
}
