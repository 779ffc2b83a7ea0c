using static RowParts;

/// <summary>Turrets and their evolutions.</summary>
public static class TurretItems
{
    private const int EvolutionLevel = 2;

    /// <summary>Prices of levels. Each turret starts at one of them. The first cost less than an early wave pays, so that there is something to choose after it.</summary>
    private static readonly int[] s_levelPrices = [120, 250, 450, 800, 1300, 1900, 2600, 3500, .. LinearPrices(4600, 1400, HighestLevel)];

    public static ShopWeapon[] Rows() =>
    [   // S: template, name, damage (at level 0, per level), health (the same), hits a second in a crowd, skill damage in % (at 0, per level, at most), cool-down s, duration s
        Turret(0, wave: 0, price: 0, level: 120, crystals: 60, "Its shells burst among the enemies.", "Cannonball",
            "A heavy ball blasts through shields and a few enemies, and ends in a larger explosion.",
            S(CannonTurrets.Base,      "Cannon",                  7.3,    5.5,   195,   95,    4.1,    143,    10,    300,  24),
            S(CannonTurrets.Left,      "Heavy Cannon",            6.9,    6.2,   195,   95,    4.5,    239,    16,    500,  24)
                with { Text = "Fires faster. Its ability hits more enemies, and much harder." },
            S(CannonTurrets.Right,     "Siege Cannon",            8.8,    7.1,   300,  140,    3.9,    125,   7.5,    260,  28)
                with { Text = "Slower, but its shells hit harder and burst wide, also behind shields." }),
        Turret(1, wave: 2, price: 300, level: 120, crystals: 60, "Short bursts of six to eight bullets.", "Bullet Storm",
            "Fires across the whole field for {DUR} s, without a pause.",
            S(MachineGunTurrets.Base,  "Machine Gun",             2.6,   2.15,   195,   95,    7.2,     81,     6,    170,  25, 5) with { Hits = 7 },
            S(MachineGunTurrets.Left,  "Twin Machine Gun",        1.2,    1.5,   195,   95,     17,     81,     6,    170,  25, 5)
                with { Hits = 14, Text = "Two barrels: twice the bullets, though lighter." },
            S(MachineGunTurrets.Right, "Triple Machine Gun",        1,   1.25,   300,  140,     17,     72,   4.5,    150,  28, 5)
                with { Hits = 21, Text = "Three barrels: three times the bullets, though much lighter." }),
        Turret(2, wave: 4, price: 350, level: 120, crystals: 60, "Six to eight pellets a shot. Deadly, but only up close.", "Pellet Wall",
            "Fills a whole cone with pellets.",
            S(ShotgunTurrets.Base,     "Shotgun",                 4.7,    4.5,   285,  130,    3.9,     72,   4.5,    150,  24) with { Hits = 7 },
            S(ShotgunTurrets.Left,     "Scatter Gun",             3.3,    4.3,   285,  130,    5.3,     48,   2.7,    100,  26)
                with { Hits = 10, Text = "Nine to twelve pellets in every shot." },
            S(ShotgunTurrets.Right,    "Double Shotgun",          2.7,    3.1,   400,  185,      7,     38,   2.7,     80,  28)
                with { Hits = 14, Text = "Fires both barrels each time: twice the pellets, though lighter." }),
        Turret(3, wave: 7, price: 500, level: 120, crystals: 60, "Quick, heavy bolts, each for a single enemy.", "Heavy Bolt",
            "A bolt that pierces everything in its line.",
            S(CrossbowTurrets.Base,    "Crossbow",                 17,     14,   195,   95,    1.2,    163,    10,    340,  22),
            S(CrossbowTurrets.Left,    "Barbed Crossbow",          12,   13.5,   195,   95,    1.6,     58,   2.7,    120,  28)
                with { Text = "Lighter bolts, but their barbs slow every enemy that they hit by a quarter.", Skill = ("Bolt Fan", "A fan of bolts that stick and burst.") },
            S(CrossbowTurrets.Right,   "Triple Crossbow",         1.8,    2.3,   300,  140,   12.5,    471,    28,    980,  32)
                with { Text = "Slower. Three light bolts side by side pierce everything in their way.", Skill = ("Rail Beam", "A charged beam that pierces everything in its line.") }),
        Turret(4, wave: 10, price: 900, level: 250, crystals: 100, "Burns everything close in front of it, also behind shields.", "Inferno",
            "A longer and wider flame for {DUR} s.",
            S(FlameTurrets.Base,       "Flame Thrower",          1.56,    .94,   470,  150,     58,    118,   7.5,    230,  28, 4),
            S(FlameTurrets.Left,       "Blowtorch",              1.35,    .75,   470,  150,     80,    189,    12,    370,  28, 4)
                with { Text = "Its flame is a little weaker, but reaches a fifth farther." },
            S(FlameTurrets.Right,      "Furnace",                1.75,      1,   650,  205,     64,    143,     9,    280,  30, 5)
                with { Text = "Its flame is much wider." }),
        Turret(5, wave: 13, price: 1400, level: 450, crystals: 100, "Lobs shells across the whole field, over the shields of giants.", "Cluster Shell",
            "A shell that splits above the spot.",
            S(MortarTurrets.Base,      "Mortar",                   28,   13.5,   310,   75,    2.5,    324,    18,    600,  29),
            S(MortarTurrets.Left,      "Heavy Mortar",             36,   17.5,   310,   75,    2.3,    265,    15,    490,  29)
                with { Text = "Its shells hit harder." },
            S(MortarTurrets.Right,     "Drum Mortar",            18.5,    8.7,   465,  110,    4.3,    206,    12,    380,  34)
                with { Text = "Three tubes fire in turn: lighter shells, but more than twice as often.", Skill = ("Cluster Shells", "Three shells split above the spot, one after the other.") }),
        Turret(6, wave: 17, price: 1800, level: 800, crystals: 100, "Freezes enemies after a few hits.", "Frost Blast",
            "Freezes a crowd.",
            S(IceTurrets.Base,         "Ice Cannon",               80,   25.5,   475,   95,    1.4,    104,     6,    180,  26),
            S(IceTurrets.Left,         "Splinter Cannon",        21.5,    6.7,   475,   95,    6.3,     72,     3,    130,  28)
                with { Hits = 15, Text = "Every shot is a fan of fifteen light splinters." },
            S(IceTurrets.Right,        "Glacier Cannon",         21.5,      7,   725,  140,    6.2,    412,    22,    720,  28)
                with { Text = "Lighter hits, but each wave of cold runs through the whole crowd." }),
        Turret(7, wave: 21, price: 2400, level: 1300, crystals: 100, "Its lightning stuns up to seven enemies at once, even giants.", "Discharge",
            "A ball of lightning bursts on the first enemy in its way and stuns the crowd around it.",
            S(TeslaTurrets.Base,       "Tesla Coil",               90,     25,   575,  100,      2,    145,   7.5,    240,  32) with { Hits = 7 },
            S(TeslaTurrets.Left,       "Chain Coil",              103,     29,   575,  100,      2,    230,   6.5,    420,  32)
                with { Hits = 10, Text = "Its lightning hits harder, and jumps through up to ten enemies." },
            S(TeslaTurrets.Right,      "Storm Coil",             44.5,   12.8,   870,  155,    4.5,    370,    18,    620,  32)
                with { Text = "Lighter hits, but its balls of lightning burst on a hit and stun the whole crowd around." }),
        Turret(8, wave: 26, price: 3000, level: 1900, crystals: 120, "Four homing rockets in each salvo. They fly over shields.", "Split Rocket",
            "A rocket that splits into six in the air.",
            S(RocketTurrets.Base,      "Rocket Launcher",          60,     17,   550,   95,      5,     90,   4.5,    140,  30) with { Hits = 4 },
            S(RocketTurrets.Left,      "Rocket Rack",              52,   14.5,   550,   95,      7,     24,   1.2,     38,  32)
                with { Hits = 6, Text = "Six rockets in each salvo instead of four.", Skill = ("Split Rockets", "Six rockets, and each splits into three in the air.") },
            S(RocketTurrets.Right,     "Rocket Battery",           34,    9.5,   810,  145,     11,     30,    .9,     52,  38)
                with { Hits = 12, Text = "Twelve lighter rockets in each salvo. They find new targets.", Skill = ("Barrage", "Two dozen rockets come down on the spot.") }),
        Turret(9, wave: 31, price: 4000, level: 2600, crystals: 120, "Poisoned enemies take double damage, whoever deals it. Best against large ones.", "Acid Pool",
            "Leaves a pool that poisons all who cross it.",
            S(PoisonTurrets.Base,      "Poison Gun",               24,     15,   870,  150,    7.6,    145,   7.5,    210,  30),
            S(PoisonTurrets.Left,      "Acid Gun",                 24,     15,   870,  150,      9,     96,     3,    160,  30)
                with { Text = "Its drops leave pools that poison all who cross them." },
            S(PoisonTurrets.Right,     "Toxic Sprayer",            30,     19,  1320,  230,      8,    142,     6,    220,  34, 5)
                with { Text = "Larger drops poison a wider area.", Skill = ("Toxic Spray", "Sprays a cone of acid for {DUR} s.") }),
        Turret(10, wave: 37, price: 4800, level: 3500, crystals: 120, "Its fireballs leave burning ground. Good against fast packs.", "Eruption",
            "Fireballs rain on the spot.",
            S(MagmaTurrets.Base,       "Magma Cannon",             73,   20.5,  1030,  185,    8.1,     44,   1.5,     70,  36),
            S(MagmaTurrets.Left,       "Cinder Cannon",           107,     30,  1030,  185,      9,     28,   1.5,     36,  36)
                with { Text = "Its fireballs burst into flying cinders." },
            S(MagmaTurrets.Right,      "Volcano",                  90,     25,  1570,  275,    8.7,     73,   2.1,    120,  38)
                with { Text = "Larger fireballs leave more burning ground.", Skill = ("Eruption", "Fireballs fall all over the field, about half of them right on an enemy.") }),
        Turret(11, wave: 44, price: 8000, level: 4600, crystals: 120, "Quick, heavy shots, each for a single enemy.", "Overload",
            "One beam with everything it has, at a single enemy. Save it for a boss.",
            S(PlasmaTurrets.Base,      "Plasma Gun",              270,     76,  1225,  215,    2.5,    957,    40,   1320,  26),
            S(PlasmaTurrets.Left,      "Plasma Lance",            320,     90,  1225,  215,    2.9,    483,    20,    680,  28)
                with { Text = "Faster and stronger shots.", Skill = ("Overload", "One beam with everything it has, through everyone in its line.") },
            S(PlasmaTurrets.Right,     "Plasma Projector",        248,     70,  1860,  330,    3.1,     32,   1.5,     42,  34, 5)
                with { Text = "Its shots are beams that cannot miss.", Skill = ("Overload", "Drags a beam through the crowd for {DUR} s.") }),
    ];

