/// <summary>Those who walk on two legs and strike.</summary>
public static class Zombies
{
    public static Template Walker => Template.Of("enemy/walker", o => o.AddEnemy(Creatures.Walker, new MeleeEnemy(), radius: 1.5f,
        health: (24, 5), damage: (4, 0.5f), gold: (3, 0.3f), speed: (5, 7), range: (1.5f, 3), power: 1));
}
