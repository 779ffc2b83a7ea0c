/// <summary>Sums up the health that enemies lose to turrets, to the main gun, and in all. A hit does not name its weapon, but nearly all weapons differ in their damage.</summary>
public sealed class DamageShares
{
    private const float BurnTick = 0.25f;           // seconds between two hits of a fire

    private readonly MainBuilding? _building = MainBuilding.Instance;          // of this battle
    private readonly Gun[] _turrets = [.. TurretSlot.Instances.Select(slot => slot.GunInSlot()).OfType<Gun>()];

    public DamageShares() => EnemyManager.EnemyAdded += Watch;

    public float OfTurrets { get; private set; }

    public float OfGun { get; private set; }

    public float All { get; private set; }

    private void Watch(Enemy enemy)
    {
        if (!_building.Exists())
        {
            EnemyManager.EnemyAdded -= Watch;           // the next battle has its own
            return;
        }
        float health = enemy.Stats.Health;
        enemy.DamageTaken += hit =>
        {
            float lost = health - enemy.Stats.Health;
            health = enemy.Stats.Health;
            All += lost;
            if (MainGun.Instance is { } gun && IsClose(hit.Damage, gun.damage))
                OfGun += lost;
            else if (Array.Exists(_turrets, turret => turret.Exists() && (IsClose(hit.Damage, turret.damage) || IsClose(hit.Damage, turret.skillDamage) || IsClose(hit.Damage, turret.damage * BurnTick))))
                OfTurrets += lost;
        };
    }

    private static bool IsClose(float damage, float other) => MathF.Abs(damage - other) < 0.001f * other;
}
