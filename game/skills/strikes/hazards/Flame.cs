/// <summary>Burning area that sets enemies in it on fire.</summary>
public sealed class Flame : Component
{
    private const int MaxEnemies = 100;

    /// <summary>Seconds that an enemy continues to burn after leaving the area.</summary>
    private const float BurnDuration = 1;

    /// <summary>Seconds from the end of the fire until the object is destroyed.</summary>
    private const float RemoveDelay = 6;

    public required float burnRadius { get; init; }

    public required NapalmFlames fx { get; init; }

    /// <summary>Loops while the fire burns.</summary>
    public AudioEvent? burningSFX { get; init; }

    /// <summary>Seconds of the sound's fade-out after the end of the fire.</summary>
    public float fadeDuration { get; init; } = 3;

    private readonly Collider[] _found = new Collider[MaxEnemies];
    private float _burnDamage;
    private bool _isBurning;

    /// <summary>Starts the fire. Its duration is in real time.</summary>
    /// <param name="burnDamage">Damage per second.</param>
    /// <param name="flameDuration">Seconds.</param>
    public void SetStats(float burnDamage, float flameDuration)
    {
        _isBurning = true;
        _burnDamage = burnDamage;
        fx.Init(flameDuration);
        Voice source = HeldSounds.Play(this, burningSFX);
        Game.Current.Tweens.Call(this, flameDuration, () =>
        {
            _isBurning = false;
            fx.Stop();
            source.TweenVolume(this, 0, fadeDuration).OnRealTime();
        }).OnRealTime();
        Game.Current.Tweens.Call(this, flameDuration + RemoveDelay, () => Object.Destroy()).OnRealTime();
    }

    protected override void OnPhysicsStep()
    {
        if (!_isBurning)
            return;
        int count = Game.Current.Colliders.OverlapSphere(Transform.Position, burnRadius, Layers.Enemies, _found);
        for (int i = 0; i < count; i++)
            _found[i].Object.Get<Enemy>()?.Burn(BurnDuration, _burnDamage);
    }

    protected override void OnUpdate()
    {
        if (_isBurning)
            WeaponGizmos.DrawCircle(Transform.Position, burnRadius);
    }
}
