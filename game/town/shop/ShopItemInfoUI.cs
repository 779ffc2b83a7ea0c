/// <summary>Panel that shows one item, with buttons to buy, upgrade, equip, boost and collect.</summary>
/// <remarks>
/// While the player chooses how to pay for a boost, the panel shows the item's values during the boost.
/// <see cref="ItemInfoLayout"/> builds the panel.
/// </remarks>
public sealed class ShopItemInfoUI : Component
{
    /// <summary>How a boost is paid.</summary>
    public enum BoostActivationCompleterResults { False, Ad, Currency }

    public required Label titleText { get; init; }
    public required Label levelText { get; init; }
    public required Label descriptionText { get; init; }

    /// <summary>Reason why the item is locked.</summary>
    public required Label lockedLabel { get; init; }

    public required Label lockedPurchasePriceText { get; init; }
    public required Label purchasePriceText { get; init; }
    public required Label levelPriceText { get; init; }
    public required Label equipText { get; init; }
    public required Button lockedPurchase { get; init; }
    public required Button purchase { get; init; }
    public required Button equip { get; init; }
    public required Button deequip { get; init; }
    public required Button upgrade { get; init; }
    public required Button collect { get; init; }

    /// <summary>Shown while there is too little to collect.</summary>
    public required Button lockedCollect { get; init; }

    /// <summary>Buttons for the item's boost.</summary>
    public required ItemBooster Booster { get; init; }

    /// <summary>Shown instead of the upgrade button at the last level.</summary>
    public required SceneObject maxLevel { get; init; }

    /// <summary>Start position of the coins that fly to their counter.</summary>
    public required SceneObject FlyFrom { get; init; }

    /// <summary>Parent of the stat rows.</summary>
    public required SceneObject statsHolder { get; init; }

    public required SceneObject titleIconBorder { get; init; }
    public required Image titleIcon { get; init; }
    public bool showIconInTitle { get; init; }
    public bool autoDisplayStats { get; init; } = true;
    public AudioEvent? purchaseSFX { get; init; }
    public AudioEvent? equipSFX { get; init; }
    public AudioEvent? deequipSFX { get; init; }
    public AudioEvent? upgradeSFX { get; init; }
    public AudioEvent? boostSFX { get; init; }

    private ItemStatRows _rows = null!;
    private InfoPanelSettings? _settings;
    private Action<Label, ShopItem> _setLockedLabel = ShowRequiredWave;
    private bool _muteEquipSfx;
    private TaskCompletionSource<bool>? _lastWaiter;
    private Routine? _collectableTimer;

    public event Action? WantsToClose;

    /// <summary>Raised when the item needs a slot. Set <see cref="SelectedSlot"/> and complete the request with true, or with false to cancel.</summary>
    public event Action<TaskCompletionSource<bool>>? WantsToSelectSlot;

    public event Action? FxPurchased;
    public event Action? FxEquipped;
    public event Action? FxDeequipped;
    public event Action? FxUpgraded;
    public event Action? FxBoosted;
    public event Action? FxCollected;

    /// <summary>Called by a click on a locked item, with the reason and its colour. Null: the reason appears as a notification.</summary>
    public Action<ShopItemInfoUI, string, Color>? LockedItemClicked { get; set; }

    /// <summary>Displayed item. Null before the first call of <see cref="SetInfo"/>.</summary>
    public ShopItem? SelectedItem { get; private set; }

    /// <summary>Index of the slot into which the item is equipped. Null: any slot.</summary>
    public int? SelectedSlot { get; set; }

    /// <summary>Writes which wave unlocks an item. Panels show this reason if they are given no other.</summary>
    public static void ShowRequiredWave(Label label, ShopItem item) => label.Text = $"Complete Wave {item.ShopData.MinWaveToUnlock.AsNullable() ?? 0} to unlock";

