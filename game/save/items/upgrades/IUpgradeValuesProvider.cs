/// <summary>Item whose values grow with its level.</summary>
public interface IUpgradeValuesProvider
{
    int CurrentLevel { get; }

    int? MaxUpgradeLevel { get; }

    IReadOnlyList<FloatUpgrade> Upgrades { get; }
}
