/// <summary>All kinds of enemies in the view of the battle. The test lets each of them walk, attack and die.</summary>
public sealed class BestiaryScene : DeveloperScene
{
    private const float Viewers = 160;          // Yaw of the enemies in degrees, which turns them slightly away from the viewer.

    private static readonly (float Z, Template[] Row)[] s_family =
    [
        (22, [Bosses.Spitter, Bosses.Worm, Bosses.Squid, Bosses.Brute]),
        (0, [Giants.Brute, Giants.ShieldGiant, Crabs.Red, Crabs.Green, Worms.Biting, Worms.Spraying]),
        (-16, [Bombs.Fat, Spitters.BugTurret, Zombies.Long, Zombies.Stabber, Spitters.Spitter, Zombies.Claw]),
        (-30, [Zombies.Walker, Zombies.Runner, Zombies.Raptor, Spitters.Squidling, Bombs.BombBug]),
    ];

    public override IEnumerable<View> Views => [new View("", 0.1f), new View("march", 1.5f, () => EventManager.Instance!.PauseGame(false))];

    public override IEnumerator<Wait> Steps()
    {
        foreach (Enemy enemy in EnemyManager.Instance!.ActiveEnemies.ToArray())
            enemy.Object.Destroy();
        EventManager.Instance!.PauseGame(false);
        foreach (Template kind in s_family.SelectMany(row => row.Row))
        {
            IEnumerator<Wait> trial = Try(kind);
            while (trial.MoveNext())
                yield return trial.Current;
        }
    }

    protected override void Build(Scene scene)
    {
        Battlefield.Build(scene);
        EventManager.EnemiesPauser.Activate(nameof(EventManager.PauseGame));
        foreach ((float z, Template[] row) in s_family)
        {
            for (int i = 0; i < row.Length; i++)
                row[i].Instantiate(Battlefield.At((i - ((row.Length - 1) / 2f)) * 112 / row.Length, z), Rotations.FromAngles(0, Viewers, 0));
        }
    }

    private static IEnumerator<Wait> Try(Template kind)
    {
        SceneObject victim = Victim.Add(Battlefield.At(20, 0));
        SceneObject unit = kind.Instantiate(Battlefield.At(-20, 0), Rotations.FromAngles(0, 90, 0));
        Enemy enemy = unit.Get<Enemy>()!;
        yield return Wait.Seconds(1.7f);        // A jumping enemy may need a second jump.
        Check(enemy.Position.X > -18, $"{kind} does not march.");

        float patience = 0;
        while (victim.Get<Victim>()!.Lost == 0 && patience < 30)
        {
            patience += Game.Current.Clock.Delta;
            yield return Wait.NextFrame;
        }
        Check(victim.Get<Victim>()!.Lost > 0, $"{kind} does not hurt its target.");

        if (enemy.IsAlive)
            enemy.TakeDamage(1e6f, enemy.Position - Vector3.UnitX, Vector3.UnitX, 1.5f, explosion: false);
        yield return Wait.Seconds(5);
        Check(!unit.Exists(), $"{kind} is still there.");
        victim.Destroy();
        yield return Wait.NextFrame;
    }
}
