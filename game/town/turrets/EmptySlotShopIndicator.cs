/// <summary>Badge of an empty slot. Visible while the player can buy an item for it that he has not looked at yet.</summary>
public sealed class EmptySlotShopIndicator : Component
{
    private const float Delay = 0.1f;

    /// <summary>Visible part of the badge. A child object, so that the badge still receives events while hidden.</summary>
    public required SceneObject Sign { get; init; }

    private ISlot? _slot;
    private bool _cameraZoomed;

    /// <summary>Items that fit into the slot.</summary>
    public IReadOnlyList<ShopItem> Items { get; set; } = [];

    /// <summary>True if the badge must stay hidden, whatever the items.</summary>
    private bool IsSuppressed => _cameraZoomed || Game.Current.Scenes.Active.Name != SceneNames.Menu
        || ProgressManager.Instance.TutorialCollection is not { } tutorials || !tutorials.BeginGameTutorial.IsCompleted || !tutorials.BuyWeaponTutorial.IsCompleted;

    /// <summary>Saves that the player has looked at an item. Ignored while the item is locked.</summary>
    /// <remarks>An exception in a handler is logged, so that the item's panel still opens.</remarks>
    public static void SetSeen(ShopItem item) => Game.Current.Log.Guard(nameof(SetSeen), () =>
    {
        if (item.IsUnlocked && GetSlot(item) is { } slot)
            slot.Seen.Value = true;
    });

    /// <summary>Returns the keys of all items that badges can watch.</summary>
    public static IEnumerable<string> GetAllGuids(PrefabsProvider catalogue) => SaveKeys.OfEmptySlots(catalogue);

    /// <summary>Returns the key of an item's entry in the save.</summary>
    public static string GenerateItemGuid(ShopItem item) => SaveKeys.Of(item);

    /// <summary>Returns the item's entry in the save, or null.</summary>
    public static EmptyShopSlotCache? GetSlot(ShopItem item) =>
        ProgressManager.Instance.StorageContainer.PlayerCache.EmptyShopSlotsCache.GetItemOrDefault(GenerateItemGuid(item));

    public void UpdateVisibility()
    {
        if (IsSuppressed)
            Sign.SetActive(false);
        else
            Game.Current.Tweens.Call(this, Delay, ShowOrHide).OnRealTime();
    }

    protected override void OnFirstFrame()
    {
        foreach (ShopItem item in Items)
        {
            if (GetSlot(item)?.Seen is not { } seen)
                continue;
            seen.ValueChanged += OnSeenChanged;
            UntilRemoved(() => seen.ValueChanged -= OnSeenChanged);
        }
        MainMenu.OnCameraZoomed += OnCameraZoomed;
        UntilRemoved(() => MainMenu.OnCameraZoomed -= OnCameraZoomed);
        _slot = Object.GetInParents<ISlot>();
        if (_slot is { } slot)
        {
            slot.EmptyChanged += OnEmptyChanged;
            UntilRemoved(() => slot.EmptyChanged -= OnEmptyChanged);
        }
        UpdateVisibility();
    }

    private void OnSeenChanged(ObservablePropertyChangedEventArgs<bool> _) => UpdateVisibility();

    private void OnEmptyChanged(bool isEmpty) => UpdateVisibility();

    private void OnCameraZoomed(bool state)
    {
        _cameraZoomed = state;
        UpdateVisibility();
    }

    private void ShowOrHide() => Sign.SetActive(_slot is not { IsEmpty: false } && Items.Any(item => item.IsUnlocked && GetSlot(item) is { Seen.Value: false }));
}
