/// <summary>Badge of an equipped turret. Visible while the player can pay for one of its evolutions.</summary>
public sealed class PromotionIndicator : ShopIndicatorBase
{
    private ShopWeapon? _turret;

    /// <param name="turret">First form of the turret.</param>
    public void Watch(ShopWeapon turret)
    {
        _turret = turret;
        UpdateVisibility();
    }

    protected override bool ShouldShow() => _turret is not null && !ProgressManager.Instance.IsWeaponPromoted(_turret.Id)
        && _turret.Upgrades.Any(evolution => _turret.CurrentLevel >= evolution.LevelUnlockCondition && ProgressManager.Instance.GetPlayerCrystals() >= evolution.PurchasePrice);
}
