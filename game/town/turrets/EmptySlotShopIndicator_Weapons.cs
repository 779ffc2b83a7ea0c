/// <summary>Makes the badge on its object watch all turrets.</summary>
public sealed class EmptySlotShopIndicator_Weapons : Component
{
    protected override void OnCreated() => Object.Get<EmptySlotShopIndicator>()!.Items = ProgressManager.Weapons;
}
