/// <summary>Tab with a list of items and a panel for the selected item.</summary>
public abstract class ShopItemsPanelBase<T> : ShopUITabRootBase where T : ShopItem
{
    public required MainGun_WeaponListPanel AllGuns { get; init; }
    public required ShopItemInfoUI ItemInfo { get; init; }

    private PrefabsProvider _prefabsProvider = null!;

    public override bool RootPanelOpened => AllGuns.Object.IsActive;

    protected Inventory Inventory { get; private set; } = null!;

    protected abstract InfoPanelSettings InfoSettings { get; }

    public override void Back() => ShowAllGuns();

    [Inject]
    private void Construct(PrefabsProvider prefabsProvider, Inventory inventory) => (_prefabsProvider, Inventory) = (prefabsProvider, inventory);

    protected override void OnCreated() => ItemInfo.WantsToClose += ShowAllGuns;

    protected override void OnShown() => ShowAllGuns();

    protected override void OnHidden() => RestoreEquippedItemPreview();

    /// <summary>Shows an item instead of the list.</summary>
    protected void SetInfo(T item)
    {
        AllGuns.Object.SetActive(false);
        ItemInfo.SetInfo(item, (label, locked) => SetLockedLabel(label, (T)locked), InfoSettings);
        PreviewItem(item);
    }

    /// <summary>Writes the reason why an item is locked.</summary>
    protected abstract void SetLockedLabel(Label lockedLabel, T item);

    /// <summary>Shows a preview of an item in the scene.</summary>
    protected abstract void PreviewItem(T item);

    /// <summary>Ends the preview and shows the equipped item again.</summary>
    protected abstract void RestoreEquippedItemPreview();

    protected virtual IReadOnlyList<T> GetAllData(PrefabsProvider provider) => provider.GetData<T>()!;

    protected virtual void OnClose()
    {
        MainMenu.Instance!.CommandCenterPanelXButton();
        FireCompletelyClose();
    }

    private void ShowAllGuns()
    {
        ItemInfo.Object.SetActive(false);
        IReadOnlyList<T> items = GetAllData(_prefabsProvider);
        AllGuns.FitTo(items.Count);
        AllGuns.Show(InfoSettings.Title, items, item => SetInfo((T)item), OnClose);
        RestoreEquippedItemPreview();
    }
}
