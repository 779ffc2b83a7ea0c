/// <summary>How much the price grows with each level of a band past the price table.</summary>
/// <param name="ToLevel">Infinite when the band has no end.</param>
public sealed record PriceGrowthRange(double FromLevel, double ToLevel, int PriceGrowth);
