public static class IHealthExtensions
{
    /// <param name="health">Who is healed.</param>
    /// <param name="healPercentage">Of the maximum, from 0 to 1.</param>
    /// <param name="healer">Who heals.</param>
    public static void HealPercentage<T>(this T health, float healPercentage, object? healer) where T : IHealth, IHealable =>
        health.Heal(Math.Clamp(healPercentage, 0, 1) * health.MaxHealth, healer);
}
