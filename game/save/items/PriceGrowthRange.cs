/// <summary>How much the price grows with each level of a band past the price table.</summary>
/// <param name="ToLevel">The last one. Infinite when the band has no end.</param>
public sealed record PriceGrowthRange(double FromLevel, double ToLevel, int PriceGrowth)
{
    /// <summary>All growth up to a level, that of its own band included.</summary>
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

    /// <summary>The price of the step from a level, for an item with a price table of its own.</summary>
    /// <remarks>An item without one goes by <see cref="ShopData.LevelPrice"/>, which differs at the table's end.</remarks>
    public static int LevelPrice(IReadOnlyList<int> levelPrices, IReadOnlyList<PriceGrowthRange> ranges, int currentLevel)
    {
        int level = Math.Max(0, currentLevel);          // a damaged save must not keep the shop from opening
        return level < levelPrices.Count ? levelPrices[level] : levelPrices[^1] + Sum(ranges, level + 1);
    }
}