    private static Form S(Template template, string name, double damage, double damageGrowth, double health, double healthGrowth, double hitsPerSecond,
        double skillDamage, double skillDamageGrowth, double skillDamageCap, double cooldown, double duration = 0) =>
        new(template, name, (float)damage, (float)damageGrowth, (float)health, (float)healthGrowth, (float)hitsPerSecond,
            (float)skillDamage, (float)skillDamageGrowth, (float)skillDamageCap, (float)cooldown, (float)duration);

    /// <param name="price">Gold.</param>
    /// <param name="level">Price of level 2, one of <see cref="s_levelPrices"/>. A newer turret starts at a higher one, and with the strength that belongs to it.</param>
    /// <param name="crystals">Price of an evolution in crystals.</param>
    private static ShopWeapon Turret(int id, int wave, int price, int level, int crystals, string text, string skill, string skillText, Form form, Form left, Form right)
    {
        int[] levelPrices = [level, .. s_levelPrices.SkipWhile(price => price < level)];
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
            SkillDescriptionTemplate = (form.Skill?.Text ?? skillText) + " Each hit does {SDMG}% of a normal hit's damage.",
            WeaponDescriptionTemplate = form.Text ?? text,
            Upgrades = evolutions,
            ShopData = new ShopData
            {
                Description = form.Text ?? text,
                PrefabsReferences = [form.Template],
                Icons = [form.Picture],
                MinWaveToUnlock = new(wave),
                LevelPrices = levelPrices,           // for the badges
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
