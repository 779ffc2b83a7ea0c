using System.Diagnostics;
using System.Globalization;

/// <summary>Plays the whole game as different players, and prints a line for each battle and a summary.</summary>
public sealed class CampaignBenchmark : Benchmark
{
    /// <summary>All players, or those that are named. A number is the wave to stop after, instead of wave 50 and the Moon: with --data, the save can be played on from there.</summary>
    public override void Run(Options options)
    {
        int? lastWave = options.Arguments.Select(word => int.TryParse(word, CultureInfo.InvariantCulture, out int wave) ? wave : (int?)null).Min();
        foreach (CampaignPlayer player in CampaignPlayer.All.Where(player => options.Arguments.Contains(player.Name) || !options.Arguments.Any(word => CampaignPlayer.All.Any(other => other.Name == word))))
        {
            Console.WriteLine($"\nThe {player.Name} player, seed {options.Seed}");
            long start = Stopwatch.GetTimestamp();
            using var campaign = new Campaign(player, options.Seed, options.Data is null ? null : () => DataFolder.Open(options));
            campaign.Play(battle =>
            {
                Console.WriteLine($"{campaign.Battles.Count,3} {battle}");
                return lastWave is null ? !campaign.IsWon : !(battle is { IsWon: true, Zone: "" } && battle.Wave >= lastWave);
            });
            new CampaignSummary(campaign).Print();
            Console.WriteLine($"{Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
        }
    }
}
