using System.Diagnostics;
using Engine.Audio.Synthesis;

/// <summary>Measures creating every sound of the game, and prints their properties.</summary>
public sealed class SynthBenchmark : Benchmark
{
    public override void Run(Options options)
    {
        Recipe[] recipes = [.. GameSounds.All.Select(sound => sound.Recipe).OfType<Recipe>().Distinct()];
        Samples[] takes = [.. recipes.Select(recipe => recipe.Render(0))];          // the first round includes JIT compilation
        Print(recipes, takes);
        foreach (int cores in new[] { 1, Environment.ProcessorCount })
        {
            var parallel = new ParallelOptions { MaxDegreeOfParallelism = cores };
            Time($"{recipes.Length} sounds, one take of each, on {cores} core(s)", () => Parallel.ForEach(recipes, parallel, recipe => recipe.Render(1)));
        }

        string file = Path.GetTempFileName();
        foreach (Track track in new[] { MenuTrack.Compose(), BattleTrack.Compose() })
            Time($"The music of the {track.Name}, {track.Length / Samples.Rate} s, on one core", () => track.Save(file, cores: 1));
        File.Delete(file);
    }

    /// <summary>Prints processor time as well, because other programs only affect the elapsed time.</summary>
    private static void Time(string what, Action action)
    {
        TimeSpan before = Process.GetCurrentProcess().TotalProcessorTime;
        var clock = Stopwatch.StartNew();
        action();
        Console.WriteLine($"{what}: {clock.Elapsed.TotalSeconds:0.0} s, {(Process.GetCurrentProcess().TotalProcessorTime - before).TotalSeconds:0.0} s of work");
    }

    private static void Print(Recipe[] recipes, Samples[] takes)
    {
        Console.WriteLine($"{"",-20}    sec  peak  loud  centre sharp small |   31   62  125  250  500   1k   2k   4k   8k  16k");
        foreach ((Recipe recipe, Samples take) in recipes.Zip(takes))
        {
            var figures = new SoundFigures(take);
            double[] octaves = figures.Octaves;
            string row = string.Join(" ", octaves.Select(octave => $"{octave - octaves.Max(),4:0}"));
            string joint = recipe.IsLoop ? $"  joint {figures.Joint:0.00}" : "";
            Console.WriteLine($"{recipe.Name,-20} {recipe.Seconds,6:0.00} {figures.Peak,5:0.0} {figures.Loudness,5:0.0} {figures.Centre,6:0} "
                + $"{figures.Sharpness,5:0.00} {figures.SmallSpeakerLoss,5:0.0} | {row}{joint}");
        }
    }
}
