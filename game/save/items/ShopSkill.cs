/// <summary>An active skill.</summary>
public sealed class ShopSkill : ShopItemBase<Skill>
{
    /// <summary>Whether the cost is in points of mana, not in percent.</summary>
    public bool FlatManaCost { get; init; }

    public float BaseManaCost { get; init; }
    public float ManaCostGrowth { get; init; }
    public float BaseCooldown { get; init; }
    public IReadOnlyList<FloatUpgrade> Upgrades { get; init; } = [];
    public SkillCastType CastType { get; init; }
}
