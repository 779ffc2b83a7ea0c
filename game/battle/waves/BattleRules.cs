/// <summary>Rules that a scene can change while it is open. Each caller activates them with its own id.</summary>
public static class BattleRules
{
    private const float ShortCooldown = 1;

    static BattleRules() => Statics.ResetWith(() => (NoVideoOffer, ShortCooldowns) = (new ActivationStack(), new ActivationStack()));

    /// <summary>While active, the end panel offers no video.</summary>
    public static ActivationStack NoVideoOffer { get; private set; } = new();

    /// <summary>While active, new turrets and buttons get a cooldown of one second.</summary>
    public static ActivationStack ShortCooldowns { get; private set; } = new();

    /// <summary>Returns the cooldown to use in this scene.</summary>
    /// <param name="seconds">Normal cooldown.</param>
    public static float Cooldown(float seconds) => ShortCooldowns.IsActive ? ShortCooldown : seconds;
}
