/// <summary>Takes those values of an item that it knows by name.</summary>
public interface ISetUpUpgrades
{
    void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades);
}
