using System.Diagnostics;

/// <summary>Plays the whole game as three different players, and prints a line for each battle and a summary.</summary>
public sealed class CampaignBenchmark : Benchmark
{
    /// <summary>All players, or those that are named.</summary>
    public override void Run(Options options)
    {
        foreach (CampaignPlayer player in CampaignPlayer.All.Where(player => options.Arguments.Count == 0 || options.Arguments.Contains(player.Name)))
        {
            Console.WriteLine($"\nThe {player.Name} player, seed {options.Seed}");
            long start = Stopwatch.GetTimestamp();
            using var campaign = new Campaign(player, options.Seed);
            campaign.Play(battle =>
            {
                Console.WriteLine($"{campaign.Battles.Count,3} {battle}");
                return true;
            });
            new CampaignSummary(campaign).Print();
            Console.WriteLine($"{Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
        }
    }
}
