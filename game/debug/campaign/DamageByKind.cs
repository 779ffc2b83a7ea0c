/// <summary>Sums up the damage to turrets by kind of enemy. A hit does not name its enemy, but nearly all kinds differ in their damage.</summary>
public sealed class DamageByKind
{
    private readonly Dictionary<(float Damage, bool IsExplosion), string> _kinds = [];

    public DamageByKind()
    {
        foreach (Structure turret in TurretSlot.Instances.Select(slot => slot.GunInSlot()).OfType<Structure>())
        {
            float health = turret.CurrentHealth;
            turret.HealthChanged += change => health = MathF.Max(health, change.NewValue);        // repairs
            turret.DamageTaken += hit =>
            {
                if (hit.Damage > 0)
                    Add(hit, MathF.Min(health, hit.Damage) / turret.MaxHealth);
                health = turret.CurrentHealth;
            };
        }
    }

    /// <summary>Real time at which a turret was first hit. Null: none was.</summary>
    public double? FirstHit { get; private set; }

    /// <summary>Damage by the name of the enemy, as a multiple of a turret's health.</summary>
    public Dictionary<string, float> Dealt { get; } = [];

    private void Add(in DamageArgs hit, float share)
    {
        FirstHit ??= Game.Current.Clock.RealNow;
        if (!_kinds.TryGetValue((hit.Damage, hit.IsExplosionDamage), out string? kind) && Find(hit) is { } enemy)
            _kinds[(hit.Damage, hit.IsExplosionDamage)] = kind = enemy.Object.Name.Replace("enemy/", "", StringComparison.Ordinal);
        kind ??= "others";
        Dealt[kind] = Dealt.GetValueOrDefault(kind) + share;
    }

    private static Enemy? Find(DamageArgs hit) => EnemyManager.Instance?.ActiveEnemies.FirstOrDefault(enemy =>
        (enemy is RangedEnemy or ExplosiveEnemy) == hit.IsExplosionDamage && (enemy.Stats.Damage == hit.Damage || (enemy.Effects.IsPoisoned && enemy.Stats.Damage / 2 == hit.Damage)));
}
