/// <summary>A turret, or one of its evolutions.</summary>
public sealed class ShopWeapon : ShopItemBase<Weapon>
{
    public Picture? GunSprite { get; init; }

    public int WaveUnlockCondition { get; init; }

    /// <summary>Of an evolution: the turret's level from which it can be chosen.</summary>
    public int LevelUnlockCondition { get; init; }

    public IReadOnlyList<int> LevelPrices { get; init; } = [];
    public IReadOnlyList<PriceGrowthRange> PriceGrowthRanges { get; init; } = [];

    public float BaseDamage { get; init; }
    public float DamageGrowth { get; init; }
    public float BaseHealth { get; init; }
    public float HealthGrowth { get; init; }

    /// <summary>In percent of the turret's damage.</summary>
    public float BaseSkillDamage { get; init; }

    public float SkillDamageGrowth { get; init; }
    public float SkillDamageCap { get; init; }
    public float SkillCooldown { get; init; }
    public float SkillDuration { get; init; }

    public string SkillName { get; init; } = "";
    public string SkillDescription { get; init; } = "";
    public string WeaponDescription { get; init; } = "";

    /// <summary>The evolutions: left, then right.</summary>
    public IReadOnlyList<ShopWeapon> Upgrades { get; init; } = [];

    /// <summary>Of an evolution: the turret that it goes back to. Set by that turret's row, which makes the evolutions first.</summary>
    public ShopWeapon? DownGrade { get; set; }
}
