/// <summary>Makes the badge on its object watch the Tactical Station and all skills.</summary>
public sealed class ConvertOperationCenterShopIndicator : Component
{
    protected override void OnCreated()
    {
        ShopProductIndicator badge = Object.Get<ShopProductIndicator>()!;
        badge.AnyOf.AddRange(ProgressManager.Skills);
        badge.Item = ProgressManager.Coc;
    }
}