    /// <param name="item">Item to show.</param>
    /// <param name="setLockedLabel">Writes the reason why the item is locked. Null: keeps the function from the previous call.</param>
    /// <param name="settings">Null: keeps the settings from the previous call.</param>
    public void SetInfo(ShopItem item, Action<Label, ShopItem>? setLockedLabel = null, InfoPanelSettings? settings = null)
    {
        EmptySlotShopIndicator.SetSeen(item);
        SelectedItem = item;
        Object.SetActive(true);
        _settings = settings ?? _settings;
        _setLockedLabel = setLockedLabel ?? _setLockedLabel;

        int level = Math.Max(1, item.ShownLevel);
        titleText.Text = item.ItemName;
        levelText.Text = Booster.IsChoosing ? "Booster" : item.HasMaxLevel ? $"Level {level}/{item.MaxUpgradeLevel}" : $"Level {level}";
        descriptionText.Text = Describe(item);
        SetPrices(item, level);
        _setLockedLabel(lockedLabel, item);
        UpdateStats();
        titleIconBorder.SetActive(showIconInTitle);
        titleIcon.Picture = item.ItemByCurrentLevel(item.ShopData.Icons);
        UpdateButton();
    }

    public void UpdateStats()
    {
        if (!autoDisplayStats || SelectedItem is not IShopDataRichStats stats)
            return;
        bool isBoosted = SelectedItem is IBoostableShopItemData boostable && (Booster.IsChoosing || boostable.IsBoostActive);
        int level = SelectedItem.CurrentLevel;
        bool showsGain = ShowsGain(SelectedItem);
        _rows.Show(stats.GetRichStats(level, isBoosted), isBoosted ? Theme.Growth : PanelWidgets.ValueColor, showsGain);
        if (SelectedItem is IDamageDealer dealer)
            _rows.ShowDamagePerSecond(dealer.DamagePerSecond(level), dealer.DamagePerSecond(showsGain ? level + 1 : level));
    }

    /// <summary>Shows the buttons for the item's state.</summary>
    public void UpdateButton()
    {
        if (SelectedItem is not { } item)
            return;
        bool isUnlocked = item.IsUnlocked, isBought = item.IsBought(), isEquipped = item.IsEquipped(SelectedSlot);
        bool isOffered = isUnlocked && !Booster.IsChoosing;
        lockedPurchase.Object.SetActive(!isUnlocked);
        purchase.Object.SetActive(isOffered && !isBought);
        upgrade.Object.SetActive(isOffered && isBought && !item.ReachedMaxLevel);
        maxLevel.SetActive(isOffered && isBought && item.ReachedMaxLevel);
        equip.Object.SetActive(isOffered && isBought && !isEquipped);
        upgrade.SetKeyActive(isEquipped);
        deequip.Object.SetActive(isOffered && isEquipped && _settings is { CanDeequip: true });
        Booster.Show(item);
        _collectableTimer?.Stop();
        _collectableTimer = item is ICollectableShopItemData ? this.InvokeDelayedRepeatingUnscaled(UpdateCollectableTimer, 1, 1) : null;
        UpdateCollectableTimer();
    }

    private bool ShowsGain(ShopItem item) => !Booster.IsChoosing && item.IsBought() && !item.ReachedMaxLevel;

    /// <remarks>Values without a stat row, such as the strength of a skill or a bonus on gold, stand only in the description, so their gain does too.</remarks>
    private string Describe(ShopItem item) => item switch
    {
        IBoostableShopItemData boostable when Booster.IsChoosing => boostable.BoostDescription,
        IUpgradeValuesProvider values when ShowsGain(item) && (item is ShopSkill or ShopTroops || HasNoStats(item)) => values.FormatDescriptionWithGain(item.CurrentLevel, item.ShopData.Description),
        _ => item.GetDescrition(item.CurrentLevel),
    };

    protected override void OnCreated()
    {
        _rows = new ItemStatRows(statsHolder);
        purchase.Clicked += Buy;
        equip.Clicked += () => Equip().Forget(this);
        upgrade.Clicked += Upgrade;
        deequip.Clicked += Deequip;
        lockedPurchase.Clicked += ClickLocked;
        collect.Clicked += Collect;
        Booster.ItemChanged += () => SetInfo(SelectedItem!);
        Booster.Activated += () =>
        {
            boostSFX?.Play();
            Raise(FxBoosted);
        };
    }

    /// <summary>Updates the buttons, because the item's state may have changed while a window covered the panel.</summary>
    protected override void OnShown() => UpdateButton();

    protected override void OnHidden() => CancelSlotRequest();

    /// <summary>Cancels the choice of a boost. If there is none, closes the panel.</summary>
    internal void ClickClose()
    {
        if (!Booster.TryCancel())
            Close();
    }

