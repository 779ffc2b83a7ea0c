/// <summary>Enemies of the scripted battles in spawn order.</summary>
public static class TutorialWaves
{
    public static SingleEnemiesWave First => field ??= new()
    {
        delayBetweenSpawns = 0.22f,
        enemies = [new(Zombies.Runner, 5), new(Zombies.Walker, 24), new(Zombies.Runner, 13), new(Zombies.Walker, 42)],
    };

    public static SingleEnemiesWave Second => field ??= new()
    {
        delayBetweenSpawns = 0.15f,
        enemies = [new(Zombies.Walker, 30), new(Zombies.Runner, 30), new(Zombies.Walker, 55)],
    };
}
