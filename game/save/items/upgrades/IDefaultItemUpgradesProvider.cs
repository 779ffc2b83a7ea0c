/// <summary>Something with values that an item can raise.</summary>
public interface IDefaultItemUpgradesProvider
{
    IReadOnlyDictionary<string, DefaultItemUpgradeValue> DefaultPropertiesUpgrades { get; }
}
