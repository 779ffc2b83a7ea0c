/// <summary>A patch of burning ground. Whoever stands in it burns.</summary>
public sealed class Flame : Component
{
    private const int MaxEnemies = 100;

    /// <summary>Seconds that an enemy burns on after it has left the fire.</summary>
    private const float BurnDuration = 1;

    /// <summary>Seconds until the object is removed after the fire has gone out.</summary>
    private const float RemoveDelay = 6;

    public required float burnRadius { get; init; }

    public required NapalmFlames fx { get; init; }

    /// <summary>Loops while the fire burns.</summary>
    public AudioEvent? burningSFX { get; init; }

    /// <summary>Seconds in which the sound fades after the fire has gone out.</summary>
    public float fadeDuration { get; init; } = 3;

    private readonly Collider[] _found = new Collider[MaxEnemies];
    private float _burnDamage;
    private bool _isBurning;

    /// <summary>Lights the fire. Its time is real time.</summary>
    /// <param name="burnDamage">Damage per second.</param>
    /// <param name="flameDuration">In seconds.</param>
    public void SetStats(float burnDamage, float flameDuration)
    {
        _isBurning = true;
        _burnDamage = burnDamage;
        fx.Init(flameDuration);
        Voice source = HeldSounds.Play(this, burningSFX);
        Game.Current.Tweens.Call(this, flameDuration, () =>
        {
            _isBurning = false;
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
