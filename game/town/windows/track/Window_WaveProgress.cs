/// <summary>Window with all rewards for won waves in one row. It opens at the next reward, or at a gift that the player has not taken.</summary>
public sealed partial class Window_WaveProgress : DuskmereWindowBase, ICellSource
{
    public required CellList _scroll { get; init; }

    /// <summary>Hides the window until the list is scrolled to the next entry.</summary>
    public required Group _canvasGroup { get; init; }

    public static Template Template => Template.Of("Windows/Window-WaveProgress.prefab", o =>
    {
        Image panel = o.Window("Wave rewards", 1840, 620);
        CellList scroll = panel.CellList(WaveProgressCell.Template, WaveProgressCell.Width, gap: 0).Fill(20, 112, 20, 16);
        scroll.Scroll.Content.Object.Add(new TutorialTarget("tutorial-wave-progress-items-container"));
        o.Add(new Window_WaveProgress { _scroll = scroll, _canvasGroup = o.Add(new Group()), CloseButton = panel.CloseCross() });
        o.AddClickSounds();
    });

    public WaveItemData[] Items { get; private set; } = [];

    /// <summary>True if the list is visible. It is not drawn below other windows.</summary>
    public bool IsListVisible => _canvasGroup.Alpha > 0 && Canvas.IsEnabled;

    public int GetItemCount() => Items.Length;

    public void SetCell(SceneObject cell, int index) => cell.Get<Window_WaveProgress_ItemPresenterGroup>()!.Present(Items[index]);

    /// <summary>Scrolls the player's current wave to the centre, as far as the list allows.</summary>
    public void ScrollToCenterActiveItem()
    {
        int index = Array.FindIndex(Items, item => item.IsActive);
        if (index < 0)
            return;
        ScrollView view = _scroll.Scroll;
        float place = (index + Items[index].Progress) * _scroll.CellWidth;

        // The fillers at the end only serve to centre the last entries; otherwise the list ends with the last one.
        Area content = view.Content;
        float end = MathF.Min(place + (view.Length / 2), Items.Length * _scroll.CellWidth);
        content.SizeDelta = content.SizeDelta with { X = MathF.Max(end, (Items.Length - Fillers) * _scroll.CellWidth) };
        _scroll.MoveContentBy(view.Offset + (view.Length / 2) - place);
    }

    /// <summary>Scrolls back to the latest gift that the player has not taken, if it is left of the visible part.</summary>
    private void ScrollBackToGift()
    {
        int gift = Array.FindLastIndex(Items, item => item is { IsUnlocked: true, CustomData: WaveProgressReward, InventoryData.Claimed.Value: false });
        float hidden = _scroll.Scroll.Offset - (gift * _scroll.CellWidth);
        if (gift >= 0 && hidden > 0)
            _scroll.MoveContentBy(hidden + (_scroll.CellWidth / 2));        // half of the entry before it stays visible
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Items = GetItems();
        _scroll.Scroll.Dragged += Window_WaveProgress_ItemPresenterGroup.HideInfo;
        Opening += _ =>
        {
            _scroll.Initialize(this);
            StartRoutine(WaitForInitAndScroll());
        };
    }

    private IEnumerator<Wait> WaitForInitAndScroll()
    {
        _canvasGroup.Alpha = 0;
        yield return Wait.Until(() => _scroll.IsInitialized);
        yield return Wait.NextFrame;
        _scroll.Scroll.Velocity = 0;
        ScrollToCenterActiveItem();
        ScrollBackToGift();
        MarkPassedItemsAsSeen();
        _canvasGroup.Alpha = 1;
    }

    /// <summary>Marks items before the visible part as seen. Otherwise the menu would announce them until the player scrolls back. Rewards stay new.</summary>
    private void MarkPassedItemsAsSeen()
    {
        int firstVisible = (int)MathF.Ceiling(_scroll.Scroll.Offset / _scroll.CellWidth);
        foreach (WaveItemData item in Items.AsSpan(0, Math.Clamp(firstVisible, 0, Items.Length)))
        {
            if (item is { IsUnlocked: true, CustomData: ShopItem, InventoryData.ItsNewItem.Value: true })
                item.InventoryData.ItsNewItem.Value = false;
        }
    }
}
