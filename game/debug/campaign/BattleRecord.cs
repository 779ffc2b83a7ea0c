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

    /// <summary>Share of the battle, from 0 to 1, that had passed when a turret was first hurt. 1: none was.</summary>
    public float FirstDamage { get; init; } = 1;

    /// <summary>Damage to turrets by the name of the enemy, as a multiple of a turret's health.</summary>
    public IReadOnlyDictionary<string, float> Damage { get; init; } = new Dictionary<string, float>();

    /// <summary>Highest number of large enemies that were on the screen at once.</summary>
    public int MostLarge { get; init; }

    /// <summary>Share of the enemies' health, from 0 to 1, that turrets have taken.</summary>
    public float ShareOfTurrets { get; init; }

    /// <summary>Share of the enemies' health, from 0 to 1, that the main gun has taken.</summary>
    public float ShareOfGun { get; init; }

    /// <summary>Seconds from the destruction of the first turret to that of the last one. 0: some were left.</summary>
    public float TurretsFell { get; init; }

    /// <summary>Seconds that a boss was left with at most two others.</summary>
    public float BossAlone { get; init; }

    /// <summary>Seconds from the arrival of the last group to the end of the battle.</summary>
    public float Ending { get; init; }

    /// <summary>Time at which an enemy base was destroyed, as a multiple of the time until all groups of the wave had come once. Null: it stands, or there was none.</summary>
    public float? EnemyBaseTime { get; init; }

    public float Seconds { get; init; }
    public int Gold { get; init; }
    public int Crystals { get; init; }

    /// <summary>Money earned outside battles since the previous battle, without clips.</summary>
    public Money Gifts { get; init; }

    /// <summary>Money earned with clips since the previous battle, and at the end of this one.</summary>
    public Money Clips { get; init; }

    /// <summary>Gold of the player at the start of the battle.</summary>
    public decimal GoldHeld { get; init; }

    /// <summary>Gold that exceeds the price of the next planned purchase, as a multiple of the previous battle's reward.</summary>
    public float IdleGold { get; init; }

    /// <summary>True if the player could afford something useful before the battle.</summary>
    public bool CouldBuy { get; init; }

    public IReadOnlyList<string> Bought { get; init; } = [];

    public bool IsClose => TurretsLost > 0 || BaseLeft <= 0.8f;

    /// <summary>Enemy that has dealt the most damage to turrets. Null: none has dealt any.</summary>
    public string? MainDanger => Damage.Count > 0 ? Damage.MaxBy(entry => entry.Value).Key : null;

    public string Place => Zone.Length > 0 ? $"zone {Zone}" : $"wave {Wave}";

    public override string ToString() =>
        $"{Place,-9}{(IsWon ? "won " : "LOST")}{BaseLeft,5:0%}"
        + $"{(TurretsLost > 0 ? $" -{TurretsLost}" : ""),-3}{(TurretsFell > 0 ? $" in {TurretsFell:0} s" : ""),-9}{Seconds,5:0} s"
        + $"{(FirstDamage < 1 ? $", hurt at {FirstDamage:0%}, most by {MainDanger}" : ""),-35}{(EnemyBaseTime is { } time ? $", base at {time:0%}" : "")}"
        + $"{(BossAlone >= 10 ? $", boss alone {BossAlone:0} s" : "")}, ending {Ending:0} s"
        + $"{Gold,6} gold{(Crystals > 0 ? $" {Crystals} cr" : ""),-6} gifts{Gifts.Gold,6:0}{(Clips.Gold > 0 ? $" clips{Clips.Gold,6:0}" : "")} held{GoldHeld,6:0}  {string.Join(", ", Bought)}";
}
