using static RowParts;
using static SkillCastType;

/// <summary>Active skills.</summary>
public static class SkillItems
{
    private const int LastLevel = 20;
    private const SkillCastType Line = SkillCastType.Line;          // avoids a conflict with other types named Line
    private const SkillCastType TurretSlot = SkillCastType.TurretSlot;

    public static ShopSkill[] Rows(ShopBuilding station) =>
    [   // template, icon, name, station level, gold, step price (at level 0, per level), mana (at 0, per level), cool-down s, aim
        Skill(0,  StrikeSkills.RocketStrike, StrikeIcons.RocketStrike, "Rocket Strike",   station, 1,  150,    80, 40,  28, 2, 12, Position,         "A rocket does {DMG} damage where it lands.", P("Damage", 90, 110, "DMG")),
        Skill(1,  BuffSkills.Repair,         ItemSigns.Repair,         "Repair",          station, 1,  300,    80, 40,  16, 1, 15, TurretSlot,       "Gives a turret {HEAL} of its health back.", Pct("HealHpPercentage", 32, 3, "HEAL", max: 100)),
        Skill(2,  StrikeSkills.MineField,    StrikeIcons.MineField,    "Mine Field",      station, 2,  450,    80, 40,  30, 2, 18, Line,             "A row of mines, {DMG} damage each. They wait {DUR} s, then go off.", P("Damage", 70, 80, "DMG"), P("MinesLifetime", 20, 0, "DUR")),
        Skill(3,  StrikeSkills.Bombardment,  StrikeIcons.Bombardment,  "Bombardment",     station, 3,  700,    80, 40,  33, 2, 25, Line,             "A row of bombs, {DMG} damage each.", P("Damage", 55, 65, "DMG")),
        Skill(4,  BuffSkills.Overcharge,     ItemSigns.Overcharge,     "Overcharge",      station, 4,  1000,   80, 40,  38, 2, 30, Activate,         "Turrets do {DMG} more damage for {DUR} s.", Pct("DamageIncrease", 37, 3, "DMG"), P("Duration", 15, 0, "DUR")),
        Skill(5,  LandedSkills.EnergyDome,   LandedIcons.EnergyDome,   "Energy Dome",     station, 5,  1400,   80, 40,  50, 2, 40, Activate,         "A dome over the base takes {HP} damage.", P("Health", 400, 250, "HP")),
        Skill(6,  StrikeSkills.Napalm,       StrikeIcons.Napalm,       "Napalm",          station, 6,  2200,  100, 50,  53, 2, 25, Line,             "A line of fire for {DUR} s, {DMG} damage a second.", P("Damage", 20, 18, "DMG"), P("FireLifetime", 6, 0, "DUR")),
        Skill(7,  StrikeSkills.Meteor,       StrikeIcons.Meteor,       "Meteor",          station, 7,  2800,  100, 50,  45, 1, 30, Position,         "A meteor does {DMG} damage to a whole crowd.", P("Damage", 160, 200, "DMG")),
        Skill(8,  LandedSkills.Bunker,       LandedIcons.Bunker,       "Bunker",          station, 8,  3400,  100, 50,  62, 2, 45, PositionInSquare, "A bunker with a machine gun drops in and holds out for {HP} damage.", P("ShootDamage", 4, 3), P("LandExplosionDamage", 60, 60), P("Health", 300, 150, "HP")),
        Skill(9,  BuffSkills.Rampage,        ItemSigns.Rampage,        "Rampage",         station, 9,  4000,  100, 50,  27, 2, 45, Activate,         "Turrets fire twice as fast for {DUR} s.", P("Duration", 16, 1, "DUR", every: 4)),
        Skill(10, StrikeSkills.IceMissile,   StrikeIcons.IceMissile,   "Ice Missile",     station, 10, 4600,  100, 50,  18, 2, 20, Position,         "Freezes a crowd and does {DMG} damage.", P("Damage", 60, 60, "DMG")),
        Skill(11, LandedSkills.DropPod,      LandedIcons.DropPod,      "Drop Pod",        station, 11, 5400,  110, 60,  62, 2, 50, PositionInSquare, "Four soldiers drop in and hold the spot, {HP} health each.", P("LandExplosionDamage", 60, 60), P("TroopsHealth", 100, 70, "HP"), P("TroopsShotDamage", 3, 2.5)),
        Skill(12, StrikeSkills.HeavyBomb,    StrikeIcons.HeavyBomb,    "Heavy Bomb",      station, 12, 6200,  110, 60,  35, 2, 35, Position,         "One huge bomb does {DMG} damage.", P("Damage", 200, 240, "DMG")),
        Skill(13, LandedSkills.FieldShield,  LandedIcons.FieldShield,  "Field Shield",    station, 13, 7000,  110, 60,  15, 2, 45, PositionInSquare, "A dome for any spot on the field. Takes {HP} damage or lasts {DUR} s.", P("LandExplosionDamage", 120, 120), P("Health", 400, 250, "HP"), P("Duration", 20, 0, "DUR")),
        Skill(14, LandedSkills.FieldTurret,  LandedIcons.FieldTurret,  "Field Turret",    station, 14, 8000,  110, 60,  56, 2, 50, PositionInSquare, "A minigun drops in with {AMMO} bullets, {DMG} damage each.", P("ShootDamage", 5, 4, "DMG"), P("Health", 300, 150), P("MaxAmo", 300, 15, "AMMO")),
        Skill(15, StrikeSkills.RocketStorm,  StrikeIcons.RocketStorm,  "Rocket Storm",    station, 16, 10000, 110, 60,  34, 2, 60, Position,         "{COUNT} rockets, {DMG} damage each.", P("Damage", 90, 105, "DMG"), P("RocketsCount", 8, 1, "COUNT", every: 4), P("HitAreaRadius", 15, 0)),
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
