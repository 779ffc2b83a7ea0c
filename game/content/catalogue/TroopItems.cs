using static RowParts;
using static StatType;

/// <summary>Squads of troops.</summary>
public static class TroopItems
{
    private const int LastLevel = 10;

    public static ShopTroops[] Rows(ShopBuilding barracks) =>
    [   // name, squad, troop, icon, barracks level, gold, step price (at level 0, per level), energy, cool-down s, squad size (+1 every .. levels), health (at 0, per level), hits a second of one soldier, strength
        Troop(0, "Riflemen",     Squads.Advancing, Troops.Rifleman,     TroopIcons.Rifleman,     barracks, 1, 150,   100, 210,  4, 12, 3, every: 4,  75, 27, 1.5, P("Damage", 2.2, 1.05, "DMG", Damage), "{SIZE} soldiers. Enemies attack them before your turrets."),
        Troop(1, "Medics",       Squads.Following, Troops.Medic,        TroopIcons.Medic,        barracks, 2, 600,   100, 210,  3, 20, 2, every: 4,  110, 25,   0, P("HealPerSecond", 13, 2, "HEAL"),  "Follow another squad and heal {HEAL} health a second."),
        Troop(2, "Flame Squad",  Squads.Advancing, Troops.FlameTrooper, TroopIcons.FlameTrooper, barracks, 3, 1000, 150, 220,  5, 15, 2, every: 4,  220, 39,   7, P("Damage", 0.8, 0.35, "DMG", Damage),   "{SIZE} flame throwers. Their fire lasts 5 s, and shields don't stop it."),
        Troop(3, "Minigunners",  Squads.Advancing, Troops.Minigunner,   TroopIcons.Minigunner,   barracks, 5, 2400, 150, 220,  4, 14, 3, every: 4, 260, 42,   6, P("Damage", 4.2, 0.6, "DMG", Damage),     "{SIZE} soldiers with miniguns, twenty bullets in every burst."),
        Troop(4, "Heavy Walker", Squads.Advancing, Troops.HeavyWalker,  TroopIcons.HeavyWalker,  barracks, 8, 5000, 180, 260,  7, 30, 1, every: 5, 1200, 195,   4, P("Damage", 18, 1.4, "DMG", Damage),       "Two cannons on two legs. Squad size: {SIZE}."),
    ];

    /// <param name="every">Number of levels per additional soldier.</param>
    private static ShopTroops Troop(int id, string name, Template group, Template troop, Picture icon, ShopBuilding barracks, int barracksLevel, int price, int firstStep, int stepGrowth,
        int energy, int cooldown, int squadSize, int every, int health, int healthGrowth, double hitsPerSoldier, FloatUpgrade<CustomStatData> strength, string text) => new()
    {
        Id = id,
        ItemName = name,
        PurchasePrice = price,
        GroupPrefab = group,
        HitsPerSoldier = (float)hitsPerSoldier,
        Upgrades =
        [
            P("EnergyCost", energy, 0, stat: Energy),
            P("CooldownDuration", cooldown, 0, stat: Cooldown),
            P("SquadSize", squadSize, 1, "SIZE", every: every),
            P("Health", health, healthGrowth, stat: Health),
            strength,
        ],
        ShopData = Unlocked(by: barracks, barracksLevel, LastLevel, text, LinearPrices(firstStep, stepGrowth, LastLevel), troop, icon),
    };
}
