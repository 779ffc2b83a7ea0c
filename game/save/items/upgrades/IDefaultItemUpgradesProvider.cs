/// <summary>Object whose values can be upgraded by an item.</summary>
public interface IDefaultItemUpgradesProvider
{
    IReadOnlyDictionary<string, DefaultItemUpgradeValue> DefaultPropertiesUpgrades { get; }
}
