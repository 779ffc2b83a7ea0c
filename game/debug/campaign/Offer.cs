/// <summary>Something that the player could buy, and the way there.</summary>
/// <param name="Name">Name in the report.</param>
/// <param name="Kind">Kind of purchase.</param>
/// <param name="Currency">What it costs.</param>
/// <param name="Price">Price of the purchase.</param>
/// <param name="Worth">Gold from which a player wants it: what replaces something needs some levels too.</param>
/// <param name="Take">Buys it with the real buttons.</param>
public sealed record Offer(string Name, Offer.Kinds Kind, CurrencyType Currency, decimal Price, decimal Worth, Action Take)
{
    public enum Kinds { Turret, Building, New, Evolution, GunLevel, Level }

    /// <summary>The next waves unlock it, and the player looks forward to it.</summary>
    public bool IsMilestone => Kind is Kinds.Turret or Kinds.Building;

    public bool IsLevel => Kind is Kinds.GunLevel or Kinds.Level;

    public decimal Held => Currency == CurrencyType.Gold ? ProgressManager.Instance.GetPlayerCoins() : ProgressManager.Instance.GetPlayerCrystals();

    public bool IsPayable => Held >= Price;
}
