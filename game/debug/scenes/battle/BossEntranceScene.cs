/// <summary>Each authored boss in its first ten seconds, and the death of the last one. Its group comes at once, from where it comes in the wave.</summary>
public sealed class BossEntranceScene : DeveloperScene
{
    private const float UntilSeen = 6, Seen = 10, Loading = 8;
    private const float BelowBars = 0.9f, InsideEdge = 0.03f;          // shares of the screen

    private static readonly int[] s_waves = [5, 10, 15, 20, 25, 30, 35, 40, 45, 50];

    public override IEnumerable<View> Views =>
    [
        .. from wave in s_waves from second in new[] { 4, 7, 10 } select new View($"{wave}-{second}s", Loading + second, () => Send(wave).Forget()),
        .. from tenths in new[] { 2, 10, 18, 26, 35, 50 } select new View($"death-{tenths}", Loading + Seen + (tenths / 10f), () =>
        {
            Send(s_waves[^1]).Forget();
            Game.Current.Tweens.Call(ProgressManager.Instance, Loading + Seen, () => Boss.Kill()).OnRealTime();
        }),
    ];

    private static Enemy Boss => EnemyManager.Instance!.ActiveEnemies.Single(enemy => enemy.Stats.isBoss);

    public override IEnumerator<Wait> Steps()
    {
        foreach (int wave in s_waves)
        {
            yield return Wait.For(Send(wave));
            Enemy boss = Boss;
            yield return Wait.Seconds(UntilSeen);
            for (float second = UntilSeen; second <= Seen; second++)
            {
                Vector2 feet = OnScreen(boss.Position), head = OnScreen(boss.Position + (boss.Transform.LocalScale.Y * boss.Stats.healthBarOffset.Y * Vector3.UnitY));
                Check(feet.X > InsideEdge && feet.Y > 0 && head.Y < BelowBars, $"The whole boss of wave {wave} is seen after {second} s, not only from {feet} to {head}. Let it come from another side in AuthoredWaves.cs.");
                yield return Wait.Seconds(1);
            }
        }
    }

    protected override void Build(Scene scene) => ManagersStarter.All.Instantiate();

    /// <summary>Returns shares of the screen's width and height, from the lower left corner.</summary>
    private static Vector2 OnScreen(Vector3 position) => Camera.Main!.ToScreen(position) / new Vector2(Game.Current.Window.Width, Game.Current.Window.Height);

    private static async Task Send(int wave)
    {
        await Battles.Start(wave);
        while (EnemyManager.Instance!.GetActiveCount() == 0)
            await Task.Yield();
        LevelGenerator level = LevelGenerator.Instance!;
        EnemySpawner.SendGroup(level.GetLevelGroups()[^1], level.GetLevelSpawns()[^1], MainBuilding.Instance!.Position);
    }
}
