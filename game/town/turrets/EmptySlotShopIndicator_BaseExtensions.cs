/// <summary>Makes the badge on its object watch all base extensions.</summary>
public sealed class EmptySlotShopIndicator_BaseExtensions : Component
{
    protected override void OnCreated() => Object.Get<EmptySlotShopIndicator>()!.Items = ProgressManager.Instance.PrefabsProvider.BaseExtensions;
}
