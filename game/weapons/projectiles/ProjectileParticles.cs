/// <summary>Adds a trail to a projectile. The trail stays for a while after the flight.</summary>
public sealed class ProjectileParticles : Component
{
    public required Projectile Projectile { get; init; }
    public required Template Particles { get; init; }

    /// <summary>Parent of the trail during the flight.</summary>
    public required SceneObject ParticlesPosition { get; init; }

    /// <summary>Seconds that the trail stays after the flight.</summary>
    public float ReleaseDelay { get; init; } = 1;

    private SceneObject? _particlesInstance;
    private long _shotFrame = -1;           // the trail starts one frame later

    protected override void OnCreated()
    {
        Projectile.Shot += _ => _shotFrame = Object.IsActive ? Clock.Frame : -1;
        Projectile.ReleaseRequested += (ref ProjectileReleaseRequestArgs _) => Detach();
    }

    protected override void OnHidden() => _shotFrame = -1;

    protected override void OnUpdate()
    {
        if (_shotFrame < 0 || _shotFrame == Clock.Frame)
            return;
        _shotFrame = -1;
        ObjectPools.Return(_particlesInstance);
        _particlesInstance = ObjectPools.WithInit(Particles).WithParent(ParticlesPosition)
            .WithLocalPosition(default).WithLocalRotation(Quaternion.Identity).WithLocalScale(Vector3.One).GetOrCreate();
    }

    private void Detach()
    {
        _particlesInstance?.SetParent(null);
        ObjectPools.ReturnDelayed(_particlesInstance, ReleaseDelay);
        _particlesInstance = null;
    }
}
