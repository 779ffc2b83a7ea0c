using Engine.Audio.Synthesis;
using Orvane.Duskmere.Storages;

/// <summary>Measures twenty seconds of a busy battle with music: the volume of each, their sum, and whether the main gun is audible.</summary>
public sealed class MixBenchmark : Benchmark
{
    private const int Seconds = 20;

    /// <summary>Sounds, and the seconds between two of each.</summary>
    private static readonly (AudioEvent Sound, float Gap)[] s_battle =
    [
        (BattleSounds.HitFlesh, 0.16f), (BattleSounds.HitGround, 0.6f), (ShellSounds.BuildingHit, 1.3f), (BattleSounds.HitShield, 2),
        (CreatureSounds.Biped, 1.2f), (CreatureSounds.Raptor, 2.5f), (CreatureSounds.Crab, 4), (CreatureSounds.Insect, 2.5f), (CreatureSounds.BipedGiant, 8),
        (TurretSounds.Cannon, 1.8f), (TurretSounds.Mortar, 2.6f), (TurretSounds.Rocket, 0.9f), (TurretSounds.Tesla, 2), (TurretSounds.Ice, 1.4f),
        (TurretSounds.CannonSkill, 9), (TurretSounds.TeslaSkill, 11), (BlastSounds.Small, 1.1f), (BlastSounds.Medium, 5), (BlastSounds.Large, 13),
    ];

    private static readonly string[][] s_loadouts =
    [
        ["Cannon", "Machine Gun", "Shotgun", "Crossbow", "Mortar"],
        ["Triple Machine Gun", "Double Shotgun", "Furnace", "Rocket Battery", "Volcano"],
        ["Chain Coil", "Toxic Sprayer", "Plasma Projector", "Rocket Rack", "Splinter Cannon"],
    ];

    public override void Run(Options options)
    {
        var cache = new SoundCache(DataFolder.OfSounds(options));
        Parallel.ForEach(GameSounds.All.DistinctBy(sound => sound.AudioClips), sound => sound.Fill(cache.Get(sound.Recipe!, sound.AudioClips.Length)));
        Samples track = WaveReader.ReadAll(cache.GetTrack("battle", BattleTrack.Compose));

        for (int section = 0; section < 6; section++)
        {
            float[] music = Section(track, section);
            (float[] gun, _, _) = Play(withOthers: false);
            (float[] effects, int voices, float cut) = Play(withOthers: true);
            SoundFigures musicFigures = Figures(music), effectFigures = Figures(effects), sum = Figures([.. music.Zip(effects, (a, b) => a + b)]);
            double[] clear = Clearance(gun, music);
            Console.WriteLine($"Section {section + 1}: music {musicFigures.MeanLoudness:0.0}, effects {effectFigures.MeanLoudness:0.0} LUFS on {voices} voices, "
                + $"cut by {cut:0.0} dB at most; together {sum.Peak:0.0} dB. "
                + StandsOut(clear));
        }
        foreach (string[] turrets in s_loadouts)
            MeasureBattle(turrets, Section(track, 3));
    }

    /// <summary>Five turrets in a real wave use their skills as soon as possible. The main gun has to be audible through all of that.</summary>
    private static void MeasureBattle(string[] turrets, float[] music)
    {
        (float[] gun, _, _) = Play(withOthers: false);
        (float[] others, int voices, float cut) = Fight(turrets);
        float[] rest = [.. music.Zip(others, (a, b) => a + b)];
        float peak = 20 * MathF.Log10(rest.Zip(gun, (a, b) => MathF.Abs(a + b)).Max());
        Console.WriteLine($"{string.Join(", ", turrets)}:\n    {Figures(others).MeanLoudness:0.0} LUFS on {voices} of {Voices.Cap} voices, cut by {cut:0.0} dB at most; "
            + $"with music and main gun {peak:+0.0;-0.0} dB before the limiter. {StandsOut(Clearance(gun, rest))} The music stands out by {Median(Clearance(music, others)):0} dB.");
    }

