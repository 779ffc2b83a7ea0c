/// <summary>Building that trains troops and defines the energy for them.</summary>
public sealed class ShopBarracks : ShopBuilding, IUpgradeValuesProvider<CustomStatData>, IDefaultItemUpgradesProvider
{
    /// <summary>
    /// In percent, like StatGrowth: CalculateStat divides the sum by 100, so the defaults give (10
    /// + 1 * 5) / 100 = 0.15 at level 5. A level above the maximum counts as the maximum, but level
    /// 0 is not raised and gives 0.10.
    /// </summary>
    public float StatBase { get; init; } = 10;
    public float StatGrowth { get; init; } = 1;
    public IReadOnlyList<FloatUpgrade<CustomStatData>> Upgrades { get; init; } = [];

    /// <summary>
    /// Builds a new dictionary at each read. A bare number and a pair of value and unit both
    /// convert implicitly to the entry type.
    /// </summary>
    public IReadOnlyDictionary<string, DefaultItemUpgradeValue> DefaultPropertiesUpgrades => new Dictionary<string, DefaultItemUpgradeValue>
    {
        [UpgradeNames.BaseMaxEnergy] = 10,
        [UpgradeNames.InitialEnergyLevel] = (50, UpgradeValueType.Percentage),
        [UpgradeNames.RegenerateEnergyPerSec] = (0.2f, UpgradeValueType.FlatValuePerSecond),
    };

    /// <summary>Returns the bonus as a fraction.</summary>
    public float CalculateStat(int level) => (StatBase + (StatGrowth * Math.Min(level, MaxUpgradeLevel ?? level))) / 100;

    /// <summary>
    /// The format multiplies the fraction by 100 and rounds to a whole percent: 0.15 becomes 15%.
    /// </summary>
    public override string BuildingDescription(int level) => ShopData.Description.Fill("STAT", ItemText.Yellow($"{CalculateStat(level):0%}"));

    protected override IEnumerable<Stat> GetRichStatsInternal(int level, bool boostable) => this.ComputeRichStats(level, boostable).Values;

    /// <summary>Names of the values that define the energy in battles.</summary>
    public static class UpgradeNames
    {
        /// <summary>
        /// These constants are the keys of DefaultPropertiesUpgrades, so changing a text changes
        /// the key that lookups must use.
        /// </summary>
        public const string BaseMaxEnergy = "BaseMaxEnergy";
        public const string InitialEnergyLevel = "InitialEnergyLevel";
        public const string RegenerateEnergyPerSec = "RegenerateEnergyPerSec";
    }
}
