namespace Orvane.Duskmere.Dot;

/// <summary>What freezes units that have no warmth left, and how.</summary>
public interface IFreezer
{
    /// <summary>Taken from the unit's warmth by each hit.</summary>
    float ColdDamage { get; set; }

    /// <summary>To its health, when it freezes.</summary>
    float ImposeDamage { get; set; }

    /// <summary>To its health, while it is frozen.</summary>
    float DamagePerSecond { get; set; }

    /// <summary>In seconds.</summary>
    float Duration { get; set; }
}
