/// <summary>Makes the badge on its object watch all skills and buildings.</summary>
public sealed class TownShopIndicator : Component
{
    protected override void OnCreated()
    {
        ShopProductIndicator badge = Object.Get<ShopProductIndicator>()!;
        badge.AnyOf.AddRange(ProgressManager.Skills);
        badge.AnyOf.AddRange(ProgressManager.Buildings);
        badge.Item = ProgressManager.Coc;
    }
}
