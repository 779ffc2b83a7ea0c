namespace Orvane.Duskmere.Dot;

/// <summary>Freezes units whose resistance to cold is used up.</summary>
public interface IFreezer
{
    /// <summary>Cold damage per hit, taken from the unit's resistance.</summary>
    float ColdDamage { get; set; }

    /// <summary>Damage to health at the moment of freezing.</summary>
    float ImposeDamage { get; set; }

    /// <summary>Damage to health per second while frozen.</summary>
    float DamagePerSecond { get; set; }

    /// <summary>Duration in seconds.</summary>
    float Duration { get; set; }
}
