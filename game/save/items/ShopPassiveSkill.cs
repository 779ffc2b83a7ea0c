/// <summary>A passive skill: always at work once it is bought.</summary>
public sealed class ShopPassiveSkill : ShopItem
{
    public IReadOnlyList<FloatUpgrade<CustomStatData>> Upgrades { get; init; } = [];
}
