/// <summary>Tab with items that are equipped into a fixed number of slots.</summary>
/// <typeparam name="TData">Type of the items in the catalogue.</typeparam>
/// <typeparam name="TInvItem">Type of their entries in the save.</typeparam>
public abstract class ShopItemsPanelBase_WithSlots<TData, TInvItem> : ShopItemsPanelBase<TData> where TData : ShopItem where TInvItem : class, ITreeElement
{
    public required SlotsPanel _slots { get; init; }

    /// <summary>Target of the arrow that appears when the player clicks on a locked item.</summary>
    public required SceneObject _notificationTarget { get; init; }

    private TaskCompletionSource<bool>? _delegate;          // latest request for a slot; may already be completed

    /// <summary>Slots in the save.</summary>
    protected abstract IEquipableContainer<TInvItem> Slots { get; }

    protected override void OnCreated()
    {
        base.OnCreated();
        ItemInfo.PointWhenLocked(_notificationTarget);
        ItemInfo.WantsToSelectSlot += RequestSlot;
        _slots.Initialize<TData, TInvItem>(Slots);
        _slots.Clicked += OnSlotClicked;
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        _delegate?.TrySetResult(false);
    }

    protected override void PreviewItem(TData item) { }

    protected override void RestoreEquippedItemPreview() { }

    protected override void OnClose()
    {
        MainMenu.Instance!.BuildingBrowserXButton();
        _delegate?.TrySetResult(false);
        FireCompletelyClose();
    }

    private void RequestSlot(TaskCompletionSource<bool> callback)
    {
        _delegate?.TrySetResult(false);
        _delegate = callback;
        SlotUI? selected = _slots.SelectedSlot;
        _slots.SelectAll();
        callback.Task.OnResult(isSelected =>
        {
            if (isSelected)
                return;
            _slots.DeselectAll();
            selected?.IsSelected = true;
        });
    }

    /// <summary>Equips the waiting item into the slot. Without a waiting item, empties the slot.</summary>
    private void OnSlotClicked(SlotUI slot)
    {
        _slots.DeselectAll();
        ItemInfo.SelectedSlot = slot.SlotIndex;
        bool wasWaiting = _delegate?.TrySetResult(true) == true;        // equips the item immediately
        ItemInfo.SelectedSlot = null;
        if (!wasWaiting)
        {
            slot.Data?.TryDeequip();
            if (!RootPanelOpened && ItemInfo.SelectedItem is { } shown)
                ItemInfo.SetInfo(shown);
        }
        else if (slot.Data is TData equipped)
        {
            SetInfo(equipped);
        }
        else
        {
            Back();
        }
        AllGuns.Refresh();
    }
}
