using static RowParts;

/// <summary>The turrets, and what each can become.</summary>
public static class TurretItems
{
    private const int EvolutionLevel = 10;

    public static ShopWeapon[] Rows() =>
    [   // S: template, name, damage (at level 0, per level), health (the same), skill damage in % (at 0, per level, at most), cool-down s, duration s
        Turret(0, wave: 0, price: 0, crystals: 100, "Its shells burst among the enemies.", "Cannonball",
            "A heavy ball explodes at every enemy that it passes.",
            S(CannonTurrets.Base,      "Cannon",                3.1,   1.35, 150, 40,  180,  4,  360, 24),
            S(CannonTurrets.Left,      "Heavy Cannon",          3.2,   1.44, 150, 40,  240,  5,  480, 24),
            S(CannonTurrets.Right,     "Siege Cannon",         4.2,   1.7, 225, 60,  150,  3,  300, 28)),
        Turret(1, wave: 2, price: 400, crystals: 100, "Fires short bursts.", "Bullet Storm",
            "Fires without a pause for {DUR} s.",
            S(MachineGunTurrets.Base,  "Machine Gun",         1.8,  .8, 150, 40,  190,  4,  380, 25, 5),
            S(MachineGunTurrets.Left,  "Twin Machine Gun",    1.2,  .5, 150, 40,  190,  4,  380, 25, 5),
            S(MachineGunTurrets.Right, "Triple Machine Gun",   .9,  .4, 225, 60,  160,  3,  320, 28, 5)),
        Turret(2, wave: 4, price: 700, crystals: 100, "Many pellets, short reach.", "Pellet Wall",
            "Fills a whole cone with pellets.",
            S(ShotgunTurrets.Base,     "Shotgun",             3.6, 1.5, 210, 56,  160,  3,  320, 24),
            S(ShotgunTurrets.Left,     "Scatter Gun",         3.2, 1.4, 210, 56,  110,  2,  220, 26),
            S(ShotgunTurrets.Right,    "Double Shotgun",      2.1,  .9, 300, 80,   90,  2,  180, 28)),
        Turret(3, wave: 7, price: 1000, crystals: 100, "Slow, precise, strong.", "Heavy Bolt",
            "A bolt that pierces everything in its line.",
            S(CrossbowTurrets.Base,    "Crossbow",             14,   5.9, 150, 40,  250,  5,  500, 22),
            S(CrossbowTurrets.Left,    "Barbed Crossbow",      16,  7.2, 150, 40,   60,  1,  120, 28)
                with { Skill = ("Bolt Fan", "A fan of bolts that stick and burst.") },
            S(CrossbowTurrets.Right,   "Triple Crossbow",     1.89,   .84, 225, 60,  450,  9,  900, 32)
                with { Skill = ("Rail Beam", "A charged beam that pierces everything in its line.") }),
        Turret(4, wave: 10, price: 1400, crystals: 150, "Burns everything close in front of it.", "Inferno",
            "A longer and wider flame for {DUR} s.",
            S(FlameTurrets.Base,       "Flame Thrower",         .34,  .14, 240, 64,  140,  3,  280, 28, 4),
            S(FlameTurrets.Left,       "Blowtorch",           .37, .16, 240, 64,  140,  3,  280, 28, 4),
            S(FlameTurrets.Right,      "Furnace",               .29, .12, 330, 88,  100,  2,  200, 30, 5)),
        Turret(5, wave: 13, price: 2000, crystals: 150, "Lobs shells across the whole field.", "Cluster Shell",
            "A shell that splits above the spot.",
            S(MortarTurrets.Base,      "Mortar",               4.7, 2, 120, 32,  350,  7,  700, 30),
            S(MortarTurrets.Left,      "Heavy Mortar",         7.5, 3.2, 120, 32,  300,  6,  600, 30),
            S(MortarTurrets.Right,     "Drum Mortar",         2.87, 1.23, 180, 48,  200,  4,  400, 34)),
        Turret(6, wave: 17, price: 2600, crystals: 150, "Its shots chill enemies until they freeze.", "Frost Blast",
            "Freezes a crowd.",
            S(IceTurrets.Base,         "Ice Cannon",           9.1,   3.9, 150, 40,  150,  3,  300, 26),
            S(IceTurrets.Left,         "Splinter Cannon",     1.7,  .7, 150, 40,  220,  4,  440, 28),
            S(IceTurrets.Right,        "Glacier Cannon",      2.38, 1.06, 225, 60,  330,  7,  660, 28)),
        Turret(7, wave: 21, price: 3500, crystals: 150, "Lightning that jumps on and stuns.", "Discharge",
            "Shocks everything around the spot.",
            S(TeslaTurrets.Base,       "Tesla Coil",           17,  7.6, 150, 40,  100,  2,  200, 32),
            S(TeslaTurrets.Left,       "Chain Coil",           11.9,  5.1, 150, 40,  200,  4,  400, 32),
            S(TeslaTurrets.Right,      "Storm Coil",            4.1,   1.8, 225, 60,  300,  6,  600, 32)),
        Turret(8, wave: 26, price: 4500, crystals: 250, "Salvos of homing rockets.", "Split Rockets",
            "A salvo that splits in the air.",
            S(RocketTurrets.Base,      "Rocket Launcher",       2.42, 1.06, 120, 32,   90,  2,  180, 30),
            S(RocketTurrets.Left,      "Rocket Rack",         5.6, 2.36, 120, 32,   35, .5,   70, 32),
            S(RocketTurrets.Right,     "Rocket Battery",        1.77, .75, 180, 48,   40, .5,   80, 38)
                with { Skill = ("Barrage", "Two dozen rockets come down on the spot.") }),
        Turret(9, wave: 31, price: 6000, crystals: 250, "Poisoned enemies take double damage.", "Acid Pool",
            "Leaves a pool that poisons all who cross it.",
            S(PoisonTurrets.Base,      "Poison Gun",          2.45, 1.05, 150, 40,   85,  2,  170, 30),
            S(PoisonTurrets.Left,      "Acid Gun",              2.61, 1.06, 150, 40,   65,  1,  130, 30),
            S(PoisonTurrets.Right,     "Toxic Sprayer",         3.4, 1.44, 225, 60,  100,  2,  200, 34, 5)
                with { Skill = ("Toxic Spray", "Sprays a cone of acid for {DUR} s.") }),
        Turret(10, wave: 37, price: 8000, crystals: 250, "Its fireballs leave burning ground.", "Eruption",
            "Fireballs rain on the spot.",
            S(MagmaTurrets.Base,       "Magma Cannon",        1.74, .73, 150, 40,   40, .5,   80, 36),
            S(MagmaTurrets.Left,       "Cinder Cannon",         5.8, 2.42, 150, 40,   25, .5,   50, 36),
            S(MagmaTurrets.Right,      "Volcano",               2.44,   1.06, 225, 60,   45, .5,   90, 38)
                with { Skill = ("Eruption", "Fireballs rise and fall on the enemies, wherever they are.") }),
        Turret(11, wave: 44, price: 10000, crystals: 250, "Fast, heavy shots.", "Overload",
            "One beam with everything it has.",
            S(PlasmaTurrets.Base,      "Plasma Gun",           2.8, 1.2, 150, 40, 1000, 20, 2000, 26),
            S(PlasmaTurrets.Left,      "Plasma Lance",         7.8, 3.4, 150, 40,  420,  8,  840, 28),
            S(PlasmaTurrets.Right,     "Plasma Projector",     13,  5.4, 225, 60,   20, .5,   40, 34, 5)
                with { Skill = ("Overload", "Drags a beam through the crowd for {DUR} s.") }),
    ];

