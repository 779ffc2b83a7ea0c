/// <summary>Row of equip slots that shows the slots in the save.</summary>
public sealed class SlotsPanel : Component
{
    private const int SlotsCount = 3;
    private const float SlotSize = 150;

    public required IReadOnlyList<SlotUI> _slots { get; init; }

    public event Action<SlotUI>? Clicked;

    /// <summary>First slot marked as selected, or null.</summary>
    public SlotUI? SelectedSlot => _slots.FirstOrDefault(slot => slot.IsSelected);

    public static void Build(SceneObject o)
    {
        Stack row = o.Row(24).Fill(12, 12, 12, 12);
        row.Justify = 0.5f;
        o.Add(new SlotsPanel { _slots = [.. Enumerable.Range(0, SlotsCount).Select(i => SlotUI.Build(row.Group($"Slot {i + 1}").Sized(SlotSize, SlotSize)))] });
    }

    /// <summary>Shows the slots of a container, up to the length of the row.</summary>
    public void Initialize<TData, TInv>(IEquipableContainer<TInv> container) where TData : ShopItem where TInv : class, ITreeElement
    {
        int index = 0;
        foreach ((SlotUI slot, IObservableProperty<string> key) in _slots.Zip(container.Slots))
        {
            slot.Initialize<TData>(index++, key);
            slot.Clicked += clicked => Clicked?.Invoke(clicked);
        }
        DeselectAll();
    }

    public void SelectAll() => SetSelected(true);

    public void DeselectAll() => SetSelected(false);

    public void Show() => Object.SetActive(true);

    public void Hide() => Object.SetActive(false);

    private void SetSelected(bool isSelected)
    {
        foreach (SlotUI slot in _slots)
            slot.IsSelected = isSelected;
    }
}
