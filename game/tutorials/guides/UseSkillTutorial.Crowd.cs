namespace Orvane.Duskmere.Tutorial;

/// <content>The search for a place where many enemies stand close together.</content>
public sealed partial class UseSkillTutorial
{
    private const float CellSize = 15, SearchHeight = 10;
    private const int DesiredEnemiesCount = 6;

    /// <summary>Seconds of game time.</summary>
    private const float SearchDelay = 3, LongestSearch = 30, CheckFrequency = 0.12f, UpdateFrequency = 0.1f;

    /// <summary>Area of the visible ground in which a crowd is searched, without its edges.</summary>
    private static Bounds SearchedBox
    {
        get
        {
            ScreenManager screen = ScreenManager.Instance!;
            Bounds seen = Bounds.Around([screen.MidCenter(), screen.BotLeft(), screen.TopRight()]);
            return seen with { Extents = new Vector3(seen.Size.X - (2.5f * CellSize), SearchHeight, seen.Size.Z - (1.5f * CellSize)) / 2 };
        }
    }

    /// <summary>Returns the position of a crowd on the ground. Without any enemy, the tutorial is cancelled.</summary>
    private async Task<Vector3> FindCrowd(CancellationToken cancellationToken)
    {
        var enemiesMap = new MultiQuadrantMap<Enemy>(CellSize, static _ => []);
        var allEnemiesToIterate = new List<Enemy>();
        EnemyManager.EnemyAdded += Add;
        EnemyManager.EnemyRemoved += Remove;
        _disposer.Append(StopTracking);

        var tokenSource = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        _disposer.Append(tokenSource);
        Task mapUpdater = RunMapUpdaterAsync(enemiesMap, allEnemiesToIterate, tokenSource.Token);
        Vector3 targetPosition = await WaitForDesiredCount(enemiesMap);
        tokenSource.Cancel();
        await mapUpdater;
        StopTracking();
        return targetPosition.WithY(GroundPlane.Height);

        void Add(Enemy enemy)
        {
            enemiesMap.AddOrUpdateItem(enemy.Position, enemy);
            allEnemiesToIterate.Add(enemy);
        }

        void Remove(Enemy enemy)
        {
            enemiesMap.RemoveItem(enemy);
            allEnemiesToIterate.Remove(enemy);
        }

        void StopTracking()
        {
            EnemyManager.EnemyAdded -= Add;
            EnemyManager.EnemyRemoved -= Remove;
        }
    }

    /// <summary>Returns the cell that first holds enough enemies, or after <see cref="LongestSearch"/> the one with the most.</summary>
    private async Task<Vector3> WaitForDesiredCount(MultiQuadrantMap<Enemy> enemiesMap)
    {
        await WaitForSeconds(SearchDelay);
        double endTime = Game.Current.Clock.Now + LongestSearch;
        Bounds cameraBounds = SearchedBox;
        (Vector3 Position, int Count) best = FindBestCell(enemiesMap, cameraBounds);
        while (best.Count < DesiredEnemiesCount && !Game.Current.Clock.HasReached(endTime))
        {
            DebugUtils.DrawBounds(cameraBounds, Color.Rgb(0xFF0000), CheckFrequency);
            await WaitForSeconds(CheckFrequency);
            best = FindBestCell(enemiesMap, cameraBounds);
        }
        if (best.Count < 1)
            CancelTutorial();
        return best.Position;
    }

    private static (Vector3 Position, int Count) FindBestCell(MultiQuadrantMap<Enemy> enemiesMap, Bounds box)
    {
        (Vector3 Position, int Count) best = default;
        enemiesMap.ForEachCellInRange(box, cell =>
        {
            if (enemiesMap[cell].Count >= best.Count)
                best = (cell, enemiesMap[cell].Count);
        });
        DebugUtils.DrawBounds(new Bounds(best.Position, new Vector3(CellSize / 2)), Color.Rgb(0xFFFF00), CheckFrequency);
        return best;
    }

    /// <summary>Keeps the map in step with the enemies' movement.</summary>
    private async Task RunMapUpdaterAsync(MultiQuadrantMap<Enemy> enemiesMap, List<Enemy> allEnemiesToIterate, CancellationToken token)
    {
        while (!token.IsCancellationRequested)
        {
            for (int i = allEnemiesToIterate.Count - 1; i >= 0; i--)
            {
                Enemy enemy = allEnemiesToIterate[i];
                if (enemy.Exists())
                {
                    enemiesMap.AddOrUpdateItem(enemy.Position, enemy);
                    continue;
                }
                enemiesMap.RemoveItem(enemy);
                allEnemiesToIterate.RemoveAt(i);
            }
            await WaitForSeconds(UpdateFrequency);
        }
    }
}