    private static (float[] Output, int Voices, float Cut) Fight(string[] turrets)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(new SceneTemplate("Managers", _ => ManagersStarter.All.Instantiate()));
        game.RunFrames();
        foreach ((int slot, string name) in turrets.Index())
            Loadout.EquipTurret(TurretRange.Form(name), slot);
        for (Task loading = Battles.Start(wave: 20); !loading.IsCompleted;)
            game.RunFrames();
        Gun[] guns = [.. TurretSlot.Instances.Select(slot => slot.GunInSlot()).OfType<Gun>()];
        guns.ForEach(gun => gun.GodMode(true));
        MainBuilding.Instance!.GodMode(true);
        while (!guns.All(gun => EnemyManager.Instance!.ClosestEnemy(gun.Position, gun.CurrentShootRadius) is not null))
            game.RunFrames();

        return Record(game, _ =>
        {
            foreach (Gun gun in guns.Where(gun => gun.SkillReady()))
                TurretRange.Cast(gun, EnemyManager.Instance!.RandomEnemy()?.Position ?? default);
        });
    }

    /// <summary>Runs the game, and calls an action with the frame's number after each frame.</summary>
    private static (float[] Output, int Voices, float Cut) Record(HeadlessGame game, Action<int> act)
    {
        var output = new float[Seconds * Samples.Rate * 2];
        int perFrame = (int)(HeadlessGame.FrameLength * Samples.Rate) * 2, max = 0;
        for (int at = 0; at < output.Length; at += perFrame)
        {
            game.RunFrames();
            act(at / perFrame);
            game.Voices.Render(output.AsSpan(at, Math.Min(perFrame, output.Length - at)));
            max = Math.Max(max, game.Voices.PlayingCount);
        }
        return (output, max, game.Voices.DeepestCut);
    }

    private static double Median(double[] sorted) => sorted[sorted.Length / 2];

    private static string StandsOut(double[] clear) =>
        $"The main gun stands out by {Median(clear):0} dB, in nine of ten shots by {clear[clear.Length / 10]:0} dB.";

    private static float[] Section(Samples track, int section)
    {
        var music = new float[Seconds * Samples.Rate * 2];
        for (int i = 0; i < music.Length; i++)
            music[i] = track.AsSpan()[(section * track.Count / 6 * 2) + i] / 32768f;
        return music;
    }

    private static SoundFigures Figures(float[] output) =>
        new(Samples.From([.. output.Where((_, i) => i % 2 == 0)], [.. output.Where((_, i) => i % 2 == 1)]));

    private static (float[] Output, int Voices, float Cut) Play(bool withOthers)
    {
        using var game = new HeadlessGame(container => container.Bind(new Settings("mix", "Mix")));
        AudioManagers.Standard.Instantiate().Get<AudioManager>()!.Init();
        if (withOthers)
            game.Scenes.Active.Add("Guns", o => o.Add(new Gunfire()));

        var next = new double[s_battle.Length];
        for (int i = 0; i < next.Length; i++)
            next[i] = game.Random.Range(0, s_battle[i].Gap);
        return Record(game, frame =>
        {
            if (!withOthers && frame % 5 == 0)
                ShellSounds.Gun4.Play();
            for (int i = 0; i < next.Length && withOthers; i++)
            {
                if (!game.Clock.HasReached(next[i]))
                    continue;
                next[i] += s_battle[i].Gap * game.Random.Range(0.6f, 1.4f);
                s_battle[i].Sound.Play();
            }
        });
    }

    /// <summary>Returns for each shot how far it exceeds the music in its best third-octave band. Above 3 dB it is certainly audible.</summary>
    private static double[] Clearance(float[] gun, float[] music)
    {
        const int Window = 1024;
        float[] shots = [.. gun.Where((_, i) => i % 2 == 0)], track = [.. music.Where((_, i) => i % 2 == 0)];
        var result = new List<double>();
        for (int at = Samples.Rate; at < shots.Length - Samples.Rate; at += Samples.Rate / 10)
        {
            int loudest = at;
            for (int i = at; i < at + (Samples.Rate / 10); i++)
                loudest = MathF.Abs(shots[i]) > MathF.Abs(shots[loudest]) ? i : loudest;
            double[] a = Spectrum.Of(shots, loudest - 300, Window), b = Spectrum.Of(track, loudest - 300, Window);
            double best = -99;
            for (double hz = 150; hz < 6000; hz *= 1.26)
            {
                int from = (int)(hz * Window / Samples.Rate), to = (int)(hz * 1.26 * Window / Samples.Rate) + 1;
                best = Math.Max(best, SoundFigures.Decibels((a[from..to].Sum() + 1e-12) / (b[from..to].Sum() + 1e-12)));
            }
            result.Add(best);
        }
        return [.. result.Order()];
    }
}
