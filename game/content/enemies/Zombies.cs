using static EnemyKit;

/// <summary>Two-legged melee enemies.</summary>
public static class Zombies
{
    public static Template Walker => Template.Of("enemy/walker", o => o.AddEnemy(Creatures.Walker, new MeleeEnemy { colorMats = s_skins }, radius: 1.5f,
        health: (1.7f, 4.35f), damage: (3, 0.25f), gold: (1.1f, 0.045f), speed: (4, 5.5f), range: 2, power: 1));

    /// <summary>Target for test shots in the town.</summary>
    public static Template Dummy => Template.Of("town/dummy", o => o.AddEnemy(Creatures.Walker, new TargetDummy(), radius: 1.5f,
        health: (1, 0), damage: (0, 0), gold: (0, 0), speed: (0, 0), range: 2, power: 0));

    public static Template Runner => Template.Of("enemy/runner", o => o.AddEnemy(Creatures.Runner, new EnemyFast(), radius: 1.4f,
        health: (0, 3.02f), damage: (2.2f, 0.22f), gold: (1, 0.05f), speed: (7.5f, 10), range: 2, power: 1));

    public static Template Claw => Template.Of("enemy/claw", o => o.AddEnemy(Creatures.Claw, new ClawHandsZombie(), radius: 1.6f,
        health: (22, 4.4f), damage: (4, 0.36f), gold: (1, 0.09f), speed: (5.5f, 7), range: 2, power: 1.6f));

    public static Template Long => Template.Of("enemy/long", o => o.AddEnemy(Creatures.Long, new Zombie_Long(), radius: 1.5f,
        health: (47, 5.45f), damage: (4.5f, 0.42f), gold: (1.1f, 0.1f), speed: (4.5f, 6), range: 2.5f, power: 2.2f));

    public static Template Raptor => Template.Of("enemy/raptor", o => o.AddEnemy(Creatures.Raptor, new Zombie_Raptor(), radius: 1.6f,
        health: (23, 4.22f), damage: (3, 0.48f), gold: (1.3f, 0.08f), speed: (8.5f, 10.5f), range: 2, power: 1.8f));

    /// <summary>Large raptor that leads a pack.</summary>
    public static Template AlphaRaptor => Template.Of("enemy/alpha-raptor", o => o.AddEnemy(Creatures.Raptor, new Zombie_Raptor(), radius: 1.6f,
        health: FromWave(16, 1280, 830), damage: FromWave(16, 41.6f, 7.6f), gold: (20, 1.2f), speed: (9.5f, 11.5f), range: 6.5f, power: 30, size: EnemySize.Large));

    public static Template Stabber => Template.Of("enemy/stabber", o => o.AddEnemy(Creatures.Stabber, new Zombie_Backstabber(), radius: 1.5f,
        health: (0, 10.4f), damage: (0, 0.93f), gold: (1.8f, 0.1f), speed: (6, 7.5f), range: 2, power: 2.4f));

    /// <summary>Slightly different colours for enemies of the same kind.</summary>
    private static readonly Appearance[] s_skins =
    [
        UnitAppearances.Small, Appearance.Tinted(Color.Rgb(0xE7D6DB)), Appearance.Tinted(Color.Rgb(0xE1D7E6)), Appearance.Tinted(Color.Rgb(0xE6DBD7)), Appearance.Tinted(Color.Rgb(0xDDD0DA)),
    ];
}
