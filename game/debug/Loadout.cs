/// <summary>Gives the player turrets without the shop, for scenes, tests and benchmarks.</summary>
public static class Loadout
{
    public const int Slots = 5;

    private const int WavesToAfford = 4, WavesToSkill = 4, WavesToSquad = 10, ActionSlots = 3, LevelPricePerWave = 40;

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

    /// <summary>Gives the player what can be bought until this wave: the latest affordable turrets, skills and troops.</summary>
    /// <returns>Level of the main gun.</returns>
    public static int EquipFor(int wave)
    {
        int price = PriceAt(wave);
        EquipTurretsFor(wave, price);
        foreach ((int slot, ShopItem skill) in ProgressManager.Skills.Take(wave / WavesToSkill).TakeLast(ActionSlots).Index())
            Equip(skill, LevelFor(skill, price), slot);
        ShopItem[] troops = [.. ProgressManager.Instance.PrefabsProvider.Troops.Take(wave / WavesToSquad).TakeLast(ActionSlots)];
        if (troops.Length > 0)
        {
            ShopBarracks barracks = ProgressManager.Buildings.OfType<ShopBarracks>().Single();
            SetLevel(barracks, LevelFor(barracks, price));
        }
        foreach ((int slot, ShopItem squad) in troops.Index())
            Equip(squad, LevelFor(squad, price), slot);
        return LevelFor(ProgressManager.MainWeapons[0], price);
    }

    /// <summary>Returns the highest price that a player has paid for a level until this wave.</summary>
    public static int PriceAt(int wave) => wave * LevelPricePerWave;

    /// <summary>Returns the level of an item after the purchase of all levels up to this price.</summary>
    public static int LevelFor(ShopItem item, int price) =>
        1 + Enumerable.Range(1, (item.MaxUpgradeLevel ?? int.MaxValue) - 1).TakeWhile(level => item.LevelPrice(level) <= price).Count();

    /// <summary>Gives the player the latest affordable turrets of this wave, evolved if their level allows it.</summary>
    /// <param name="price">Highest price that the player has paid for a level.</param>
    public static void EquipTurretsFor(int wave, int price)
    {
        ShopWeapon[] owned = [.. ProgressManager.Weapons.Where(weapon => weapon.WaveUnlockCondition + WavesToAfford <= wave).TakeLast(Slots)];
        foreach ((int slot, ShopWeapon weapon) in owned.Index())
        {
            int level = LevelFor(weapon, price);
            EquipTurret(level < weapon.Upgrades[0].LevelUnlockCondition ? weapon : weapon.Upgrades[slot % 2], slot, level);
        }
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

    /// <summary>Gives the player the item at this level, and assigns it to a slot. Null: the first empty one, or the first if none is empty.</summary>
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
