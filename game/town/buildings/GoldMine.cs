/// <summary>Shows the gold in the mine.</summary>
public sealed class GoldMine : MineView
{
    public static GoldMine? Instance => Find<GoldMine>();

    protected override ShopBuildingMineBase Building => field ??= ProgressManager.Buildings.OfType<ShopGoldMine>().First();

    protected override string Format(int stored) => FormattingNumbers.FormatCompactExtended(stored).DisplayValue;
}
