/// <summary>Item with stats for its info panel.</summary>
public interface IShopDataRichStats
{
    /// <param name="level">Level whose values are returned, with the gain of the next level.</param>
    /// <param name="boostable">True: returns the values during a boost.</param>
    IReadOnlyDictionary<StatType, Stat> GetRichStats(int level, bool boostable = false);
}
