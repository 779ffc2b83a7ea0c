/// <summary>Scales gold rewards with the wave, in line with the prices.</summary>
public static class GoldScalingExtensions
{
    private const float GrowthPerWave = 1.02f;

    public static int ScaleGold(this int amount) => (int)MathF.Round(ScaleGold(amount, ProgressManager.Instance.CurrentWave - 1));

    /// <summary>Multiplies a reward. Returns the largest integer instead of an overflow, which very late waves would cause.</summary>
    public static int Times(this int amount, int factor) => (int)Math.Min((long)amount * factor, int.MaxValue);

    public static float ScaleGold(this float amount, int level)
    {
        for (int i = 0; i < level; i++)
            amount *= GrowthPerWave;
        return amount;
    }
}
