/// <summary>Those on two legs who strike with what they have.</summary>
public static class Zombies
{
    public static Template Walker => Template.Of("enemy/walker", o => o.AddEnemy(Creatures.Walker, new MeleeEnemy { colorMats = s_skins }, radius: 1.5f,
        health: (21.5f, 7.5f), damage: (4, 0.5f), gold: (3, 0.3f), speed: (5, 7), range: 2, power: 1));

    /// <summary>For test shots in the town.</summary>
    public static Template Dummy => Template.Of("town/dummy", o => o.AddEnemy(Creatures.Walker, new TargetDummy(), radius: 1.5f,
        health: (1, 0), damage: (0, 0), gold: (0, 0), speed: (0, 0), range: 2, power: 0));

    public static Template Runner => Template.Of("enemy/runner", o => o.AddEnemy(Creatures.Runner, new EnemyFast(), radius: 1.4f,
        health: (12, 5), damage: (3, 0.4f), gold: (3, 0.3f), speed: (10, 13), range: 2, power: 1));

    public static Template Claw => Template.Of("enemy/claw", o => o.AddEnemy(Creatures.Claw, new ClawHandsZombie(), radius: 1.6f,
        health: (96, 6), damage: (5, 0.6f), gold: (6, 0.36f), speed: (7, 9), range: 2, power: 1.6f));

    public static Template Long => Template.Of("enemy/long", o => o.AddEnemy(Creatures.Long, new Zombie_Long(), radius: 1.5f,
        health: (165, 7), damage: (6, 0.7f), gold: (6, 0.48f), speed: (6, 8), range: 2.5f, power: 2.2f));

    public static Template Raptor => Template.Of("enemy/raptor", o => o.AddEnemy(Creatures.Raptor, new Zombie_Raptor(), radius: 1.6f,
        health: (80, 6), damage: (5, 0.6f), gold: (6, 0.42f), speed: (11, 14), range: 2, power: 1.8f));

    public static Template Stabber => Template.Of("enemy/stabber", o => o.AddEnemy(Creatures.Stabber, new Zombie_Backstabber(), radius: 1.5f,
        health: (115, 8), damage: (8, 1), gold: (9, 0.48f), speed: (8, 10), range: 2, power: 2.4f));

    /// <summary>No two of a crowd are quite of one colour.</summary>
    private static readonly Look[] s_skins =
    [
        Look.Plain, Look.Tinted(Color.Rgb(0xF2DED6)), Look.Tinted(Color.Rgb(0xE6E2EE)), Look.Tinted(Color.Rgb(0xF0EACC)), Look.Tinted(Color.Rgb(0xDCCFD2)),
    ];
}
