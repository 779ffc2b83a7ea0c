/// <summary>Lets a projectile curve out like a rocket and burst near a point. It has to be launched with <see cref="Projectile.Shoot"/>.</summary>
public sealed class ProjEx_MissileMover : ProjectileExtensionBase, IProjectileMover, IProjectileTargetSetter, IProjectileCollisionChecker
{
    public AudioEvent? FlySound { get; init; }

    /// <summary>Radians a second. It grows in flight, and a pooled one keeps what it has reached.</summary>
    public float rotateSpeed { get => _steering.RotateSpeed; init => _steering.RotateSpeed = value; }

    public float rotateSpeedIncrement { get; init; } = 0.1f;

    /// <summary>How far to each side of its target it may come down.</summary>
    public float maxHitOffset { get; init; } = 5;

    private readonly Steering _steering = new();
    private Vector3 _targetOffset;

    public Vector3 Target { get; set; }

    public bool UseDefaultImpl => true;

    public void MoveProjectile()
    {
        _steering.Tighten(rotateSpeedIncrement);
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
