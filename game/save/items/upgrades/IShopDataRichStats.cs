/// <summary>An item whose panel shows rows of values.</summary>
public interface IShopDataRichStats
{
    /// <param name="level">Where the growth to the next level starts from.</param>
    /// <param name="boostable">Whether the values are those during a boost.</param>
    IReadOnlyDictionary<StatType, Stat> GetRichStats(int level, bool boostable = false);
}
