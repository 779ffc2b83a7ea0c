/// <summary>Tactical Station, which regenerates mana in battles and provides skills.</summary>
public sealed class ShopCOC : ShopBuilding
{
    public float BaseManaRegen { get; init; }
    public float ManaRegenGrowth { get; init; }

    /// <summary>Returns the regenerated mana per second.</summary>
    public float ManaRegen(int level) => BaseManaRegen + (ManaRegenGrowth * ClampLevel(level));

    public override string BuildingDescription(int level) => ShopData.Description.Fill("REGEN", ItemText.Yellow(ManaRegen(level)));

    protected override IEnumerable<Stat> GetRichStatsInternal(int level, bool boostable)
    {
        float regen = ManaRegen(level), growth = ManaRegen(level + 1) - regen;
        yield return new Stat(StatType.ManaRegen, regen, $"{regen:0.##}/s", growth, $"{growth:0.##}/s");
    }
}
