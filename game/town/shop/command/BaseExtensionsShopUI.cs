/// <summary>Tab with the base extensions. The player selects their slots in the scene.</summary>
public sealed class BaseExtensionsShopUI : ShopItemsPanelBase<ShopBaseExtension>
{
    private TaskCompletionSource<bool>? _delegate;          // latest request for a slot; may already be completed

    protected override InfoPanelSettings InfoSettings => new("Extensions", CanDeequip: true);

    private static BaseExtensionSlot? SelectedSlot => BaseExtensionSlot.Instances.FirstOrDefault(static slot => slot.IsSelected);

    /// <summary>Runs when the tab is created. <see cref="OnCreated"/> runs only when it is first opened, which a click on a slot must already do.</summary>
    [Inject] private void Construct() => FollowSlots().Forget(this);

    protected override void OnCreated()
    {
        base.OnCreated();
        ItemInfo.WantsToSelectSlot += RequestSlot;
        ItemInfo.FxPurchased += () => PlayInSlots(static slot => slot.PurchaseVfx);
        ItemInfo.FxEquipped += () => PlayInSlots(static slot => slot.EquipVfx);
        ItemInfo.FxUpgraded += () => PlayInSlots(static slot => slot.UpgradeVfx);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        SetSelected(false);
        ItemInfo.SelectedSlot = null;
        _delegate?.TrySetResult(false);
    }

    protected override void SetLockedLabel(Label lockedLabel, ShopBaseExtension item)
    {
        (ShopItem? building, int level) = item.ShopData.MinItemsLevelToUnlock.FirstOrDefault();
        lockedLabel.Text = $"Requires {building?.ItemName} level {level} to unlock";
    }

    protected override void PreviewItem(ShopBaseExtension item) => Preview(item).Forget(this);

    protected override void RestoreEquippedItemPreview() => SelectedSlot?.ClearPreview();

    protected override void OnClose()
    {
        base.OnClose();
        _delegate?.TrySetResult(false);
    }

    private static async Task Preview(ShopBaseExtension item)
    {
        if (SelectedSlot is { } slot && await MainMenu.Instance!.LoadItem(item) is { } template && slot.Exists())
            slot.Preview(template);
    }

    private static void SetSelected(bool isSelected)
    {
        foreach (BaseExtensionSlot slot in BaseExtensionSlot.Instances)
            slot.IsSelected = isSelected;
    }

    /// <summary>Waits for the base, which is created after this tab.</summary>
    private async Task FollowSlots()
    {
        while (this.Exists() && BaseExtensionSlot.Instances.Count == 0)
            await Task.Yield();
        if (!this.Exists())
            return;
        foreach (BaseExtensionSlot slot in BaseExtensionSlot.Instances)
            slot.Clicked += OnSlotClicked;
    }

    /// <summary>Equips the waiting item into the slot, and shows the slot's item.</summary>
    private void OnSlotClicked(BaseExtensionSlot slot)
    {
        if (!Object.IsActive)
            RequestFocus();
        RestoreEquippedItemPreview();
        SetSelected(false);
        slot.IsSelected = true;
        ItemInfo.SelectedSlot = slot.SlotIndex;
        _delegate?.TrySetResult(true);          // equips the item immediately
        if (slot.Data is { } equipped)
            SetInfo(equipped);
        else
            Back();
    }

    private void RequestSlot(TaskCompletionSource<bool> callback)
    {
        _delegate?.TrySetResult(false);
        _delegate = callback;
        BaseExtensionSlot? selected = SelectedSlot;
        SetSelected(true);
        callback.Task.OnResult(isSelected =>
        {
            if (isSelected)
                return;
            SetSelected(false);
            selected?.IsSelected = true;
        });
    }

    private void PlayInSlots(Func<BaseExtensionSlot, Particles?> effect)
    {
        foreach (BaseExtensionSlot slot in BaseExtensionSlot.Instances.Where(slot => slot.Data is { } data && data == ItemInfo.SelectedItem))
            effect(slot)?.Play();
    }
}
