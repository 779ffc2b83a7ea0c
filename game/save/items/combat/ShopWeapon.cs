/// <summary>Turret or one of its evolutions.</summary>
public sealed class ShopWeapon : ShopItemBase<Weapon>
{
    public Picture? GunSprite { get; init; }

    public int WaveUnlockCondition { get; init; }

    /// <summary>Turret level that is required for this evolution.</summary>
    public int LevelUnlockCondition { get; init; }

    public IReadOnlyList<int> LevelPrices { get; init; } = [];
    public IReadOnlyList<PriceGrowthRange> PriceGrowthRanges { get; init; } = [];

    public float BaseDamage { get; init; }
    public float DamageGrowth { get; init; }

    /// <summary>Number of bullets, rockets or enemies among which one shot strikes, each with the full damage. The panels show it beside the damage.</summary>
    public int HitsPerShot { get; init; } = 1;

    /// <summary>Typical number of hits per second in a crowd, measured by the benchmark hit-rates. A hit that takes only half of the damage, because the enemy dies, counts half.</summary>
    public float HitsPerSecond { get; init; }

    public float BaseHealth { get; init; }
    public float HealthGrowth { get; init; }

    /// <summary>Damage of the skill, in percent of the turret's damage.</summary>
    public float BaseSkillDamage { get; init; }

    public float SkillDamageGrowth { get; init; }
    public float SkillDamageCap { get; init; }
    public float SkillCooldown { get; init; }
    public float SkillDuration { get; init; }

    public string SkillName { get; init; } = "";

    // These contain names in braces that are not replaced yet.
    public string SkillDescriptionTemplate { get; init; } = "";
    public string WeaponDescriptionTemplate { get; init; } = "";

    /// <summary>Left and right evolution.</summary>
    public IReadOnlyList<ShopWeapon> Upgrades { get; init; } = [];

    /// <summary>Turret to which this evolution can be reset. Set by the turret's catalogue row, which creates the evolutions first.</summary>
    public ShopWeapon? DownGrade { get; set; }

    public override string TypeDisplayString => "Weapon";

    protected override EquipableItemsContainer<Weapon> InventoryItemsContainer => Storage.Inventory.Weapons;

    public int WeaponLevel() => ProgressManager.Instance.GetWeaponLevel(Id);

    public float WeaponDamage(int level) => BaseDamage + (DamageGrowth * level);

    public float DamagePerSecond(int level) => WeaponDamage(level) * HitsPerSecond;

    public float WeaponHealth(int level) => BaseHealth + (HealthGrowth * level);

    public float SkillDamagePercent(int level) => Math.Min(SkillDamageCap, BaseSkillDamage + (SkillDamageGrowth * level));

    public float SkillDamage(int level) => WeaponDamage(level) * (SkillDamagePercent(level) / 100);

    /// <summary>Always 0, because the skills of turrets have only a cooldown.</summary>
    public float ManaCost(int level) => 0;

    public override int LevelPrice(int currentLevel) => PriceGrowthRange.LevelPrice(LevelPrices, PriceGrowthRanges, currentLevel);

    public string WeaponDescription(int level) => Describe(WeaponDescriptionTemplate, level);

    public string SkillDescription(int level) => Describe(SkillDescriptionTemplate, level);

    protected override string GetDescritionInternal(int level) => WeaponDescription(level);

    private string Describe(string template, int level) => template
        .Fill("DUR", ItemText.Yellow(SkillDuration))
        .Fill("DMG", ItemText.Yellow(WeaponDamage(level)))
        .Fill("SDMG", ItemText.Yellow(SkillDamagePercent(level)));
}
