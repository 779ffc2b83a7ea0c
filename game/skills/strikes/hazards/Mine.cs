/// <summary>Mine that explodes when an enemy is near or its time is over.</summary>
public sealed class Mine : Component
{
    private const float PulseDelay = 0.4f;

    public required Template ExplosionPrefab { get; init; }

    /// <summary>Plays while the mine is armed.</summary>
    public required Particles pulseParticle { get; init; }

    public required Particles landParticle { get; init; }

    /// <summary>Distance to an enemy at which the mine explodes.</summary>
    public required float detectRadius { get; init; }

    /// <summary>Strength of the explosion's push.</summary>
    public required float power { get; init; }

    public required float explosionRadius { get; init; }

    /// <summary>Seconds from the release to the landing.</summary>
    public required float fallDuration { get; init; }

    public AudioEvent? landSFX { get; init; }

    public AudioEvent? explodeSFX { get; init; }

    private readonly Collider[] _found = new Collider[1];
    private float _damage;
    private float _duration;
    private bool _isPlanted;

    /// <summary>Starts the fall.</summary>
    /// <param name="damage">Damage to each enemy.</param>
    /// <param name="duration">Seconds from the landing until the mine explodes without an enemy.</param>
    public void SetStats(float damage, float duration)
    {
        _damage = damage;
        _duration = duration;
        this.TweenPosition(Transform.Position.WithY(GroundPlane.Height), fallDuration).Then(Plant);
        FakeShadowDrawer.Instance?.RegisterShadowCaster(Object);
    }

    protected override void OnPhysicsStep()
    {
        if (_isPlanted && Game.Current.Colliders.OverlapSphere(Transform.Position, detectRadius, Layers.Enemies, _found) > 0)
            Explode();
    }

    protected override void OnUpdate()
    {
        if (!_isPlanted)
            return;
        WeaponGizmos.DrawCircle(Transform.Position, detectRadius, Color.Rgb(0x0000FF));
        WeaponGizmos.DrawCircle(Transform.Position, explosionRadius);
    }

    private void Plant()
    {
        _isPlanted = true;
        landParticle.Play();
        landSFX?.PlayAt(Transform.Position);
        Game.Current.Tweens.Call(this, PulseDelay, pulseParticle.Play);
        Game.Current.Tweens.Call(this, _duration, Explode);
    }

    private void Explode()
    {
        if (!_isPlanted)
            return;
        _isPlanted = false;
        EnemyManager.Instance?.Explosion(power, Transform.Position, explosionRadius, _damage);
        ExplosionPrefab.ShowAt(Transform.Position);
        explodeSFX?.PlayAt(Transform.Position);
        Object.Destroy();
    }
}
