/// <summary>Compares a campaign with the goals for a good one.</summary>
public sealed class CampaignSummary(Campaign campaign)
{
    private const int FirstHardWave = 5, Span = 10, LastWaveOfTheBad = 12, FirstWaveInTime = 10;
    private const int FirstLateWave = 21, MostLarge = 12;
    private const float InTime = 0.7f, LongestDuel = 20, LongestEnding = 45, LongestLateBattle = 270;

    private readonly List<BattleRecord> _battles = [.. campaign.Battles.Where(battle => battle.Wave <= Campaign.LastWave)];
    private readonly List<BattleRecord> _later = [.. campaign.Battles.Where(battle => battle.Wave > Campaign.LastWave)];

    public void Print()
    {
        if (campaign.Player.WatchesClips)
            PrintClips();
        else if (campaign.Player.IsGood && _battles.Count > 0)
            PrintGood();
        else if (!campaign.Player.IsGood)
            Line("loses a wave five times in a row", "by wave 12", $"{campaign.LossesInARow} times {campaign.Battles[^1].Place}", campaign.IsStuck && campaign.Battles[^1].Wave <= LastWaveOfTheBad);
        if (_later.Count > 0)
            PrintLater();
    }

    private void PrintGood()
    {
        int won = _battles.Count(battle => battle.IsWon);
        Console.WriteLine($"{_battles.Count} battles on {campaign.Days} days, {_battles.Sum(battle => battle.Seconds) / 3600:0.0} hours of fighting, {won} won");
        Line("battles until wave 50 and the Moon are won", "65 to 100", $"{_battles.Count}{(campaign.IsWon ? "" : $", stopped at {_battles[^1].Place}")}", campaign.IsWon && _battles.Count is >= 65 and <= 100);
        (string place, int losses) = LongestDefeat(_battles);
        Line("most defeats in a row", "3", losses > 0 ? $"{losses} ({place})" : "0", losses <= 3);
        int early = _battles.Count(battle => !battle.IsWon && battle.Zone.Length == 0 && battle.Wave < FirstHardWave);
        Line("defeats in waves 1 to 4", "0", $"{early}", early == 0);
        if (_battles.Find(battle => battle.Zone.Length > 0) is { } first)
            Line("first battle on the Moon", "won", first.IsWon ? "won" : "lost", first.IsWon);

        float[] close = [.. Enumerable.Range(0, 5).Select(index => ShareOfClose(FirstHardWave + (index * Span)))];
        Line("close victories from wave 5, 15, 25, 35, 45 on", "33% or more", string.Join(' ', close.Select(share => $"{share:0%}")), close.All(share => float.IsNaN(share) || share >= 1 / 3f));
        float inTime = Share([.. _battles.Where(battle => battle.IsWon && battle.Wave >= FirstWaveInTime)], battle => battle.FirstDamage < InTime);
        Line($"victories from wave {FirstWaveInTime} on with damage before {InTime:0%}", "50% or more", $"{inTime:0%}", inTime >= 0.5f);
        (string danger, float share) = MainDanger();
        Line($"largest share of damage to turrets from wave {FirstLateWave} on", "50%", $"{share:0%} ({danger})", share <= 0.5f);
        float[] turrets = [.. Enumerable.Range(0, 5).Select(index => AverageOf(1 + (index * Span), battle => battle.ShareOfTurrets))];
        Line("damage of turrets in waves 1 to 10, 11 to 20 ...", "40% to 60%", string.Join(' ', turrets.Select(share => $"{share:0%}")), turrets.All(share => float.IsNaN(share) || share is >= 0.4f and <= 0.6f));
        Line("damage of the main gun in these waves", "", string.Join(' ', Enumerable.Range(0, 5).Select(index => $"{AverageOf(1 + (index * Span), battle => battle.ShareOfGun):0%}")), true);
        BattleRecord crowd = _battles.MaxBy(battle => battle.MostLarge)!;
        Line("large enemies on the screen at once", $"{MostLarge}", $"{crowd.MostLarge} ({crowd.Place})", crowd.MostLarge <= MostLarge);
        BattleRecord duel = _battles.Where(battle => battle.Wave != Campaign.LastWave).MaxBy(battle => battle.BossAlone)!;          // the last boss comes alone
        Line("seconds that a boss has at most two others with it", $"{LongestDuel}", $"{duel.BossAlone:0} ({duel.Place})", duel.BossAlone <= LongestDuel);
        float ending = _battles.Where(battle => battle is { IsWon: true, Zone: "" } && !LevelGenerator.IsBossLevel(battle.Wave)).Select(battle => battle.Ending).DefaultIfEmpty().Average();
        Line("seconds from the last group to a victory, no boss", $"{LongestEnding}", $"{ending:0}", ending <= LongestEnding);
        float[] sieges = [.. _battles.Where(battle => battle.IsWon).Select(battle => battle.EnemyBaseTime).OfType<float>()];
        float siege = sieges.DefaultIfEmpty(float.NaN).Average();
        Line("enemy bases fall after so many attacks", "1 to 2", $"{siege:0.00}", sieges.Length == 0 || siege is >= 1 and <= 2);
        float visits = Share(_battles, battle => battle.CouldBuy);
        Line("visits at which something useful can be paid", "90% or more", $"{visits:0%}", visits >= 0.9f);
        (string name, int longest) = campaign.LongestWait;
        Line("battles until a new turret or building can be paid", "3", longest > 0 ? $"{longest} ({name})" : "0", longest <= 3);
        Line("first skill, squad and evolution in wave", "6, 10, 22", $"{campaign.FirstSkill}, {campaign.FirstSquad}, {campaign.FirstEvolution}",
            campaign.FirstSkill is > 0 and <= 6 && campaign.FirstSquad is > 0 and <= 10 && campaign.FirstEvolution is > 0 and <= 22);
        float idle = _battles.Max(battle => battle.IdleGold);
        Line("gold that nothing needs, in battles", "3", $"{idle:0.0}", idle <= 3);
        float earned = _battles.Sum(battle => battle.Gold), given = (float)_battles.Sum(battle => battle.Gifts.Gold + battle.Clips.Gold);
        Line("gold from battles", "60% or more", $"{earned / (earned + given):0%}", earned / (earned + given) >= 0.6f);
    }

