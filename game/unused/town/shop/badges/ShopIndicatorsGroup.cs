/// <summary>Badge that is visible while at least one of several badges is.</summary>
public sealed class ShopIndicatorsGroup : ShopIndicatorBase
{
    /// <summary>Badges to watch. The group itself is ignored.</summary>
    public required IReadOnlyList<ShopIndicatorBase> _items { get; init; }

    protected override bool ShouldShow() => _items.Any(badge => badge != this && badge.IsVisible());
}
