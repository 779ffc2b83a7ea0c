/// <summary>Columns of enemies with one status each: none, burning, poisoned, shocked and frozen.</summary>
public sealed class StatusScene : DeveloperScene
{
    private const float Duration = 3;

    private static readonly Template[] s_kinds = [Giants.Warden, Crabs.Red, Spitters.SiegeBug, Zombies.Long, Zombies.AlphaRaptor, Spitters.Squidling];
    private static readonly Action<Enemy>[] s_statuses =
    [
        _ => { },
        enemy => enemy.Burn(Duration, 1),
        enemy => enemy.Poison(Duration, 1),
        enemy => enemy.Shock(Duration),
        enemy => enemy.Dot.TryStart(Duration, 1, 0),
    ];

    public override IEnumerable<View> Views => [new View("", 0.77f, Strike), new View("after", Duration + 2, Strike)];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.NextFrame;
        Enemy[] enemies = [.. EnemyManager.Instance!.ActiveEnemies];
        Appearance[] before = [.. enemies.Select(enemy => enemy.mesh!.Appearance)];
        Vector3[] positions = [.. enemies.Select(enemy => enemy.Position)];
        Strike();
        yield return Wait.Seconds(1.5f);
        for (int i = 0; i < enemies.Length; i++)
        {
            bool isHeld = i % s_statuses.Length >= 3;
            Check(enemies[i].mesh!.Appearance != before[i] == i % s_statuses.Length >= 2, $"{enemies[i]} changes its colour only under poison, shock and frost.");
            Check(Vector3.Distance(enemies[i].Position, positions[i]) < 0.5f == isHeld, $"{enemies[i]} stops only while it is shocked or frozen.");
            Check(enemies[i].Stats.Health < enemies[i].Stats.MaxHealth == i % s_statuses.Length is 1 or 2 or 4, $"{enemies[i]} loses health only under effects that deal damage.");
        }

        yield return Wait.Seconds(Duration);
        positions = [.. enemies.Select(enemy => enemy.Position)];
        yield return Wait.Seconds(1);
        for (int i = 0; i < enemies.Length; i++)
        {
            Check(enemies[i].mesh!.Appearance == before[i], $"{enemies[i]} has its original colour again.");
            Check(Vector3.Distance(enemies[i].Position, positions[i]) > 2, $"{enemies[i]} walks again.");
        }
    }

    protected override void Build(Scene scene)
    {
        Battlefield.Build(scene);
        for (int row = 0; row < s_kinds.Length; row++)
        {
            for (int column = 0; column < s_statuses.Length; column++)
                s_kinds[row].Instantiate(Battlefield.At((column - 2) * 18, 29 - (row * 11)), Rotations.FromAngles(0, 100, 0));
        }
    }

    private static void Strike()
    {
        IReadOnlyList<Enemy> enemies = EnemyManager.Instance!.ActiveEnemies;
        for (int i = 0; i < enemies.Count; i++)
            s_statuses[i % s_statuses.Length](enemies[i]);
    }
}
