/// <summary>Price increase per level for a range of levels beyond the price table.</summary>
/// <param name="ToLevel">Last level of the range. Can be infinite.</param>
public sealed record PriceGrowthRange(double FromLevel, double ToLevel, int PriceGrowth)
{
    /// <summary>Returns the total increase up to a level.</summary>
    public static int Sum(IReadOnlyList<PriceGrowthRange> ranges, int level)
    {
        int sum = 0;
        foreach (PriceGrowthRange range in ranges)
        {
            if (level >= range.FromLevel)
                sum += ((int)Math.Min(level, range.ToLevel) - (int)range.FromLevel + 1) * range.PriceGrowth;
        }
        return sum;
    }

    /// <summary>Returns the price of the next level, for items with their own price table.</summary>
    /// <remarks>Other items use <see cref="ShopData.LevelPrice"/>, which differs at the end of the table.</remarks>
    public static int LevelPrice(IReadOnlyList<int> levelPrices, IReadOnlyList<PriceGrowthRange> ranges, int currentLevel)
    {
        int level = Math.Max(0, currentLevel);          // with a damaged save, the shop must still open
        return level < levelPrices.Count ? levelPrices[level] : levelPrices[^1] + Sum(ranges, level + 1);
    }
}
