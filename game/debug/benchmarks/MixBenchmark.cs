using System.Globalization;
using Engine.Audio.Synthesis;

/// <summary>Plays the town and whole battles with music, and prints how loud they are, and how often important sounds are covered by others.</summary>
/// <remarks>A wave can be given, "town", "undefended" (nobody shoots, and the base falls) or "heaviest" (a late wave with the loudest turrets).</remarks>
public sealed class MixBenchmark : Benchmark
{
    private const string Town = "town", Undefended = "undefended", Heaviest = "heaviest";
    private const int UndefendedWave = 5, HeaviestWave = 50, TurretLevel = 9;
    private const float TownSeconds = 100, LongestBattle = 200, ClickInterval = 3;

    private static readonly string[] s_rows = [Town, Undefended, "3", "10", "25", "45", Heaviest];
    private static readonly string[] s_loudest = ["Triple Machine Gun", "Double Shotgun", "Furnace", "Rocket Battery", "Volcano"];

    /// <summary>Sounds that the player must hear.</summary>
    private static readonly (string Name, AudioEvent[] Sounds)[] s_important =
    [
        ("building hit", [ShellSounds.BuildingHit]),
        ("turret lost", [BattleSounds.TurretDestroyed]),
        ("ready", [BattleSounds.SkillReady, SignalSounds.ActionReady]),
        ("boss", [CreatureSounds.SpitterRoar, CreatureSounds.WormRoar, CreatureSounds.SquidRoar, CreatureSounds.BruteRoar]),
        ("low health", [SignalSounds.LowHealth]),
        ("main gun", [ShellSounds.Gun4]),
        ("aim", [SignalSounds.AimStarted, SignalSounds.AimCancelled]),
        ("click", [ShellSounds.ButtonClicked]),
    ];

    public override void Run(Options options)
    {
        var cache = new SoundCache(DataFolder.OfSounds(new Options()));
        Parallel.ForEach(GameSounds.All.DistinctBy(sound => sound.AudioClips), sound => sound.Fill(cache.Get(sound.Recipe!, sound.AudioClips.Length)));
        if (options.Arguments is [string only])
        {
            Console.WriteLine(Measure(only, cache));
            return;
        }
        cache.GetTrack("menu", MenuTrack.Compose);
        cache.GetTrack("battle", BattleTrack.Compose);
        Console.WriteLine($"{"",-12}{"LUFS",7}{"peak",7}{"limiter",9}{"voices",8}   covered: {string.Concat(s_important.Select(sound => $"{sound.Name,14}"))}");
        RunEach("mix", options.Arguments.Count > 0 ? options.Arguments : s_rows).ForEach(Console.Write);
    }

    private static string Measure(string row, SoundCache cache)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        LoadManagers(game);
        game.RunFrames();
        SoundRecorder recorder = row == Town ? StayInTown(game, cache) : Fight(game, cache, row);
        var figures = new SoundFigures(recorder.Output);
        return $"{row,-12}{figures.MeanLoudness,7:0.0}{figures.TruePeak,7:0.0}{game.Voices.DeepestCut,9:0.0}{recorder.MaxVoices,8}   "
            + $"{"",9}{string.Concat(s_important.Select(sound => $"{CountCovered(recorder, sound.Sounds),14}"))}";
    }

    private static SoundRecorder StayInTown(HeadlessGame game, SoundCache cache)
    {
        for (Task opening = Towns.Open(wave: 20, gold: 1000, crystals: 10); !opening.IsCompleted;)
            game.RunFrames();
        SoundRecorder recorder = Record(game, cache.GetTrack("menu", MenuTrack.Compose));
        game.Run(TownSeconds);
        return recorder;
    }

    private static SoundRecorder Fight(HeadlessGame game, SoundCache cache, string row)
    {
        int wave = row switch { Undefended => UndefendedWave, Heaviest => HeaviestWave, _ => int.Parse(row, CultureInfo.InvariantCulture) }, gunLevel = Loadout.EquipFor(wave);
        if (row == Heaviest)
        {
            foreach ((int slot, string name) in s_loudest.Index())
                Loadout.EquipTurret(TurretRange.Form(name), slot, TurretLevel);
        }
        Battles.Open(game, wave, gunLevel);
        while (EnemyManager.Instance!.GetActiveCount() == 0)
            game.RunFrames();
        SoundRecorder recorder = Record(game, cache.GetTrack("battle", BattleTrack.Compose));
        var player = new BattleFighter(game, new RandomNumbers(1));
        double nextClick = 0;
        for (double end = game.Clock.RealNow + LongestBattle; !Battles.IsOver && game.Clock.RealNow < end;)
        {
            if (game.Clock.RealNow >= nextClick)
            {
                ShellSounds.ButtonClicked.Play();           // the player uses keys and no buttons
                nextClick = game.Clock.RealNow + ClickInterval;
            }
            if (row == Undefended)
                game.RunFrames();
            else
                player.Play();
        }
        return recorder;
    }

    private static SoundRecorder Record(HeadlessGame game, string track) =>
        game.Scenes.Persistent.Add("Recorder", o => o.Add(new SoundRecorder { Music = game.Voices.Stream(track) })).Get<SoundRecorder>()!;

    private static string CountCovered(SoundRecorder recorder, AudioEvent[] sounds)
    {
        SoundRecorder.Start[] starts = [.. recorder.Starts.Where(start => sounds.Any(sound => sound.AudioClips.Contains(start.Clip)))];
        return starts.Length == 0 ? "-" : $"{Masking.CountCovered(recorder, starts) / (double)starts.Length:0%} of {starts.Length}";
    }
}
