/// <summary>Gives the player turrets without the shop, for scenes, tests and benchmarks.</summary>
public static class Loadout
{
    public const int Slots = 5;

    private const int WavesToAfford = 4, WavesToSkill = 4, WavesToSquad = 10, ActionSlots = 3;

    /// <summary>Saves that the player owns the turret in this form, and that it is in this slot.</summary>
    /// <param name="form">The turret or one of its evolutions.</param>
    /// <param name="slot">Index of the slot.</param>
    /// <param name="level">Level of the turret. Null: it does not change.</param>
    public static void EquipTurret(ShopWeapon form, int slot, int? level = null)
    {
        ProgressManager progress = ProgressManager.Instance;
        progress.UnlockWeapon(form.Id);
        progress.PromoteWeapon(form.Id, Array.IndexOf(TurretRange.FormsOf(form.Id), form) + 1);
        progress.SetEquippedGunInSlot(slot, form.Id);
        if (level is not null)
            SetLevel(form.Id, level.Value);
    }

    /// <summary>Sets the level that all forms of a turret share.</summary>
    public static void SetLevel(int family, int level)
    {
        ProgressManager.Instance.UnlockWeapon(family);
        ProgressManager.Instance.StorageContainer.Inventory.Weapons[family].Level.Value = Math.Max(1, level);
    }

    /// <summary>Gives the player what can be bought until this wave: the latest affordable turrets with their last evolutions, skills and troops.</summary>
    /// <returns>Level of the main gun.</returns>
    public static int EquipFor(int wave)
    {
        int level = Math.Max(1, (int)(wave * 0.5f) - 2);
        EquipTurretsFor(wave, level);
        foreach ((int slot, ShopItem skill) in ProgressManager.Skills.Take(wave / WavesToSkill).TakeLast(ActionSlots).Index())
            Equip(skill, level, slot);
        ShopItem[] troops = [.. ProgressManager.Instance.PrefabsProvider.Troops.Take(wave / WavesToSquad).TakeLast(ActionSlots)];
        if (troops.Length > 0)
            SetLevel(ProgressManager.Buildings.OfType<ShopBarracks>().Single(), level);
        foreach ((int slot, ShopItem squad) in troops.Index())
            Equip(squad, level, slot);
        return Math.Max(1, (int)(wave * 0.7f) - 1);
    }

    /// <summary>Gives the player the latest affordable turrets of this wave, with their last evolutions.</summary>
    public static void EquipTurretsFor(int wave, int level)
    {
        ShopWeapon[] owned = [.. ProgressManager.Weapons.Where(weapon => weapon.WaveUnlockCondition + WavesToAfford <= wave).TakeLast(Slots)];
        foreach ((int slot, ShopWeapon weapon) in owned.Index())
            EquipTurret(level < weapon.LevelUnlockCondition ? weapon : weapon.Upgrades[slot % 2], slot, level);
    }

    /// <summary>Returns the turret in a slot, or null.</summary>
    public static ShopWeapon? InSlot(int slot) =>
        ProgressManager.Instance.GetEquippedGunInSlot(slot) is >= 0 and int family ? ProgressManager.Instance.GetWeaponCurrentUpgrade(family) : null;

    /// <summary>Returns the saved data of an item.</summary>
    public static BaseItem RecordOf(ShopItem item)
    {
        Inventory inventory = ProgressManager.Instance.StorageContainer.Inventory;
        return item switch
        {
            ShopSkill => inventory.Skills[item.Id],
            ShopTroops => inventory.Troops[item.Id],
            ShopBaseExtension => inventory.BaseExtensions[item.Id],
            ShopPassiveSkill => inventory.PassiveSkills[item.Id],
            ShopBuilding => inventory.Buildings[item.Id],
            _ => throw new ArgumentException($"{item.ItemName} has no record here.", nameof(item)),
        };
    }

    /// <summary>Sets the level. From level 1 on, the player owns the item.</summary>
    public static void SetLevel(ShopItem item, int level)
    {
        BaseItem record = RecordOf(item);
        (record.IsBought.Value, record.Level.Value) = (level > 0, level);
    }

    /// <summary>Buys the turret if necessary, and assigns it to a slot. Null: the first empty one.</summary>
    public static void Equip(ShopItem item, int level = 1, int? slot = null)
    {
        SetLevel(item, level);
        item.TryEquipReplace(slot);
    }

    /// <summary>Saves that the player owns all turrets, buildings and base extensions, and fills their slots. The managers need not exist.</summary>
    public static void EquipEverything()
    {
        Inventory inventory = Game.Current.Scenes.Persistent.Container.Get<Inventory>();
        EquipAll(inventory.Weapons.Slots);
        EquipAll(inventory.Buildings.Slots);
        EquipAll(inventory.BaseExtensions.Slots);
    }

    private static void EquipAll<T>(IEquipableContainer<T> slots) where T : BaseItem
    {
        int slot = 0;
        foreach (T item in slots.ItemsContainer.Items)
        {
            item.IsBought.Value = true;
            item.Level.Value = 10;
            if (slot < slots.SlotsCount)
                slots.SetEquippedItem(slot++, item);
        }
    }
}
