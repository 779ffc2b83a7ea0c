using System.Globalization;

/// <summary>Shows the crystals in the mine.</summary>
public sealed class CrystalMine : MineView
{
    public static CrystalMine? Instance => Find<CrystalMine>();

    protected override ShopBuildingMineBase Building => field ??= ProgressManager.Buildings.OfType<ShopCrystalsMine>().First();

    protected override string Format(int stored) => stored.ToString(CultureInfo.InvariantCulture);
}
