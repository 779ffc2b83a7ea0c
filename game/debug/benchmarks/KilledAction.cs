/// <summary>What the player does while <see cref="KillsBenchmark"/> kills the game.</summary>
public enum KilledAction
{
    DailyReward,
    WaveGift,
    Supply,
    Turret,
    Evolution,
    Mine,
    Outposts,
    Battle,
    Zone,
}
