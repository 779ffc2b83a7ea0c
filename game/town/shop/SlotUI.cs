/// <summary>One equip slot with the picture of its item.</summary>
public sealed class SlotUI : Component
{
    private static readonly BoxStyle s_empty = Theme.Inset with { BorderColor = Theme.Card.BorderColor };

    public required Button _button { get; init; }
    public required Image _icon { get; init; }
    public required SceneObject _selectionIndicator { get; init; }

    /// <summary>Shown while the slot holds an item.</summary>
    public required SceneObject _equippedItemIndicator { get; init; }

    public event Action<SlotUI>? Clicked;

    /// <summary>Slot in the save, with the id of its item. Empty: no item.</summary>
    public IObservableProperty<string> Key { get; private set; } = null!;

    public int SlotIndex { get; private set; }

    /// <summary>Item in the slot, or null.</summary>
    public ShopItem? Data { get; private set; }

    public bool IsSelected
    {
        get => _selectionIndicator.IsSwitchedOn;
        set => _selectionIndicator.SetActive(value);
    }

    public static SlotUI Build(SceneObject o)
    {
        Button button = o.Add(new Button { Card = s_empty });
        Image filled = o.Panel(Theme.Card).Fill(), selected = o.Panel(Theme.ChosenCard).Fill().Hidden();
        return o.Add(new SlotUI
        {
            _button = button, _equippedItemIndicator = filled.Object, _selectionIndicator = selected.Object,
            _icon = o.Group("Picture").Fill(12, 12, 12, 12).Add(new Image()),
        });
    }

    public void Initialize<TData>(int slotIndex, IObservableProperty<string> key) where TData : ShopItem
    {
        Key = key;
        SlotIndex = slotIndex;
        key.ValueChanged += Update;
        UntilRemoved(() => key.ValueChanged -= Update);
        UpdateUI<TData>();

        void Update(ObservablePropertyChangedEventArgs<string> _) => UpdateUI<TData>();
    }

    protected override void OnCreated() => _button.Clicked += () => Clicked?.Invoke(this);

    private void UpdateUI<TData>() where TData : ShopItem
    {
        Data = ProgressManager.Instance.PrefabsProvider.GetDataOrDefault<TData>(Key.Value);
        _icon.Picture = Data?.ItemByCurrentLevel(Data.ShopData.Icons);
        _equippedItemIndicator.SetActive(Data is not null);
    }
}
