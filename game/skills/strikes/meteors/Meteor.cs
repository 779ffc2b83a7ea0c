/// <summary>Falls to a point on the ground and explodes there.</summary>
public sealed class Meteor : Component
{
    public required Template ExplosionPrefab { get; init; }

    /// <summary>Child with the model and its trail. The trail fades out after the impact.</summary>
    public SceneObject? Gfx { get; init; }

    /// <summary>Marker of the target until the impact.</summary>
    public Template? MarkerPrefab { get; init; }

    /// <summary>Loops until the impact.</summary>
    public AudioEvent? flySound { get; init; }

    public AudioEvent? explosionSound { get; init; }

    /// <summary>Speed in units per second.</summary>
    public float moveSpeed { get; init; } = 20;

    /// <summary>Radius of the explosion.</summary>
    public float radius { get; init; } = 40;

    /// <summary>Strength of the explosion's push.</summary>
    public float power { get; init; } = 100;

    /// <summary>Seconds of real time between <see cref="Init"/> and the start of the flight.</summary>
    public float startDelay { get; init; } = 1.5f;

    private SceneObject? _marker;
    private float _damage;
    private Vector3 _targetPosition;
    private Vector3 _direction;
    private bool _isInitialized;
    private bool _isFlying;

    /// <summary>False: no target marker is shown.</summary>
    public bool SpawnPointer { get; set; } = true;

    /// <summary>Starts the fall. Call it in the frame in which the meteor was created.</summary>
    public void Init(Vector3 targetPos, float damage)
    {
        _targetPosition = targetPos;
        _damage = damage;
        _isInitialized = true;
        if (SpawnPointer)
            _marker = MarkerPrefab?.Instantiate(targetPos, Quaternion.Identity);
        Game.Current.Tweens.Call(this, startDelay, () => _isFlying = true).OnRealTime();
    }

    protected override void OnFirstFrame()
    {
        if (!_isInitialized)
            return;
        _direction = (_targetPosition - Transform.Position).Normalized();
        Transform.LookAlong(_direction);
        HeldSounds.Play(this, flySound);
        FakeShadowDrawer.Instance?.RegisterShadowCaster(Object);
    }

    protected override void OnPhysicsStep()
    {
        if (_isFlying)
            Transform.Position += _direction * (moveSpeed * Clock.Delta);
    }

    protected override void OnUpdate()
    {
        if (_isInitialized && Transform.Position.Y <= _targetPosition.Y)
            Explode();
    }

    private void Explode()
    {
        explosionSound?.PlayAt(_targetPosition);
        EnemyManager.Instance?.Explosion(power, _targetPosition, radius, _damage);
        ExplosionPrefab.ShowAt(_targetPosition);
        if (_marker.Exists())
            _marker.Destroy();
        Gfx?.DetachParticles();
        Object.Destroy();
    }
}
