/// <summary>
/// Connects the generic mine to the gold mine's save entry and shows its numbers in compact form.
/// The base class calculates the contents and pays them out in the currency of Resource, which is
/// not set here but comes from the initializer.
/// </summary>
public sealed class ShopGoldMine : ShopBuildingMineBase
{
    public override CurrencyType ResourceType => CurrencyType.Gold;

    protected override Building_Mines InventoryData => Storage.Inventory.Mines.GoldMine;

    public float GPH(int level) => RPH(level);

    public override string BuildingDescription(int level) => ShopData.Description
        .Fill("GPH", ItemText.Yellow($"{RPH(level):F0}"))
        .Fill("CAP", ItemText.Yellow(Capacity(level)));

    protected override IEnumerable<Stat> GetRichStatsInternal(int level, bool boostable)
    {
        // The difference is taken from the exact values and shortened afterwards, so that rounding
        // of the two levels does not distort the growth.
        FormattingNumbers.FormattedValue production = Short(RPH(level)), growth = Short(RPH(level + 1) - RPH(level));
        // The numeric fields get the rounded values too, so they agree with the texts beside them.
        yield return new Stat(StatType.GPH, (float)production.RoundedValue, production.DisplayValue + "/h", (float)growth.RoundedValue, growth.DisplayValue + "/h");

        FormattingNumbers.FormattedValue capacity = Short(Capacity(level)), more = Short(Capacity(level + 1) - Capacity(level));
        // Shows the present contents against the capacity of the requested level, which can differ
        // from the current level.
        yield return new Stat(StatType.GoldCapacity, (float)capacity.RoundedValue, $"{Short(ResourcesInMine).DisplayValue}/{capacity.DisplayValue}",
            (float)more.RoundedValue, more.DisplayValue);

        static FormattingNumbers.FormattedValue Short(float amount) => FormattingNumbers.FormatCompactExtended(amount);
    }
}
