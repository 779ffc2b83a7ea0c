using static RowParts;

/// <summary>Turrets and their evolutions.</summary>
public static class TurretItems
{
    private const int EvolutionLevel = 7;

    /// <summary>Level that no player reaches.</summary>
    private const int HighestLevel = 200;

    public static ShopWeapon[] Rows() =>
    [   // S: template, name, damage (at level 0, per level), health (the same), hits a second in a crowd, skill damage in % (at 0, per level, at most), cool-down s, duration s
        Turret(0, wave: 0, price: 0, crystals: 100, "A shell every two seconds, which bursts among the enemies.", "Cannonball",
            "A heavy ball blasts a few enemies on its way and ends in a larger explosion.",
            S(CannonTurrets.Base,      "Cannon",             3.2, 1.35, 150, 40,  2.4,  400,    9,  800, 24),
            S(CannonTurrets.Left,      "Heavy Cannon",       3.2, 1.45, 150, 40,    3,  665,   14, 1330, 24)
                with { Text = "Fires faster, and its cannonball strikes much harder." },
            S(CannonTurrets.Right,     "Siege Cannon",       4.2,  1.7, 225, 60,  2.4,  355,    7,  710, 28)
                with { Text = "Slower, but its shells burst much wider. More health." }),
        Turret(1, wave: 2, price: 300, crystals: 100, "Short bursts of six to eight bullets.", "Bullet Storm",
            "Fires across the whole field for {DUR} s, without a pause.",
            S(MachineGunTurrets.Base,  "Machine Gun",        1.8,   .8, 150, 40,  7.2,  190,    4,  380, 25, 5) with { Hits = 7 },
            S(MachineGunTurrets.Left,  "Twin Machine Gun",   1.2,   .5, 150, 40, 14.5,  190,    4,  380, 25, 5)
                with { Hits = 14, Text = "Two barrels: twice the bullets, each a third lighter." },
            S(MachineGunTurrets.Right, "Triple Machine Gun",   .9,   .4, 225, 60,   17,  160,    3,  320, 28, 5)
                with { Hits = 21, Text = "Three barrels: three times the bullets, each half as heavy. More health." }),
        Turret(2, wave: 4, price: 350, crystals: 100, "Six to eight pellets a shot. Deadly, but only up close.", "Pellet Wall",
            "Fills a whole cone with pellets.",
            S(ShotgunTurrets.Base,     "Shotgun",            3.6,  1.5, 210, 56,  3.9,  160,    3,  320, 24) with { Hits = 7 },
            S(ShotgunTurrets.Left,     "Scatter Gun",        3.2,  1.4, 210, 56,  5.9,  110,    2,  220, 26)
                with { Hits = 10, Text = "Nine to twelve pellets in every shot." },
            S(ShotgunTurrets.Right,    "Double Shotgun",     2.1,   .9, 300, 80,    7,   90,    2,  180, 28)
                with { Hits = 14, Text = "Fires both barrels each time: twice the pellets, though lighter. More health." }),
        Turret(3, wave: 7, price: 500, crystals: 100, "Nearly two heavy bolts a second, each for a single enemy.", "Heavy Bolt",
            "A bolt that pierces everything in its line.",
            S(CrossbowTurrets.Base,    "Crossbow",            14,    6, 150, 40,  1.4,  375,  7.5,  750, 22),
            S(CrossbowTurrets.Left,    "Barbed Crossbow",     10,  4.2, 150, 40,  1.8,  128,    2,  256, 28)
                with { Text = "Its barbs slow every enemy that they hit by a quarter.", Skill = ("Bolt Fan", "A fan of bolts that stick and burst.") },
            S(CrossbowTurrets.Right,   "Triple Crossbow",      2,   .9, 225, 60, 12.5, 1060,   21, 2120, 32)
                with { Text = "Slower. Three lighter bolts side by side pierce everything in their way.", Skill = ("Rail Beam", "A charged beam that pierces everything in its line.") }),
        Turret(4, wave: 10, price: 700, crystals: 150, "Burns everything close in front of it.", "Inferno",
            "A longer and wider flame for {DUR} s.",
            S(FlameTurrets.Base,       "Flame Thrower",       .6,  .27, 240, 64,   45,  245,    5,  490, 28, 4),
            S(FlameTurrets.Left,       "Blowtorch",          .35,  .15, 240, 64,   63,  400,  8.5,  800, 28, 4)
                with { Text = "Its flame is weaker, but reaches a fifth farther." },
            S(FlameTurrets.Right,      "Furnace",             .5,   .2, 330, 88,   44,  300,    6,  600, 30, 5)
                with { Text = "Its flame is weaker, but much wider. More health." }),
        Turret(5, wave: 13, price: 1000, crystals: 150, "Lobs shells across the whole field.", "Cluster Shell",
            "A shell that splits above the spot.",
            S(MortarTurrets.Base,      "Mortar",             6.6, 2.85, 120, 32,  2.5,  650,   13, 1300, 29),
            S(MortarTurrets.Left,      "Heavy Mortar",       9.6, 4.15, 120, 32,  2.3,  530,   11, 1060, 29)
                with { Text = "Heavier shells that reach farther." },
            S(MortarTurrets.Right,     "Drum Mortar",        3.5,  1.6, 180, 48,  4.3,  410,  8.5,  820, 34)
                with { Text = "Three tubes fire in turn: lighter shells, but more than twice as often.", Skill = ("Cluster Shells", "Three shells split above the spot, one after the other.") }),
        Turret(6, wave: 17, price: 1100, crystals: 150, "Its shots chill enemies until they freeze.", "Frost Blast",
            "Freezes a crowd.",
            S(IceTurrets.Base,         "Ice Cannon",          12,  5.3, 150, 40,  1.4,  200,    4,  400, 26),
            S(IceTurrets.Left,         "Splinter Cannon",    2.8,  1.2, 150, 40,  5.9,  142,  2.5,  284, 28)
                with { Hits = 15, Text = "Every shot is a fan of fifteen light splinters." },
            S(IceTurrets.Right,        "Glacier Cannon",     2.7,  1.2, 225, 60,  5.2,  780, 16.5, 1560, 28)
                with { Text = "Lighter hits, but each wave of cold runs through the whole crowd." }),
        Turret(7, wave: 21, price: 1900, crystals: 150, "Its lightning jumps through up to seven enemies and stuns them.", "Discharge",
            "A ball of lightning bursts on the first enemy in its way and stuns the crowd around it.",
            S(TeslaTurrets.Base,       "Tesla Coil",          12,  5.4, 150, 40,  2.6,  260,    5,  520, 32) with { Hits = 7 },
            S(TeslaTurrets.Left,       "Chain Coil",          12,  2.8, 150, 40,  3.6,  640,    6, 1280, 32)
                with { Hits = 10, Text = "Less damage, but its lightning jumps through up to ten enemies and stuns them." },
            S(TeslaTurrets.Right,      "Storm Coil",         4.6, 2.05, 225, 60,  3.6,  670, 13.5, 1340, 32)
                with { Text = "Less damage, but its balls of lightning burst on a hit and stun the whole crowd around. More health." }),
        Turret(8, wave: 26, price: 3200, crystals: 250, "Four homing rockets in each salvo.", "Split Rocket",
            "A rocket that splits into six in the air.",
            S(RocketTurrets.Base,      "Rocket Launcher",    5.4, 2.35, 120, 32,    4,  157,  3.5,  314, 30) with { Hits = 4 },
            S(RocketTurrets.Left,      "Rocket Rack",        7.9,  3.4, 120, 32,    4,   41,  0.8,   82, 32)
                with { Hits = 6, Text = "Six stronger rockets in each salvo instead of four.", Skill = ("Split Rockets", "Six rockets, and each splits into three in the air.") },
            S(RocketTurrets.Right,     "Rocket Battery",     3.6,  1.5, 180, 48,  8.3,   56,  0.6,  112, 38)
                with { Hits = 12, Text = "Twelve lighter rockets in each salvo. They find new targets.", Skill = ("Barrage", "Two dozen rockets come down on the spot.") }),
        Turret(9, wave: 31, price: 3900, crystals: 250, "Poisoned enemies take double damage, whoever deals it.", "Acid Pool",
            "Leaves a pool that poisons all who cross it.",
            S(PoisonTurrets.Base,      "Poison Gun",         2.4, 1.05, 150, 40,  2.6,  230,  5.5,  460, 30),
            S(PoisonTurrets.Left,      "Acid Gun",           2.3,  .95, 150, 40,    6,  175,  2.5,  350, 30)
                with { Text = "Its drops leave pools that poison all who cross them." },
            S(PoisonTurrets.Right,     "Toxic Sprayer",      3.1,  1.3, 225, 60,  2.6,  235,  4.5,  470, 34, 5)
                with { Text = "Larger drops poison a wider area.", Skill = ("Toxic Spray", "Sprays a cone of acid for {DUR} s.") }),
        Turret(10, wave: 37, price: 5000, crystals: 250, "Its fireballs leave burning ground.", "Eruption",
            "Fireballs rain on the spot.",
            S(MagmaTurrets.Base,       "Magma Cannon",       3.4,  1.5, 150, 40,  6.5,   75,    1,  150, 36),
            S(MagmaTurrets.Left,       "Cinder Cannon",      7.2,    3, 150, 40,  4.5,   40,    1,   80, 36)
                with { Text = "Its fireballs burst into flying cinders." },
            S(MagmaTurrets.Right,      "Volcano",            3.6,  1.6, 225, 60, 10.5,  130,  1.5,  260, 38)
                with { Text = "Larger fireballs leave more burning ground.", Skill = ("Eruption", "Fireballs fall all over the field, every second one right on an enemy.") }),
        Turret(11, wave: 44, price: 6000, crystals: 250, "Nearly three heavy shots a second.", "Overload",
            "One beam with everything it has, at a single enemy. Save it for a boss.",
            S(PlasmaTurrets.Base,      "Plasma Gun",          13,  5.9, 150, 40,  2.5, 1440,   29, 2880, 26),
            S(PlasmaTurrets.Left,      "Plasma Lance",        16,    7, 150, 40,  2.9,  740,   14, 1480, 28)
                with { Text = "Faster and stronger shots.", Skill = ("Overload", "One beam with everything it has, through everyone in its line.") },
            S(PlasmaTurrets.Right,     "Plasma Projector",    13,  5.4, 225, 60,  3.1,   45,    1,   90, 34, 5)
                with { Text = "Four beams a second that cannot miss.", Skill = ("Overload", "Drags a beam through the crowd for {DUR} s.") }),
    ];

