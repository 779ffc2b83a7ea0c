/// <summary>Possible purchase of the player, and the way to buy it.</summary>
/// <param name="Name">Name in the report.</param>
/// <param name="Kind">Kind of purchase.</param>
/// <param name="Currency">Currency of the price.</param>
/// <param name="Price">Price of the purchase.</param>
/// <param name="Worth">Gold that makes the purchase useful. Higher than the price for an item that replaces another, because it also needs some levels.</param>
/// <param name="Take">Buys the item with the real buttons.</param>
public sealed record Offer(string Name, Offer.Kinds Kind, CurrencyType Currency, decimal Price, decimal Worth, Action Take)
{
    /// <summary>Share by which a level improves the item.</summary>
    public float Growth { get; init; }

    public enum Kinds { Turret, Building, New, Evolution, GunLevel, Level }

    /// <summary>True for important items that are unlocked by waves.</summary>
    public bool IsMilestone => Kind is Kinds.Turret or Kinds.Building;

    public bool IsLevel => Kind is Kinds.GunLevel or Kinds.Level;

    public decimal Held => Currency == CurrencyType.Gold ? ProgressManager.Instance.GetPlayerCoins() : ProgressManager.Instance.GetPlayerCrystals();

    public bool IsPayable => Held >= Price;
}
