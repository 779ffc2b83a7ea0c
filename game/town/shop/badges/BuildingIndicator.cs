/// <summary>Makes the badge on its object watch one building.</summary>
public sealed class BuildingIndicator : Component
{
    /// <summary>Id of the building in the catalogue.</summary>
    public required int BuildingId { get; init; }

    protected override void OnCreated() => Object.Get<ShopProductIndicator>()!.Item = ProgressManager.Instance.GetBuilding(BuildingId);
}
