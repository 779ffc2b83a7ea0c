using System.Globalization;

// The player's progress with items. Methods do not charge money unless their comment says so.
public sealed partial class ProgressManager
{
    private const int None = -1;

    public static IReadOnlyList<ShopWeapon> Weapons => Instance.PrefabsProvider.Weapons;
    public static IReadOnlyList<ShopSkill> Skills => Instance.PrefabsProvider.Skills;
    public static IReadOnlyList<ShopBuilding> Buildings => Instance.PrefabsProvider.Buildings;
    public static ShopMainBuilding MainBuilding => Instance.PrefabsProvider.MainBuilding;
    public static IReadOnlyList<ShopMainWeapon> MainWeapons => Instance.PrefabsProvider.MainWeapons;
    public static ShopCOC? Coc => Instance.PrefabsProvider.Coc;
    public static DailyRewards DailyRewards => Instance.PrefabsProvider.DailyRewards;
    public static Supplies Supplies => Instance.PrefabsProvider.Supplies;

    private DailyRewardsCache Daily => _playerCache.DailyRewardsCache;

    private IObservableProperty<int> Supply => _playerCache.SupplyCache.CurrentSupply;

    // Daily rewards and supplies

    public bool IsDailyRewardClaimedToday() => Daily.ClaimedToday.Value;

    public bool IsDailyRewardClaimedTomorrow() => Daily.ClaimedTomorrow.Value;

    public int GetDailyRewardCurrentDay() => Daily.CurrentDay.Value;

    /// <summary>Marks today's reward as claimed, or tomorrow's reward if today's already is.</summary>
    public void DailyRewardClaimed()
    {
        IObservableProperty<bool> claimed = Daily.ClaimedToday.Value ? Daily.ClaimedTomorrow : Daily.ClaimedToday;
        if (claimed.Value)
            return;
        Daily.CurrentDay.Value++;
        claimed.Value = true;
    }

    public DailyRewards GetAllDailyRewards() => DailyRewards;

    /// <summary>Returns the reward of a day. After the last one, the list starts again.</summary>
    public ItemReward GetDailyReward(int day) => DailyRewards.Rewards[day % DailyRewards.Rewards.Count];

    public Supplies GetSupplies() => Supplies;

    public ItemReward GetSupply(int id) => Supplies.Rewards[id];

    public int GetCurrentSupplyID() => Supply.Value;

    public ItemReward GetCurrentSupply() => GetSupply(Supply.Value);

    public void SupplyClaimed() => Supply.Value++;

    public bool AreAllSuppliesClaimed() => Supply.Value >= Supplies.Rewards.Count;

    // Turrets

    public ShopWeapon? GetWeapon(int id) => PrefabsProvider.GetDataOrDefault<ShopWeapon>(id);

    public int WeaponCount() => Weapons.Count;

    public bool IsWeaponUnlocked(int id) => _inventory.Weapons[id].IsBought.Value;

    public bool IsWeaponFreeResetUsed(int id) => _inventory.Weapons[id].FreeResetUsed.Value;

    public bool IsWeaponPromoted(int id) => EvolutionOf(id) != Weapon.Evolutions.Base;

    /// <summary>Returns 1 for the first form of a turret, and 2 or 3 for its evolutions.</summary>
    public int GetWeaponUpgradeLevel(int id) => (int)EvolutionOf(id) + 1;

    /// <param name="evolutionID">Index of the evolution, from 0.</param>
    public bool IsWeaponUpgradeBought(int weaponID, int evolutionID) => (int)EvolutionOf(weaponID) == evolutionID + 1;

    /// <summary>Returns the current form of a turret.</summary>
    public ShopWeapon GetWeaponCurrentUpgrade(int id)
    {
        ShopWeapon weapon = GetWeapon(id) ?? throw new KeyNotFoundException($"There is no turret {id}.");
        return EvolutionOf(id) switch
        {
            Weapon.Evolutions.Base => weapon,
            Weapon.Evolutions.Left => weapon.Upgrades[0],
            Weapon.Evolutions.Right => weapon.Upgrades[1],
            _ => throw new NotImplementedException(),
        };
    }

    public bool CanLevelUpWeapon(int id) => IsWeaponUnlocked(id) && GetWeapon(id)!.LevelPrice(GetWeaponLevel(id)) <= GetPlayerCoins();

    public void UnlockWeapon(int id)
    {
        if (IsWeaponUnlocked(id))
            return;
        _inventory.Weapons[id].IsBought.Value = true;
        LevelUpWeapon(id);
    }

