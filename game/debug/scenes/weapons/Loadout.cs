/// <summary>Gives the player turrets without the shop, for scenes, tests and benchmarks.</summary>
public static class Loadout
{
    public const int Slots = 5;

    /// <summary>Writes into the save that the turret is owned, has this form, and stands in this slot.</summary>
    public static void Equip(ShopWeapon form, int slot)
    {
        ProgressManager progress = ProgressManager.Instance;
        progress.UnlockWeapon(form.Id);
        progress.PromoteWeapon(form.Id, Array.IndexOf(TurretRange.FormsOf(form.Id), form) + 1);
        progress.SetEquippedGunInSlot(slot, form.Id);
    }

    /// <summary>All forms of a family have the same.</summary>
    public static void SetLevel(int family, int level)
    {
        ProgressManager.Instance.UnlockWeapon(family);
        ProgressManager.Instance.StorageContainer.Inventory.Weapons[family].Level.Value = Math.Max(1, level);
    }

    /// <summary>None: it is empty.</summary>
    public static ShopWeapon? InSlot(int slot) =>
        ProgressManager.Instance.GetEquippedGunInSlot(slot) is >= 0 and int family ? ProgressManager.Instance.GetWeaponCurrentUpgrade(family) : null;
}
