/// <summary>Strategy of a simulated player for the whole game.</summary>
/// <param name="Name">Name on the command line.</param>
/// <param name="Fights">True: uses gun, skills and troops. False: only the turrets fight.</param>
/// <param name="Buys">True: spends money. False: takes only free items.</param>
/// <param name="WatchesClips">True: watches every rewarded clip. False: watches none.</param>
public sealed record CampaignPlayer(string Name, bool Fights, bool Buys, bool WatchesClips = false)
{
    public static IReadOnlyList<CampaignPlayer> All { get; } =
    [
        new("ordinary", Fights: true, Buys: true),
        new("idle", Fights: false, Buys: true),
        new("miser", Fights: true, Buys: false),
        new("watching", Fights: true, Buys: true, WatchesClips: true),
    ];

    /// <summary>True if this player should win the game. All others should fail early, because the result must depend on the player's actions.</summary>
    public bool IsGood => Fights && Buys;
}
