/// <summary>A squad of troops.</summary>
public sealed class ShopTroops : ShopItemBase<Troop>
{
    /// <summary>An object with an <see cref="AlliesGroup"/>.</summary>
    public Template? GroupPrefab { get; init; }

    public IReadOnlyList<FloatUpgrade<CustomStatData>> Upgrades { get; init; } = [];
}
