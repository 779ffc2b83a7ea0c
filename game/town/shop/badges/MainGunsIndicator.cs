/// <summary>Makes the badge on its object watch all main guns.</summary>
public sealed class MainGunsIndicator : Component
{
    protected override void OnCreated() => Object.Get<ShopProductIndicator>()!.AnyOf.AddRange(ProgressManager.MainWeapons);
}
