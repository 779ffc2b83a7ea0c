public interface IUpgradeValuesProvider<T> : IUpgradeValuesProvider where T : ITCustomDataLabel
{
    new IReadOnlyList<FloatUpgrade<T>> Upgrades { get; }

    IReadOnlyList<FloatUpgrade> IUpgradeValuesProvider.Upgrades => Upgrades;
}
