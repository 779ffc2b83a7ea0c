/// <summary>
/// Purchases of turrets, skills and the main building. Each method takes the money and updates the save. Returns true on success.
/// If money is missing, the window for it opens and nothing changes.
/// </summary>
public static class TownPurchases
{
    private const int PaidReset = 50;

    private static ProgressManager Progress => ProgressManager.Instance;

    /// <summary>Buys a turret.</summary>
    public static bool UnlockCannon(int id)
    {
        if (!TryPay(CurrencyType.Gold, Progress.GetWeapon(id)!.PurchasePrice))
            return false;
        Progress.UnlockWeapon(id);
        return true;
    }

    /// <summary>Buys the next level of a turret.</summary>
    public static bool LevelCannon(int id)
    {
        if (!TryPay(CurrencyType.Gold, Progress.GetWeapon(id)!.LevelPrice(Progress.GetWeaponLevel(id))))
            return false;
        Progress.LevelUpWeapon(id);
        return true;
    }

    /// <summary>Returns the price in crystals. The current evolution costs nothing.</summary>
    /// <inheritdoc cref="EvolveCannon"/>
    public static int EvolutionPrice(int weaponID, int promotionID) =>
        Progress.IsWeaponUpgradeBought(weaponID, promotionID) ? 0 : Progress.GetWeapon(weaponID)!.Upgrades[promotionID].PurchasePrice;

    /// <summary>Returns the price in crystals. The first reset of each turret is free.</summary>
    public static int ResetPrice(int weaponID) => Progress.IsWeaponFreeResetUsed(weaponID) ? PaidReset : 0;

    /// <summary>Evolves a turret.</summary>
    /// <param name="weaponID">Id of the turret.</param>
    /// <param name="promotionID">0: left evolution. 1: right evolution.</param>
    public static bool EvolveCannon(int weaponID, int promotionID)
    {
        if (!TryPay(CurrencyType.Crystal, EvolutionPrice(weaponID, promotionID)))
            return false;
        Progress.PromoteWeapon(weaponID, promotionID + 2);
        return true;
    }

    /// <summary>Resets an evolved turret to its first form.</summary>
    public static bool ResetCannon(int weaponID)
    {
        if (!TryPay(CurrencyType.Crystal, ResetPrice(weaponID)))
            return false;
        Progress.DemoteWeapon(weaponID);
        return true;
    }

    public static bool LevelMainBuilding()
    {
        if (!TryPay(CurrencyType.Gold, Progress.GetMainBuilding().LevelPrice(Progress.GetMainBuildingLevel())))
            return false;
        Progress.LevelUpMainBuilding();
        return true;
    }

    public static bool UnlockSkill(int id) => Progress.GetSkillByID(id)!.TryBuy();

    public static bool LevelSkill(int id) => Progress.GetSkillByID(id)!.TryUpgrade();

    private static bool TryPay(CurrencyType currency, int price)
    {
        PlayerResources purse = PlayerResources.Instance!;
        bool isCrystal = currency == CurrencyType.Crystal;
        if (isCrystal ? purse.SpendCrystals(price) : purse.SpendCoins(price))
            return true;
        MainMenuPanels.Instance!.ShowNotEnoughPanel(true, isCrystal);
        return false;
    }
}
