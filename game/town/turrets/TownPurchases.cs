/// <summary>
/// Pays for turrets, skills and the main building, and writes the purchase into the save. All return true on success.
/// Without enough money, the window for missing money opens and nothing changes.
/// </summary>
public static class TownPurchases
{
    private const int ResetPrice = 50;

    private static ProgressManager Progress => ProgressManager.Instance;

    /// <summary>Buys a turret.</summary>
    public static bool UnlockCannon(int id)
    {
        if (!TryPay(CurrencyType.Gold, Progress.GetWeapon(id)!.PurchasePrice))
            return false;
        Progress.UnlockWeapon(id);
        return true;
    }

    /// <summary>Raises a turret's level.</summary>
    public static bool LevelCannon(int id)
    {
        if (!TryPay(CurrencyType.Gold, Progress.GetWeapon(id)!.LevelPrice(Progress.GetWeaponLevel(id))))
            return false;
        Progress.LevelUpWeapon(id);
        return true;
    }

    /// <summary>Gives a turret one of its evolutions. The one that it has already costs nothing.</summary>
    /// <param name="weaponID">The turret.</param>
    /// <param name="promotionID">0 for the left evolution, 1 for the right one.</param>
    public static bool EvolveCannon(int weaponID, int promotionID)
    {
        if (!TryPay(CurrencyType.Crystal, Progress.IsWeaponUpgradeBought(weaponID, promotionID) ? 0 : Progress.GetWeapon(weaponID)!.Upgrades[promotionID].PurchasePrice))
            return false;
        Progress.PromoteWeapon(weaponID, promotionID + 2);
        return true;
    }

    /// <summary>Turns an evolved turret back into its first form. Each turret's first reset costs nothing.</summary>
    public static bool ResetCannon(int weaponID)
    {
        if (!TryPay(CurrencyType.Crystal, Progress.IsWeaponFreeResetUsed(weaponID) ? ResetPrice : 0))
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