    private static Form S(Template template, string name, double damage, double damageGrowth, double health, double healthGrowth,
        double skillDamage, double skillDamageGrowth, double skillDamageCap, double cooldown, double duration = 0) =>
        new(template, name, (float)damage, (float)damageGrowth, (float)health, (float)healthGrowth,
            (float)skillDamage, (float)skillDamageGrowth, (float)skillDamageCap, (float)cooldown, (float)duration);

    /// <param name="price">In gold.</param>
    /// <param name="crystals">What an evolution costs.</param>
    private static ShopWeapon Turret(int id, int wave, int price, int crystals, string text, string skill, string skillText, Form form, Form left, Form right)
    {
        ShopWeapon turret = Make(form, price, [Make(left, crystals, []), Make(right, crystals, [])]);
        foreach (ShopWeapon evolution in turret.Upgrades)
            evolution.DownGrade = turret;
        return turret;

        ShopWeapon Make(Form form, int price, ShopWeapon[] evolutions) => new()
        {
            Id = id,
            ItemName = form.Name,
            PurchasePrice = price,
            WaveUnlockCondition = wave,
            LevelUnlockCondition = EvolutionLevel,
            LevelPrices = LinearPrices(80, 20, 11),
            PriceGrowthRanges = GrowthRanges((12, 30, 30), (31, null, 60)),
            BaseDamage = form.Damage,
            DamageGrowth = form.DamageGrowth,
            BaseHealth = form.Health,
            HealthGrowth = form.HealthGrowth,
            BaseSkillDamage = form.SkillDamage,
            SkillDamageGrowth = form.SkillDamageGrowth,
            SkillDamageCap = form.SkillDamageCap,
            SkillCooldown = form.Cooldown,
            SkillDuration = form.Duration,
            SkillName = form.Skill?.Name ?? skill,
            SkillDescriptionTemplate = (form.Skill?.Text ?? skillText) + " {SDMG}% of the turret's damage.",
            WeaponDescriptionTemplate = text,
            Upgrades = evolutions,
            ShopData = new ShopData
            {
                Description = text,
                PrefabsReferences = [form.Template],
                MinWaveToUnlock = new(wave),
                LevelPrices = LinearPrices(80, 20, 11),
                PriceGrowthRanges = GrowthRanges((11, 29, 30), (30, null, 60)),        // the same prices, by the rule that counts levels from one less
            },
        };
    }

    private sealed record Form(Template Template, string Name, float Damage, float DamageGrowth, float Health, float HealthGrowth,
        float SkillDamage, float SkillDamageGrowth, float SkillDamageCap, float Cooldown, float Duration)
    {
        /// <summary>Where it does something else than that of its family.</summary>
        public (string Name, string Text)? Skill { get; init; }
    }
}
