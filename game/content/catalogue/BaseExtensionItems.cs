using static RowParts;
using static StatType;

/// <summary>Extensions of the base.</summary>
public static class BaseExtensionItems
{
    private const int LastLevel = 10;

    public static ShopBaseExtension[] Rows(ShopBuilding station) =>
    [   // template, name, station level, gold, step price (at level 0, per level)
        Extension(0,  ExtensionModules.ArmourBelt,      "Armour Belt",     station, 3,  600,  60,  80,  "The command centre has {V} more health.", P("CommandCenterAdditionalHp", 3000, 1500, "V", Health)),
        Extension(1,  ExtensionModules.BarrelCooler,    "Barrel Cooler",   station, 3,  900,  100, 150, "The main gun does {V} more damage.", Pct("AdditionalCommandCenterDamage", 12, 3, "V", DamagePercent)),
        Extension(2,  ExtensionModules.DomeAmplifier,   "Dome Amplifier",  station, 5,  1000, 100, 150, "The Energy Dome has {V} more health.", Pct("AdditionalShieldMaxHp", 40, 15, "V", Health)),
        Extension(3,  ExtensionModules.ManaCell,        "Mana Cell",       station, 5,  1500, 150, 150, "The base holds {V} more mana.", Pct("ExtraMaxMana", 18, 6, "V", ManaPercent)),
        Extension(4,  ExtensionModules.TurretPlating,   "Turret Plating",  station, 6,  2000, 200, 260, "Turrets have {V} more health.", Pct("AdditionalMaxHp", 10, 8, "V", Health)),
        Extension(5,  ExtensionModules.FireControl,     "Fire Control",    station, 8,  2800, 200, 260, "Turrets do {V} more damage.", Pct("AdditionalBaseDamage", 4, 2, "V", DamagePercent)),
        Extension(6,  ExtensionModules.RangeFinder,     "Range Finder",    station, 8,  2800, 200, 260, "Turrets reach {V} farther. Good against bugs that shoot from afar.", Pct("AdditionalAttackRange", 8, 2, "V", Radius)),
        Extension(7,  ExtensionModules.ManaSaver,       "Mana Saver",      station, 10, 3500, 250, 300, "Mana costs of skills: {V}.", Pct("AdditionalSkillManaCost", -12, -2, "V", ManaPercent)),
        Extension(8,  ExtensionModules.WarheadBay,      "Warhead Bay",     station, 11, 4000, 250, 300, "Skills do {V} more damage.", Pct("AdditionalSkillDamage", 16, 4, "V", DamagePercent)),
        Extension(9,  ExtensionModules.CoolantLoop,     "Coolant Loop",    station, 12, 4500, 250, 300, "Skill cooldowns: {V}.", Pct("AdditionalSkillCooldown", -10, -2, "V", Cooldown)),
        Extension(10, ExtensionModules.ScrapCollector,  "Scrap Collector", station, 14, 5500, 250, 300, "Enemies pay {V} more gold.", Pct("AdditionalGoldReward", 10, 2, "V")),
    ];

    private static ShopBaseExtension Extension(int id, Template template, string name, ShopBuilding station, int stationLevel, int price, int firstStep, int stepGrowth,
        string text, params FloatUpgrade<CustomStatData>[] values) => new()
    {
        Id = id,
        ItemName = name,
        PurchasePrice = price,
        Upgrades = values,
        ShopData = Unlocked(by: station, stationLevel, LastLevel, text, LinearPrices(firstStep, stepGrowth, LastLevel), template, new ModelPicture(name, template) { Pitch = 35 }),
    };
}
