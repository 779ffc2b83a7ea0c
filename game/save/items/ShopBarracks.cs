public sealed class ShopBarracks : ShopBuilding
{
    public float StatBase { get; init; } = 10;
    public float StatGrowth { get; init; } = 1;
    public IReadOnlyList<FloatUpgrade<CustomStatData>> Upgrades { get; init; } = [];

    /// <summary>The values that the battle's energy is made of.</summary>
    public static class UpgradeNames
    {
        public const string BaseMaxEnergy = "BaseMaxEnergy";
        public const string InitialEnergyLevel = "InitialEnergyLevel";
        public const string RegenerateEnergyPerSec = "RegenerateEnergyPerSec";
    }
}
