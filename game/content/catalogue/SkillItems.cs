using static RowParts;
using static SkillCastType;

/// <summary>Active skills.</summary>
public static class SkillItems
{
    private const int LastLevel = 10;
    private const SkillCastType Line = SkillCastType.Line;          // avoids a conflict with other types named Line
    private const SkillCastType TurretSlot = SkillCastType.TurretSlot;

    public static ShopSkill[] Rows(ShopBuilding station) =>
    [   // template, icon, name, station level, gold, step price (at level 0, per level), mana (at 0, per level), cool-down s, aim
        Skill(0,  StrikeSkills.RocketStrike, StrikeIcons.RocketStrike, "Rocket Strike",   station, 1,  150,    100,  80,  37, 1, 12, Position,         "A rocket does {DMG} damage, also behind shields.", P("Damage", 90, 220, "DMG")),
        Skill(1,  BuffSkills.Repair,         ItemSigns.Repair,         "Repair",          station, 1,  300,    100,  80,  18, 1, 15, TurretSlot,       "Gives a turret {HEAL} of its health back.", Pct("HealHpPercentage", 34, 7, "HEAL", max: 100)),
        Skill(2,  StrikeSkills.MineField,    StrikeIcons.MineField,    "Mine Field",      station, 2,  450,    100,  80,  36, 0, 16, Line,             "A row of mines, {DMG} damage each. They wait {DUR} s, then go off.", P("Damage", 60, 290, "DMG"), P("MinesLifetime", 20, 0, "DUR")),
        Skill(3,  StrikeSkills.Bombardment,  StrikeIcons.Bombardment,  "Bombardment",     station, 3,  700,    100,  80,  52, 0, 20, Line,             "A row of bombs, {DMG} damage each.", P("Damage", 50, 190, "DMG")),
        Skill(4,  BuffSkills.Overcharge,     ItemSigns.Overcharge,     "Overcharge",      station, 4,  1000,   100,  80,  46, 2, 24, Activate,         "Turrets do {DMG} more damage for {DUR} s.", Pct("DamageIncrease", 36, 8, "DMG"), P("Duration", 15, 0, "DUR")),
        Skill(5,  LandedSkills.EnergyDome,   LandedIcons.EnergyDome,   "Energy Dome",     station, 5,  1400,   100,  80,  54, 3, 40, Activate,         "A dome over the base stops shots, up to {HP} damage. Good against large bugs.", P("Health", 1000, 330, "HP")),
        Skill(6,  StrikeSkills.Napalm,       StrikeIcons.Napalm,       "Napalm",          station, 6,  2200,  150, 120,  61, 1, 22, Line,             "A line of fire for {DUR} s, {DMG} damage a second. Stops fast packs.", P("Damage", 60, 40, "DMG"), P("FireLifetime", 6, 0, "DUR")),
        Skill(7,  StrikeSkills.Meteor,       StrikeIcons.Meteor,       "Meteor",          station, 7,  2800,  150, 120,  54, 1, 24, Position,         "A meteor does {DMG} damage to a whole crowd.", P("Damage", 800, 330, "DMG")),
        Skill(8,  LandedSkills.Bunker,       LandedIcons.Bunker,       "Bunker",          station, 8,  3400,  150, 120,  69, 1, 45, PositionInSquare, "A bunker with a gun draws attacks, up to {HP} damage.", P("ShootDamage", 14, 5), P("LandExplosionDamage", 240, 100), P("Health", 900, 400, "HP")),
        Skill(9,  BuffSkills.Rampage,        ItemSigns.Rampage,        "Rampage",         station, 9,  4000,  150, 120,  40, 1, 45, Activate,         "Turrets fire up to twice as fast for {DUR} s.", P("Duration", 16, 1, "DUR", every: 2)),
        Skill(10, StrikeSkills.IceMissile,   StrikeIcons.IceMissile,   "Ice Missile",     station, 10, 4600,  150, 120,  31, 1, 20, Position,         "Freezes a crowd, even giants, and does {DMG} damage.", P("Damage", 310, 95, "DMG")),
        Skill(11, LandedSkills.DropPod,      LandedIcons.DropPod,      "Drop Pod",        station, 11, 5400,  180, 160,  75, 1, 50, PositionInSquare, "Four soldiers drop in and draw attacks, {HP} health each.", P("LandExplosionDamage", 240, 100), P("TroopsHealth", 500, 100, "HP"), P("TroopsShotDamage", 13, 4)),
        Skill(12, StrikeSkills.HeavyBomb,    StrikeIcons.HeavyBomb,    "Heavy Bomb",      station, 12, 6200,  180, 160,  48, 1, 35, Position,         "One huge bomb does {DMG} damage.", P("Damage", 1300, 360, "DMG")),
        Skill(13, LandedSkills.FieldShield,  LandedIcons.FieldShield,  "Field Shield",    station, 13, 7000,  180, 160,  28, 1, 45, PositionInSquare, "A dome for any spot. Stops shots for {DUR} s, up to {HP} damage.", P("LandExplosionDamage", 700, 180), P("Health", 2000, 340, "HP"), P("Duration", 20, 0, "DUR")),
        Skill(14, LandedSkills.FieldTurret,  LandedIcons.FieldTurret,  "Field Turret",    station, 14, 8000,  180, 160,  69, 1, 50, PositionInSquare, "Fires {AMMO} bullets, {DMG} damage each, and draws attacks.", P("ShootDamage", 25, 6, "DMG"), P("Health", 900, 240), P("MaxAmo", 300, 30, "AMMO")),
        Skill(15, StrikeSkills.RocketStorm,  StrikeIcons.RocketStorm,  "Rocket Storm",    station, 16, 10000, 180, 160,  47, 1, 60, Position,         "{COUNT} rockets, {DMG} damage each.", P("Damage", 550, 160, "DMG"), P("RocketsCount", 8, 1, "COUNT", every: 2), P("HitAreaRadius", StrikeShots.StormRadius, 0)),
    ];

    private static ShopSkill Skill(int id, Template template, Picture icon, string name, ShopBuilding station, int stationLevel, int price, int firstStep, int stepGrowth,
        float mana, float manaGrowth, float cooldown, SkillCastType aim, string text, params FloatUpgrade[] values) => new()
    {
        Id = id,
        ItemName = name,
        PurchasePrice = price,
        FlatManaCost = true,
        BaseManaCost = mana,
        ManaCostGrowth = manaGrowth,
        BaseCooldown = cooldown,
        CastType = aim,
        Upgrades = values,
        ShopData = Unlocked(by: station, stationLevel, LastLevel, text, LinearPrices(firstStep, stepGrowth, LastLevel), template, icon),
    };
}
