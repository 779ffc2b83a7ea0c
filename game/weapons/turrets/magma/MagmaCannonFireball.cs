using Orvane.Quellmark;

/// <summary>A lump of magma. It bursts at the first thing in its way, or where its arc ends, and leaves the ground burning.</summary>
public class MagmaCannonFireball : Fireball, IExplosiveProjectile
{
    /// <summary>Where lava looks for enemies. Its surface lies lower.</summary>
    public const float LavaHeight = 12;

    /// <summary>The fire that its blast lights on all whom it reaches.</summary>
    public OptionalField<BurnSettings> SetOnFireWhenHit { get; init; }

    /// <summary>For the blast alone: lava and fire go by <see cref="Projectile.Damage"/> all the same.</summary>
    public OptionalField<float> OverrideExplosionDamage { get; init; }

    /// <summary>Gives what it leaves behind its place and its size.</summary>
    public required SceneObject ImpactVfxPosition { get; init; }

    /// <summary>In seconds.</summary>
    public float LavaAreaDuration { get; init; }

    private bool _isExploded;

    /// <param name="Duration">In seconds.</param>
    /// <param name="Dps">Damage in each of them.</param>
    /// <param name="SetDpsByBaseDamage">The lump's own damage counts instead.</param>
    public readonly record struct BurnSettings(float Duration, float Dps = 0, bool SetDpsByBaseDamage = false);

    float IExplosiveProjectile.Radius => explosionRadius;

    float IExplosiveProjectile.Power => Power.Random;

    /// <summary>Bursts where it is, once.</summary>
    public new void Explode()
    {
        if (_isExploded)
            return;
        _isExploded = true;
        hitSound?.Play();
        Vector3 position = Transform.Position;
        float damage = OverrideExplosionDamage.IsEnabled ? OverrideExplosionDamage.Value : Damage;
        // Never at shields themselves: they are hit in place of those behind them.
        Explosion.Explode(new ExplosionArgs(position, damage, explosionRadius, Power.Random), Layers.Enemies, SetOnFireWhenHit.IsEnabled ? SetOnFire : null);
        SpawnImpactVfx();
        gfx?.LeaveTail();
        Release();
    }

    protected override void OnCollision(CastHit hit)
    {
        Transform.Position = hit.Point + (hit.Normal * Clearance);
        Explode();
    }

    protected override void SpawnImpact(CastHit hit) => Explode();

    /// <summary>Sets up what it leaves behind.</summary>
    protected virtual void SpawnMagmaImpact(SceneObject impact) => PourLava(impact, LavaAreaDuration);

    /// <summary>Nothing happens when the impact has no lava.</summary>
    protected void PourLava(SceneObject impact, float seconds)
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