    public void LevelUpWeapon(int id)
    {
        const int VeryHigh = 20;
        if (!IsWeaponUnlocked(id))
            return;
        int level = ++_inventory.Weapons[id].Level.Value;
        AnalyticsEvents.Shop.upgrade_gun_1st();
        if (level >= VeryHigh)
            AnalyticsEvents.Shop.upgrade_gun_to_lvl20();
    }

    /// <param name="evolutionID">Number of the evolution as in <see cref="GetWeaponUpgradeLevel"/>: 2 or 3.</param>
    public void PromoteWeapon(int weaponID, int evolutionID)
    {
        if (!IsWeaponUnlocked(weaponID))
            return;
        _inventory.Weapons[weaponID].Evolution.Value = (Weapon.Evolutions)(evolutionID - 1);
        AnalyticsEvents.Shop.evolve_gun_1st();
    }

    public void DemoteWeapon(int weaponID)
    {
        if (!IsWeaponUnlocked(weaponID))
            return;
        _inventory.Weapons[weaponID].Evolution.Value = Weapon.Evolutions.Base;
        _inventory.Weapons[weaponID].FreeResetUsed.Value = true;
    }

    public bool IsWeaponEquipped(int id) => _inventory.Weapons.Slots.IsEquipped(_inventory.Weapons[id]);

    /// <returns>Id of the turret, or -1.</returns>
    public int GetEquippedGunInSlot(int id) => IdIn(_inventory.Weapons.Slots, id);

    public int[] GetAllEquippedWeapons() => [.. Enumerable.Range(0, _inventory.Weapons.Slots.SlotsCount).Select(GetEquippedGunInSlot)];

    /// <param name="gunID">Id of the turret. An invalid id such as -1 empties the slot.</param>
    public void SetEquippedGunInSlot(int slotID, int gunID) => _inventory.Weapons.Slots.SetEquippedItem(slotID, _inventory.Weapons.GetItemOrDefault(gunID));

    // Skills

    public ShopSkill[] GetSkillsInUIOrder() => [.. Skills];

    public ShopSkill? GetSkillByID(int id) => PrefabsProvider.GetDataOrDefault<ShopSkill>(id);

    public ShopSkill GetSkillByOrder(int index) => Skills[index];

    public int SkillCount() => Skills.Count;

    /// <returns>Id of the skill, or -1.</returns>
    public int GetEquippedSkillInSlot(int id) => IdIn(_inventory.Skills.Slots, id);

    // Buildings

    public ShopCOC? GetCOC() => Coc;

    public ShopBuilding? GetBuilding(int id) => PrefabsProvider.GetDataOrDefault<ShopBuilding>(id);

    public int BuildingCount() => Buildings.Count;

    public int GetBuildingLevel(int id) => _inventory.Buildings[id].Level.Value;

    public bool IsBuildingSlotEmpty(int slotID) => _inventory.Buildings.Slots.GetEquippedItem(slotID) is null;

    /// <returns>Id of the building, or -1.</returns>
    public int GetEquippedBuildingID(int slotID) => IdIn(_inventory.Buildings.Slots, slotID);

    public ShopBuilding? GetEquippedBuilding(int slotID) => GetBuilding(GetEquippedBuildingID(slotID));

    public bool IsBuildingEquipped(int id) => GetBuilding(id)!.IsEquipped();

    public void SetEquippedBuildingInSlot(int slotID, int buildingID) => GetBuilding(buildingID)!.TryEquipReplace(slotID);

    public bool CanLevelUpBuilding(int id) => GetBuilding(id)!.CanUpgrade();

    /// <summary>Buys the next level, including the payment.</summary>
    public void LevelUpBuilding(int id) => GetBuilding(id)!.TryUpgrade();

    // Main building and main gun

    public ShopMainBuilding GetMainBuilding() => MainBuilding;

    public bool CanLevelUpMainBuilding() => GetPlayerCoins() >= MainBuilding.LevelPrice(GetMainBuildingLevel());

    public void LevelUpMainBuilding()
    {
        _inventory.MainBase.Level.Value++;
        AnalyticsEvents.Shop.upgrade_base_1st();
    }

    public int GetMainGunLevel() => _inventory.MainBase.MainGun.EquippedItem?.Level.Value ?? 0;

    public ShopMainWeapon? GetMainGun() => PrefabsProvider.GetDataOrDefault<ShopMainWeapon>(IdIn(_inventory.MainBase.MainGun, 0));

    private static int IdIn<T>(IEquipableContainer<T> slots, int slot) where T : class, ITreeElement =>
        int.TryParse(slots.GetEquippedItem(slot)?.Key, CultureInfo.InvariantCulture, out int id) ? id : None;

    private Weapon.Evolutions EvolutionOf(int id) => _inventory.Weapons[id].Evolution.Value;
}
