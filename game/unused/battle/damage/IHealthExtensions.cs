public static class IHealthExtensions
{
    /// <param name="health">Health to restore.</param>
    /// <param name="healPercentage">Share of the maximum health, from 0 to 1.</param>
    /// <param name="healer">Object that heals, or null.</param>
    public static void HealPercentage<T>(this T health, float healPercentage, object? healer) where T : IHealth, IHealable =>
        health.Heal(Math.Clamp(healPercentage, 0, 1) * health.MaxHealth, healer);
}