    private void PrintLater()
    {
        BattleRecord[][] tens = [.. _later.GroupBy(battle => (battle.Wave - 1) / Span).Select(battles => battles.ToArray())];
        int[] lost = [.. tens.Select(battles => battles.Count(battle => !battle.IsWon))];
        Line("defeats in waves 51 to 60, 61 to 70 ...", "mean 1 to 3", string.Join(' ', lost), lost.Average() is >= 1 and <= 3);
        (string place, int losses) = LongestDefeat(_later);
        Line("most defeats in a row in these waves", "3", losses > 0 ? $"{losses} ({place})" : "0", losses <= 3);
        float[] seconds = [.. tens.Select(battles => battles.Average(battle => battle.Seconds))];
        Line("mean seconds of a battle in these waves", $"{LongestLateBattle}", string.Join(' ', seconds.Select(time => $"{time:0}")), seconds.All(time => time <= LongestLateBattle));
    }

    private (string Name, float Share) MainDanger()
    {
        (string Key, float Value)[] kinds = [.. _battles.Where(battle => battle.Zone.Length == 0 && battle.Wave >= FirstLateWave).SelectMany(battle => battle.Damage)
            .GroupBy(entry => entry.Key).Select(kind => (kind.Key, kind.Sum(entry => entry.Value)))];
        return kinds.Length == 0 ? ("none", 0) : (kinds.MaxBy(kind => kind.Value).Key, kinds.Max(kind => kind.Value) / kinds.Sum(kind => kind.Value));
    }

    /// <summary>Prints every ten waves what the player has earned without clips, and what clips have added.</summary>
    private void PrintClips()
    {
        int wave = 0;
        var decades = campaign.Battles.GroupBy(battle => ((wave = battle.Zone.Length == 0 ? battle.Wave : wave) - 1) / Span);
        foreach (IGrouping<int, BattleRecord> decade in decades)
        {
            decimal gold = decade.Sum(battle => battle.Gold + battle.Gifts.Gold), more = decade.Sum(battle => battle.Clips.Gold);
            decimal crystals = decade.Sum(battle => battle.Crystals + battle.Gifts.Crystals), moreCrystals = decade.Sum(battle => battle.Clips.Crystals);
            Console.WriteLine($"  waves {(decade.Key * Span) + 1,2} to {(decade.Key + 1) * Span}: {gold,7:0} gold, and {more,6:0} for clips (+{more / gold:0%}); {crystals,4:0} crystals, and {moreCrystals,4:0} for clips");
        }
    }

    private static void Line(string what, string aim, string result, bool isMet) => Console.WriteLine($"  {what,-52}{aim,-13}{result,-34}{(isMet ? "" : "MISSED")}");

    private static float Share(IReadOnlyCollection<BattleRecord> battles, Func<BattleRecord, bool> isSo) => battles.Count(isSo) / (float)battles.Count;

    private float ShareOfClose(int firstWave) =>
        Share([.. _battles.Where(battle => battle.IsWon && battle.Zone.Length == 0 && battle.Wave >= firstWave && battle.Wave < firstWave + Span)], battle => battle.IsClose);

    private float AverageOf(int firstWave, Func<BattleRecord, float> value) =>
        _battles.Where(battle => battle.Zone.Length == 0 && battle.Wave >= firstWave && battle.Wave < firstWave + Span).Select(value).DefaultIfEmpty(float.NaN).Average();

    private (string Place, int Losses) LongestDefeat(IEnumerable<BattleRecord> all)
    {
        (string Place, int Losses) longest = ("", 0);
        foreach (IGrouping<string, BattleRecord> battles in all.GroupBy(battle => battle.Place))
        {
            int losses = battles.TakeWhile(battle => !battle.IsWon).Count();
            if (losses > longest.Losses)
                longest = (battles.Key, losses);
        }
        return longest;
    }
}
