using System.Diagnostics;
using Engine.Audio.Synthesis;

/// <summary>How long it takes to make every sound of the game, and what came out.</summary>
public sealed class SynthBenchmark : Benchmark
{
    public override void Run(Options options)
    {
        Recipe[] recipes = [.. GameSounds.All.Select(sound => sound.Recipe).OfType<Recipe>().Distinct()];
        Samples[] takes = [.. recipes.Select(recipe => recipe.Render(0))];          // the first round also compiles
        Print(recipes, takes);
        foreach (int cores in new[] { 1, Environment.ProcessorCount })
        {
            var clock = Stopwatch.StartNew();
            Parallel.ForEach(recipes, new ParallelOptions { MaxDegreeOfParallelism = cores }, recipe => recipe.Render(1));
            Console.WriteLine($"{recipes.Length} sounds on {cores} core(s): {clock.Elapsed.TotalSeconds:0.00} s for one take of each");
        }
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
