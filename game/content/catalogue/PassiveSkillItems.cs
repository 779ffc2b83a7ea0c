using static RowParts;
using static StatType;

/// <summary>Passive skills, which are always active once they are bought. They cost crystals.</summary>
public static class PassiveSkillItems
{
    private const int LastLevel = 10;

    public static ShopPassiveSkill[] Rows(ShopBuilding laboratory) =>
    [   // template, icon, name, laboratory level, crystals
        Passive(0, PassiveSkills.SolidWalls,   ItemSigns.SolidWalls,   "Solid Walls",   laboratory, 1,  20, "The command centre has {V} more health.", Pct("AdditionalHpPercentage", 0, 3, "V", Health)),
        Passive(1, PassiveSkills.Gunsmith,     ItemSigns.Gunsmith,     "Gunsmith",      laboratory, 2,  20, "Turrets do {V} more damage.", Pct("AdditionalBaseDamage", 0, 2, "V", DamagePercent)),
        Passive(2, PassiveSkills.ThickPlates,  ItemSigns.ThickPlates,  "Thick Plates",  laboratory, 3,  30, "Turrets have {V} more health.", Pct("AdditionalMaxHp", 0, 5, "V", Health)),
        Passive(3, PassiveSkills.Bounty,       ItemSigns.Bounty,       "Bounty",        laboratory, 4,  30, "Enemies pay {V} more gold.", Pct("AdditionalGoldReward", 0, 2, "V")),
        Passive(4, PassiveSkills.Warheads,     ItemSigns.Warheads,     "Warheads",      laboratory, 5,  40, "Skills do {V} more damage.", Pct("AdditionalSkillDamage", 0, 5, "V", DamagePercent)),
        Passive(5, PassiveSkills.QuickHands,   ItemSigns.QuickHands,   "Quick Hands",   laboratory, 6,  40, "Skill cooldowns: {V}.", Pct("AdditionalSkillCooldown", 0, -2, "V", Cooldown)),
        Passive(6, PassiveSkills.DeepReserves, ItemSigns.DeepReserves, "Deep Reserves", laboratory, 8,  50, "The base holds {V} more mana.", Pct("ExtraMaxMana", 0, 8, "V", ManaPercent)),
        Passive(7, PassiveSkills.LongShift,    ItemSigns.LongShift,    "Long Shift",    laboratory, 10, 60, "Building boosts last {V} longer.", Minutes("ExtraDuration", 0, 3, "V", Duration)),
    ];

    private static ShopPassiveSkill Passive(int id, Template template, Picture icon, string name, ShopBuilding laboratory, int laboratoryLevel, int price, string text,
        params FloatUpgrade<CustomStatData>[] values) => new()
    {
        Id = id,
        ItemName = name,
        PurchasePrice = price,
        Upgrades = values,
        ShopData = Unlocked(by: laboratory, laboratoryLevel, LastLevel, text, LinearPrices(10, 10, LastLevel), template, icon),
    };
}
