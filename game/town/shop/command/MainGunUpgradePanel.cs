/// <summary>Tab with the main guns. The main building shows the selected gun.</summary>
public sealed class MainGunUpgradePanel : ShopItemsPanelBase<ShopMainWeapon>
{
    protected override InfoPanelSettings InfoSettings => new("Main Weapon", CanDeequip: false);

    protected override void OnCreated()
    {
        base.OnCreated();
        ItemInfo.FxPurchased += () => MainBuilding.Instance?.GunParticlesPurchase?.Play();
        ItemInfo.FxEquipped += () => MainBuilding.Instance?.GunParticlesEquip?.Play();
        ItemInfo.FxUpgraded += () =>
        {
            PreviewItem((ShopMainWeapon)ItemInfo.SelectedItem!);        // an upgrade shows the equipped gun on the building
            MainBuilding.Instance?.GunParticlesUpgrade?.Play();
        };
    }

    protected override void SetLockedLabel(Label lockedLabel, ShopMainWeapon item) => ShopItemInfoUI.ShowRequiredWave(lockedLabel, item);

    protected override void PreviewItem(ShopMainWeapon item) => ShowGun(item).Forget(this);

    protected override void RestoreEquippedItemPreview()
    {
        if (ProgressManager.Instance.GetMainGun() is { } equipped)
            PreviewItem(equipped);
    }

    private static async Task ShowGun(ShopMainWeapon gun)
    {
        if (await MainMenu.Instance!.LoadItem(gun) is { } template && MainMenu.Instance is { mainBuilding: { } building } && building.Exists())
            building.SetGun(template);
    }
}
