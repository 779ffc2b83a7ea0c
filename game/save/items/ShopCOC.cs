/// <summary>The building that brings mana back in the battle and teaches skills.</summary>
public sealed class ShopCOC : ShopBuilding
{
    public float BaseManaRegen { get; init; }
    public float ManaRegenGrowth { get; init; }
}
