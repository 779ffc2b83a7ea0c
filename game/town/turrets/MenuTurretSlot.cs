/// <summary>Turret slot of the town. Its turret is a display copy that fires only test shots.</summary>
public sealed class MenuTurretSlot : TurretSlot, IShopIndicatorHideButton
{
    /// <summary>Plays when the turret's level has been upgraded.</summary>
    public required Particles levelParticle { get; init; }

    /// <summary>Plays when the turret has been bought or evolved.</summary>
    public required Particles upgradeParticle { get; init; }

    public required Particles purchaseParticle { get; init; }
    public required Particles equipParticle { get; init; }
    public required Particles resetParticle { get; init; }
    public required AudioEvent occupiedSlotSelected { get; init; }
    public required AudioEvent emptySlotSelected { get; init; }

    private Tween? _punch;

    public event Action? SlotSelected;

    event Action? IShopIndicatorHideButton.Hide
    {
        add => SlotSelected += value;
        remove => SlotSelected -= value;
    }

    public override void SetTurret(Template template, bool withoutParticle = false)
    {
        base.SetTurret(template, withoutParticle);
        Gun gun = GunInSlot()!;
        gun.SetShopWeapon();
        if (!withoutParticle)
            PlayWithPunch(equipParticle);
        AddBadges(gun);
    }

    public override void Selected(bool playSound)
    {
        Game.Current.Log.Raise(Path, SlotSelected);
        base.Selected(playSound);
        if (playSound)
            (IsEmpty ? emptySlotSelected : occupiedSlotSelected).Play();
    }

    public void TurretReset() => resetParticle.Play();

    public void GunUpgraded() => PlayWithPunch(upgradeParticle);

    public void GunBought() => purchaseParticle.Play();

    public void GunLeveled() => PlayWithPunch(levelParticle);

    /// <summary>Highlights the slot under the pointer. The slot keys of the battle have no effect here.</summary>
    protected override void OnUpdate()
    {
        bool isHovered = IsClickable && Game.Current.Pointers.Mouse.Target == Object && !selectedParticle.IsEnabled;
        cdEffect.cdFX.IsReady = isHovered;
        cdEffect.cdFX.IsHovered = isHovered;
    }

    /// <summary>Plays an effect, and enlarges the turret for a moment.</summary>
    private void PlayWithPunch(Particles effect)
    {
        effect.Play();
        _punch?.Complete();          // restores the size before the next one
        _punch = gunInSlot?.PunchScale(new Vector3(0.25f), 0.6f);
    }

    private void AddBadges(Gun gun)
    {
        ShopWeapon weapon = ProgressManager.Weapons[gun.weapon.Id];         // an evolution has the id of its first form
        if (!weapon.IsEquipped())
            return;
        ShopProductIndicator badge = AssetManager.Instance.WeaponShopIndicatorPrefab.Instantiate(gun.Object).Get<ShopProductIndicator>()!;
        badge.HideCustomButton = this;
        badge.Watch(weapon);
        PromotionIndicator promotion = AssetManager.Instance.PromotionIndicatorPrefab.Instantiate(gun.Object).Get<PromotionIndicator>()!;
        promotion.HideCustomButton = this;
        promotion.Watch(weapon);
        if (!selectedParticle.IsEnabled)
            return;
        badge.Hide();               // as at the selection, before a preview replaced the turret and its badges
        promotion.Hide();
    }
}
