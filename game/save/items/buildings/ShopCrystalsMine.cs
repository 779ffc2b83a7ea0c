/// <summary>
/// Makes the generic mine produce crystals: it supplies the currency and the save entry, from which
/// the base class calculates and collects the contents, and it formats production and capacity.
/// </summary>
public sealed class ShopCrystalsMine : ShopBuildingMineBase
{
    /// <summary>
    /// Runs before an object initializer, which can still replace the value.
    /// </summary>
    public ShopCrystalsMine() => Resource = CurrencyType.Crystal;

    public override CurrencyType ResourceType => CurrencyType.Crystal;

    protected override Building_Mines InventoryData => Storage.Inventory.Mines.CrystalMine;

    public override string BuildingDescription(int level) => ShopData.Description
        .Fill("CPH", ItemText.Yellow($"{RPH(level):F0}"))
        .Fill("CAP", ItemText.Yellow(Capacity(level)));

    protected override IEnumerable<Stat> GetRichStatsInternal(int level, bool boostable)
    {
        // Growth is the difference to the next level, so it is 0 when both levels clamp to the
        // same one.
        float production = RPH(level), growth = RPH(level + 1) - production;
        yield return new Stat(StatType.CPH, production, $"{production:0.##}/h", growth, $"{growth:0.##}/h");

        float capacity = Capacity(level), more = Capacity(level + 1) - capacity;
        // The amount is what the mine holds now, while the capacity belongs to the level passed
        // in.
        yield return new Stat(StatType.CrystalCapacity, capacity, $"{ResourcesInMine}/{capacity:0.##}", more, $"{more:0.##}");
    }
}
