/// <summary>Object that reads the values of an item by their names.</summary>
public interface ISetUpUpgrades
{
    void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades);
}
