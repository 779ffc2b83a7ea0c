/// <summary>Damages everything in a cone at a fixed interval while it has a target.</summary>
public sealed class DamageZoneWeapon : AnimationBasedBarrelWeapon
{
    private const int MaxColliders = 50;
    private const int HitsInSeparateFrames = 9;           // the first targets are damaged one per frame

    /// <summary>Apex of the cone, which extends along the forward direction.</summary>
    public Transform Origin { get; set; } = null!;

    /// <summary>Angle between the axis of the cone and its surface, in degrees.</summary>
    public float SectorAngle { get; init; } = 30;

    /// <summary>Seconds between two hits of the cone.</summary>
    public float ColiderRate { get; init; } = 0.2f;

    public LayerMask InteractedWith { get; init; } = Layers.Enemies;

    /// <summary>Effects on every target in the cone.</summary>
    public DamageZoneEffectBase[] DamageEffects { get; init; } = [];

    public Particles? Vfx { get; set; }

    /// <summary>Loop that plays during an attack.</summary>
    public AudioEvent? Sfx { get; init; }

    private IEnumerable<Wait>? _sweep;
    private Voice _sfxPlayer;
    private NonAllocArray<Collider>? _list;     // colliders found by the current query

    protected override IEnumerable<Wait> ActualAttack()
    {
        Vfx?.Play();
        _sfxPlayer.Stop();
        _sfxPlayer = HeldSounds.Play(this, Sfx);
        while (AsAttacker.IsCurrentTargetValid)
        {
            foreach (Wait wait in _sweep ??= DetectCollisions())
                yield return wait;
            yield return Wait.Seconds(ColiderRate);
        }
        StopEffects();
    }

    protected override void Dispose()
    {
        base.Dispose();
        ReleaseList();
        StopEffects();
    }

    protected override void DrawRange() => DebugManager.DrawWeaponRangeCone(Origin.Position, Origin.Forward, AttackRange, SectorAngle * 2);

    private IEnumerable<Wait> DetectCollisions()
    {
        _list = PoolingUtils.CollidersListPool.GetOrCreate(MaxColliders);
        _list.Count = Game.Current.Colliders.OverlapSphere(Origin.Position, AttackRange + 1, InteractedWith, _list.RawArray.AsSpan(0, MaxColliders));
        int detected = 0;
        for (int i = 0; i < _list?.Count; i++)          // null if a hit has killed the owner, for example by an explosion
        {
            Collider collider = _list[i];
            if (!collider.Exists() || !IsInCone(collider.Transform.Position))
                continue;
            collider.Object.GetInParents<IDamageable_Health>()?.TakeDamage(new DamageArgs(Damage, collider.Transform.Position));
            foreach (DamageZoneEffectBase effect in DamageEffects)
                effect.Detected(this, collider);
            detected++;
            if (detected <= HitsInSeparateFrames)
                yield return Wait.NextFrame;
        }
        ReleaseList();
    }

    private bool IsInCone(Vector3 point) =>
        MathF.Abs(Angles.Signed(Origin.Forward, (point - Origin.Position).Normalized(), Vector3.UnitY)) <= SectorAngle;

    private void ReleaseList()
    {
        if (_list is null)
            return;
        Array.Clear(_list.RawArray, 0, _list.Count);
        PoolingUtils.CollidersListPool.Release(_list);
        _list = null;
    }

    private void StopEffects()
    {
        Vfx?.Stop();
        _sfxPlayer.Stop();
        _sfxPlayer = default;
    }
}
