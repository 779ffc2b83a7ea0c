/// <summary>Badge that shows while one of several badges is visible.</summary>
public sealed class ShopIndicatorsGroup : ShopIndicatorBase
{
    /// <summary>May hold the group itself, which does not count.</summary>
    public required IReadOnlyList<ShopIndicatorBase> _items { get; init; }

    protected override bool ShouldShow() => _items.Any(badge => badge != this && badge.IsVisible());
}
