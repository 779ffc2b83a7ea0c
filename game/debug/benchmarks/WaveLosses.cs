/// <summary>Measures the health that enemies of real waves lose to one defender. The base cannot be damaged.</summary>
/// <remarks>Enemies that have been near the defender or the base for a while are removed, as other defenders would do.</remarks>
public static class WaveLosses
{
    private const float Near = 28, Stay = 7, LongestBattle = 200;

    /// <summary>Loads the battle.</summary>
    public static void Start(HeadlessGame game, int wave)
    {
        Task loading = Battles.Start(wave);
        while (!loading.IsCompleted || TurretSlot.Instances.Count == 0)
            game.RunFrames();
        MainBuilding.Instance!.GodMode(true);
    }

    /// <summary>Plays the battle to its end.</summary>
    /// <param name="game">The game.</param>
    /// <param name="position">Where the defender is.</param>
    /// <param name="isFighting">Called once per frame. Only time in which it returns true is counted.</param>
    public static (float Taken, float Seconds) Measure(HeadlessGame game, Func<Vector3> position, Func<bool> isFighting)
    {
        var healths = new Dictionary<Enemy, float>();
        var arrivals = new Dictionary<Enemy, double>();
        float taken = 0, seconds = 0;
        while (!Battles.IsOver && game.Clock.Now < LongestBattle)
        {
            game.RunFrames();
            if (isFighting())
                seconds += HeadlessGame.FrameLength;
            foreach (Enemy enemy in EnemyManager.Instance!.ActiveEnemies)
                healths.TryAdd(enemy, enemy.Stats.Health);
            foreach ((Enemy enemy, float before) in healths.ToArray())
            {
                healths[enemy] = MathF.Max(0, enemy.Stats.Health);
                taken += before - healths[enemy];
                if (MathF.Min(Vector3.Distance(enemy.Position, position()), Vector3.Distance(enemy.Position, MainBuilding.Instance!.Position)) < Near)
                    arrivals.TryAdd(enemy, game.Clock.Now);
                if (game.Clock.Now > arrivals.GetValueOrDefault(enemy, double.MaxValue) + Stay)
                    enemy.Kill();
                if (!enemy.IsAlive)
                    healths.Remove(enemy);
            }
        }
        return (taken, seconds);
    }
}
