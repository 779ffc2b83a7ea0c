/// <summary>Magma projectile. Explodes at its first hit or at the end of its arc, and leaves burning ground.</summary>
public class MagmaCannonFireball : Fireball, IExplosiveProjectile
{
    /// <summary>Height at which lava looks for enemies, above its visible surface.</summary>
    public const float LavaHeight = 12;

    /// <summary>Fire on every enemy that the explosion reaches.</summary>
    public OptionalField<BurnSettings> SetOnFireWhenHit { get; init; }

    /// <summary>Damage of the explosion only. Lava and fire use <see cref="Projectile.Damage"/>.</summary>
    public OptionalField<float> OverrideExplosionDamage { get; init; }

    /// <summary>Position and scale of the impact effect.</summary>
    public required SceneObject ImpactVfxPosition { get; init; }

    /// <summary>Duration in seconds.</summary>
    public float LavaAreaDuration { get; init; }

    private bool _isExploded;

    /// <param name="Duration">Seconds.</param>
    /// <param name="Dps">Damage per second.</param>
    /// <param name="SetDpsByBaseDamage">True: uses the damage of the projectile instead of <paramref name="Dps"/>.</param>
    public readonly record struct BurnSettings(float Duration, float Dps = 0, bool SetDpsByBaseDamage = false);

    float IExplosiveProjectile.Radius => explosionRadius;

    float IExplosiveProjectile.Power => Power.Random;

    /// <summary>Explodes at the current position. Further calls have no effect.</summary>
    public new void Explode()
    {
        if (_isExploded)
            return;
        _isExploded = true;
        hitSound?.PlayAt(Transform.Position);
        Vector3 position = Transform.Position;
        float damage = OverrideExplosionDamage.IsEnabled ? OverrideExplosionDamage.Value : Damage;
        // Shields are not on these layers: they are hit instead of targets behind them.
        Explosion.Explode(new ExplosionArgs(position, damage, explosionRadius, Power.Random), Layers.Enemies, SetOnFireWhenHit.IsEnabled ? SetOnFire : null);
        SpawnImpactVfx();
        gfx?.DetachParticles();
        Release();
    }

    protected override void OnCollision(CastHit hit)
    {
        Transform.Position = hit.Point + (hit.Normal * Clearance);
        Explode();
    }

    protected override void SpawnImpact(CastHit hit) => Explode();

    /// <summary>Initialises the impact effect.</summary>
    protected virtual void SpawnMagmaImpact(SceneObject impact) => StartLava(impact, LavaAreaDuration);

    /// <summary>Starts the lava of an impact effect, if it has any.</summary>
    protected void StartLava(SceneObject impact, float seconds)
    {
        if (impact.Get<LavaArea>() is not { } lava)
            return;
        impact.Transform.Position = impact.Transform.Position.WithY(LavaHeight);
        lava.FireDps = Damage;
        lava.Initialize(seconds);
    }

    private void SpawnImpactVfx()
    {
        if (impactVfxPrefab is null)
            return;
        SceneObject impact = impactVfxPrefab.Instantiate(ImpactVfxPosition.Transform.Position, Quaternion.Identity);
        impact.Transform.SetLossyScale(ImpactVfxPosition.Transform.Scale);
        SpawnMagmaImpact(impact);
    }

    private void SetOnFire(Collider reached)
    {
        BurnSettings burn = SetOnFireWhenHit.Value;
        reached.Object.GetInParents<Enemy>()?.Burn(burn.Duration, burn.SetDpsByBaseDamage ? Damage : burn.Dps);
    }
}
