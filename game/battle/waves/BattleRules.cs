using Orvane.Core;

/// <summary>Rules that some scenes change for as long as they are open. Each holds the switch under an id of its own.</summary>
public static class BattleRules
{
    private const float ShortCooldown = 1;

    static BattleRules() => Statics.ResetWith(() => (NoVideoOffer, ShortCooldowns) = (new ActivationStack(), new ActivationStack()));

    /// <summary>While on, the panel at the end of a battle offers no video.</summary>
    public static ActivationStack NoVideoOffer { get; private set; } = new();

    /// <summary>While on, every turret and button that is set up gets a cooldown of one second.</summary>
    public static ActivationStack ShortCooldowns { get; private set; } = new();

    /// <summary>Returns the cooldown that holds in this scene.</summary>
    /// <param name="seconds">The ordinary cooldown.</param>
    public static float Cooldown(float seconds) => ShortCooldowns.IsActive ? ShortCooldown : seconds;
}
