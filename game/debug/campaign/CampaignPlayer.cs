/// <summary>Strategy of a simulated player for the whole game.</summary>
/// <param name="Name">Name on the command line.</param>
/// <param name="Fights">Uses gun, skills and troops. Otherwise the base is left to its turrets.</param>
/// <param name="Buys">Spends the money. Otherwise only what costs nothing is taken.</param>
/// <param name="WatchesClips">Watches every clip that is offered for a reward. Otherwise none.</param>
public sealed record CampaignPlayer(string Name, bool Fights, bool Buys, bool WatchesClips = false)
{
    public static IReadOnlyList<CampaignPlayer> All { get; } =
    [
        new("ordinary", Fights: true, Buys: true),
        new("idle", Fights: false, Buys: true),
        new("miser", Fights: true, Buys: false),
        new("watching", Fights: true, Buys: true, WatchesClips: true),
    ];

    /// <summary>Is meant to win the game. The others are meant to fail early: the player's hand and choices decide.</summary>
    public bool IsGood => Fights && Buys;
}
