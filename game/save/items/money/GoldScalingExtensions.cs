/// <summary>Scales gold rewards with the wave, in line with the prices.</summary>
public static class GoldScalingExtensions
{
    private const float GrowthPerWave = 1.02f;

    public static int ScaleGold(this int amount) => (int)MathF.Round(ScaleGold(amount, ProgressManager.Instance.CurrentWave - 1));

    public static float ScaleGold(this float amount, int level)
    {
        for (int i = 0; i < level; i++)
            amount *= GrowthPerWave;
        return amount;
    }
}
