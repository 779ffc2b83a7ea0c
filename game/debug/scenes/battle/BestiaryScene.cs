/// <summary>All kinds of enemies in the view of the battle. The test lets each of them walk, attack and die.</summary>
public sealed class BestiaryScene : DeveloperScene
{
    private const float Viewers = 160;          // Yaw of the enemies in degrees, which turns them slightly away from the viewer.

    private static readonly float[] s_rowPositions = [0, -16, -30];

    public override IEnumerable<View> Views => [new View("", 0.1f), new View("march", 1.5f, () => EventManager.Instance!.PauseGame(false))];

    public override IEnumerator<Wait> Steps()
    {
        foreach (Enemy enemy in EnemyManager.Instance!.ActiveEnemies.ToArray())
            enemy.Object.Destroy();
        EventManager.Instance!.PauseGame(false);
        foreach (Template kind in Discovery.Enemies)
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
        ILookup<bool, Template> kinds = Discovery.Enemies.OrderByDescending(kind => kind.Sample.Get<Enemy>()!.Radius).ToLookup(kind => kind.Sample.Get<UnitStats>()!.isBoss);
        AddRow([.. kinds[true]], 22);
        foreach ((int i, Template[] row) in kinds[false].Chunk((kinds[false].Count() + s_rowPositions.Length - 1) / s_rowPositions.Length).Index())
            AddRow(row, s_rowPositions[i]);
    }

    private static void AddRow(Template[] row, float z)
    {
        for (int i = 0; i < row.Length; i++)
            row[i].Instantiate(Battlefield.At((i - ((row.Length - 1) / 2f)) * 112 / row.Length, z), Rotations.FromAngles(0, Viewers, 0));
    }

    private static IEnumerator<Wait> Try(Template kind)
    {
        SceneObject victim = Victim.Add(Battlefield.At(20, 0));
        SceneObject unit = kind.Instantiate(Battlefield.At(-20, 0), Rotations.FromAngles(0, 90, 0));
        Enemy enemy = unit.Get<Enemy>()!;
        yield return Wait.Seconds(1.7f);        // A jumping enemy may need a second jump.
        Check(enemy.Position.X > -18, $"{kind} does not walk.");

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