    private static bool HasNoStats(ShopItem item) => item is IShopDataRichStats stats && stats.GetRichStats(item.CurrentLevel).Count == 0;

    private static void Raise(Action? handlers) => Game.Current.Log.Raise(nameof(ShopItemInfoUI), handlers);

    private void SetPrices(ShopItem item, int level)
    {
        FormattingNumbers.FormattedValue price = FormattingNumbers.FormatCompactExtended(item.PurchasePrice);
        string text = price.RoundedValue > 0 ? $"<sprite=0>{price.DisplayValue}" : "FREE";
        levelPriceText.Text = $"Level Up\n<sprite=0>{FormattingNumbers.FormatCompactExtended(item.ShopData.LevelPrice(level)).DisplayValue}";
        purchasePriceText.Text = price.RoundedValue > 0 ? $"Buy\n{text}" : text;
        lockedPurchasePriceText.Text = text;
        upgrade.SetPrice(item.PriceCurrency, item.ShopData.LevelPrice(level));
        purchase.SetPrice(item.PriceCurrency, item.PurchasePrice);
        levelPriceText.SetCurrency(item.PriceCurrency);
        purchasePriceText.SetCurrency(item.PriceCurrency);
        lockedPurchasePriceText.SetCurrency(item.PriceCurrency);
    }

    private void UpdateCollectableTimer()
    {
        var mine = SelectedItem as ICollectableShopItemData;
        bool isPlaced = mine is not null && SelectedItem!.IsEquipped();
        collect.Object.SetActive(isPlaced && mine!.CanCollect);
        lockedCollect.Object.SetActive(isPlaced && !mine!.CanCollect);
        if (mine is not null)
            UpdateStats();
    }

    private void Buy()
    {
        CancelSlotRequest();
        if (SelectedItem is not { } item || !item.TryBuy())
            return;
        purchaseSFX?.Play();
        SetInfo(item);
        _muteEquipSfx = true;
        Equip().Forget(this);
        _muteEquipSfx = false;
        Raise(FxPurchased);
    }

    private async Task Equip()
    {
        CancelSlotRequest();
        if (SelectedItem is not { } item)
            return;
        if (SelectedSlot is not null || item.HasEmptySlot())
        {
            EquipReplace(item);
            return;
        }
        equipText.Text = "Choose a slot";
        _lastWaiter = new TaskCompletionSource<bool>();
        try
        {
            Game.Current.Log.Raise(nameof(WantsToSelectSlot), WantsToSelectSlot, _lastWaiter);
            if (await _lastWaiter.Task)
                EquipReplace(item);
        }
        finally
        {
            equipText.Text = "Equip";
        }
    }

    private void EquipReplace(ShopItem item)
    {
        if (!item.TryEquipReplace(SelectedSlot))
            return;
        if (!_muteEquipSfx)
            equipSFX?.Play();
        SetInfo(item);
        if (!_muteEquipSfx)
            Raise(FxEquipped);
    }

    private void Upgrade()
    {
        CancelSlotRequest();
        if (SelectedItem is not { } item || !item.TryUpgrade())
            return;
        upgradeSFX?.Play();
        SetInfo(item);
        Raise(FxUpgraded);
    }

    private void Deequip()
    {
        CancelSlotRequest();
        if (SelectedItem?.TryDeequip() != true)
            return;
        deequipSFX?.Play();
        Close();
        Raise(FxDeequipped);
    }

    private void ClickLocked()
    {
        if (LockedItemClicked is { } handler)
            handler(this, lockedLabel.Text, lockedLabel.Style.Color);
        else
            NotificationPanel.Instance?.ShowNotification(lockedLabel.Text, lockedLabel.Style.Color);
    }

    private void Collect()
    {
        if (SelectedItem is not ICollectableShopItemData { CanCollect: true } mine)
            return;
        int amount = mine.ResourcesInMine;
        mine.Collect();
        SetInfo(SelectedItem);
        PlayerResources.DoFlyAnimaition(amount, mine.ResourceType, FlyFrom.Transform.Position).Forget(this);
        mine.CollectedSfx?.Play();
        Raise(FxCollected);
    }

    private void Close()
    {
        CancelSlotRequest();
        Raise(WantsToClose);
    }

    private void CancelSlotRequest() => _lastWaiter?.TrySetResult(false);
}
