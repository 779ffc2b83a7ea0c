using System.Diagnostics;

/// <summary>Plays a wave as the first battle of a run, and prints the duration of frames in which something happens for the first time.</summary>
/// <remarks>The picture is tiny, because filling it would take the same time in each frame and hide the differences.</remarks>
public sealed class FirstsBenchmark : Benchmark
{
    private const int Wave = 15, GunLevel = 16, FramesAfter = 30;
    private const int FirstCast = 1200, BetweenCasts = 300;
    private const float FrameLength = 1 / 60f;

    private static readonly string[] s_items = ["Meteor", "Napalm", "Rocket Storm", "Riflemen"];

    private readonly List<double> _frames = new(10_000);
    private readonly OrderedDictionary<string, int> _firsts = [];

    public override void Run(Options options)
    {
        using WindowGame game = Player.OpenWindow(Options.Read(["bench", "--size", "320x180", "--quality", "low"]));
        Player.WarmUp();                // in the game this happens while the player looks at the menu
        LoadManagers(game);
        game.DrawFrame(FrameLength);
        ShopItem[] items = [.. s_items.Select(name => ProgressManager.Instance.PrefabsProvider.ItemsLists.SelectMany(list => list).Single(item => item.ItemName == name))];
        items.ForEach(item => Loadout.Equip(item));
        Gunner.Add();
        Battles.Start(Wave, GunLevel).Forget();
        ILoadingScreen loading = game.Scenes.Persistent.Container.Get<ILoadingScreen>();
        do
            game.DrawFrame(FrameLength);
        while (!loading.IsFullHided || !EnemySpawner.Instance.Exists());

        EnemyManager.EnemyAdded += enemy => Note(enemy.Stats.IsBoss ? "boss" : "group");
        Enemy.AnyKilled += enemy => Note(enemy is ExplosiveEnemy ? "blast" : "kill");
        while (!Battles.IsOver)
        {
            (int turn, int rest) = Math.DivRem(_frames.Count - FirstCast, BetweenCasts);
            long start = Stopwatch.GetTimestamp();
            if (rest == 0 && turn >= 0 && turn < items.Length)
                Use(items[turn]);
            game.DrawFrame(FrameLength);
            if (MainGun.Instance is { shooting: true })
                Note("shot");
            _frames.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        foreach ((string what, int frame) in _firsts)
            Console.WriteLine($"{"the first " + what,-20}{_frames.Skip(frame).Take(FramesAfter).Max(),8:0.0} ms");
        _frames.Sort();
        Console.WriteLine($"{"a usual frame",-20}{_frames[_frames.Count / 2],8:0.0} ms");
        Console.WriteLine($"{"the worst of all",-20}{_frames[^1],8:0.0} ms; {_frames.Count(time => time > 20)} of {_frames.Count} take more than 20");
    }

    /// <summary>Buys the item at any price.</summary>
    private void Use(ShopItem item)
    {
        Note(item.ItemName);
        if (item is ShopSkill skill)
            SkillRangeScene.Cast(skill, EnemyManager.Instance!.ClosestEnemy(MainBuilding.Instance!.Position, float.MaxValue)?.Position ?? Battlefield.At(0, 0));
        else
            MainBuilding.Instance!.Object.GetInChildren<TroopsSpawner>()!.SpawnGroup((ShopTroops)item, 0).Forget();
    }

    private void Note(string what) => _firsts.TryAdd(what, _frames.Count);
}