    private static Form S(Template template, string name, double damage, double damageGrowth, double health, double healthGrowth, double hitsPerSecond,
        double skillDamage, double skillDamageGrowth, double skillDamageCap, double cooldown, double duration = 0) =>
        new(template, name, (float)damage, (float)damageGrowth, (float)health, (float)healthGrowth, (float)hitsPerSecond,
            (float)skillDamage, (float)skillDamageGrowth, (float)skillDamageCap, (float)cooldown, (float)duration);

    /// <param name="price">Gold.</param>
    /// <param name="crystals">Price of an evolution in crystals.</param>
    private static ShopWeapon Turret(int id, int wave, int price, int crystals, string text, string skill, string skillText, Form form, Form left, Form right)
    {
        int[] levelPrices = LinearPrices(80, 20, 11);
        PriceGrowthRange[] growth = GrowthRanges((12, 24, 20), (25, null, 30));
        int[] allLevelPrices = [.. Enumerable.Range(0, HighestLevel).Select(level => PriceGrowthRange.LevelPrice(levelPrices, growth, level))];
        ShopWeapon turret = Make(form, price, [Make(left, crystals, []), Make(right, crystals, [])]);
        foreach (ShopWeapon evolution in turret.Upgrades)
            evolution.DownGrade = turret;
        return turret;

        ShopWeapon Make(Form form, int price, ShopWeapon[] evolutions) => new()
        {
            Id = id,
            ItemName = form.Name,
            GunSprite = form.Picture,
            PurchasePrice = price,
            WaveUnlockCondition = wave,
            LevelUnlockCondition = EvolutionLevel,
            LevelPrices = levelPrices,
            PriceGrowthRanges = growth,
            BaseDamage = form.Damage,
            DamageGrowth = form.DamageGrowth,
            HitsPerShot = form.Hits,
            HitsPerSecond = form.HitsPerSecond,
            BaseHealth = form.Health,
            HealthGrowth = form.HealthGrowth,
            BaseSkillDamage = form.SkillDamage,
            SkillDamageGrowth = form.SkillDamageGrowth,
            SkillDamageCap = form.SkillDamageCap,
            SkillCooldown = form.Cooldown,
            SkillDuration = form.Duration,
            SkillName = form.Skill?.Name ?? skill,
            SkillDescriptionTemplate = (form.Skill?.Text ?? skillText) + " Each hit: {SDMG}% of a normal shot.",
            WeaponDescriptionTemplate = form.Text ?? text,
            Upgrades = evolutions,
            ShopData = new ShopData
            {
                Description = form.Text ?? text,
                PrefabsReferences = [form.Template],
                Icons = [form.Picture],
                MinWaveToUnlock = new(wave),
                LevelPrices = allLevelPrices,           // for the badges; complete, because the rule for levels beyond this table differs
            },
        };
    }

    private sealed record Form(Template Template, string Name, float Damage, float DamageGrowth, float Health, float HealthGrowth, float HitsPerSecond,
        float SkillDamage, float SkillDamageGrowth, float SkillDamageCap, float Cooldown, float Duration)
    {
        /// <inheritdoc cref="ShopWeapon.HitsPerShot"/>
        public int Hits { get; init; } = 1;

        /// <summary>Description of the evolution. Null: uses the family's description.</summary>
        public string? Text { get; init; }

        /// <summary>Name and description of the evolution's skill. Null: uses those of the family.</summary>
        public (string Name, string Text)? Skill { get; init; }

        public Picture Picture { get; } = new ModelPicture(Name, Template);
    }
}
