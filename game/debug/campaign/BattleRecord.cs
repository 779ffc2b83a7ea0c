/// <summary>One battle of a campaign, and the visit to the town before it.</summary>
public sealed record BattleRecord
{
    public required int Wave { get; init; }

    /// <summary>Guid of the zone, or empty for a wave.</summary>
    public string Zone { get; init; } = "";

    public bool IsWon { get; init; }

    /// <summary>Lowest share of the base's health, from 0 to 1.</summary>
    public float BaseLeft { get; init; }

    public int TurretsLost { get; init; }
    public float Seconds { get; init; }
    public int Gold { get; init; }
    public int Crystals { get; init; }

    /// <summary>Earned elsewhere since the battle before, without clips.</summary>
    public Money Gifts { get; init; }

    /// <summary>Earned with clips since the battle before, and after this one.</summary>
    public Money Clips { get; init; }

    /// <summary>Gold that was left when the battle began.</summary>
    public decimal GoldHeld { get; init; }

    /// <summary>Gold beyond what the next wish costs, in rewards of the battle before.</summary>
    public float IdleGold { get; init; }

    /// <summary>Something useful could be paid in the visit before it.</summary>
    public bool CouldBuy { get; init; }

    public IReadOnlyList<string> Bought { get; init; } = [];

    public bool IsClose => TurretsLost > 0 || BaseLeft <= 0.8f;

    public string Place => Zone.Length > 0 ? $"zone {Zone}" : $"wave {Wave}";

    public override string ToString() =>
        $"{Place,-9}{(IsWon ? "won " : "LOST")}{BaseLeft,5:0%}{(TurretsLost > 0 ? $" -{TurretsLost}" : ""),-3}{Seconds,5:0} s{Gold,6} gold{(Crystals > 0 ? $" {Crystals} cr" : ""),-6} gifts{Gifts.Gold,6:0}{(Clips.Gold > 0 ? $" clips{Clips.Gold,6:0}" : "")} held{GoldHeld,6:0}  {string.Join(", ", Bought)}";
}
