/// <summary>Details and actions of the selected item.</summary>
public sealed class ItemPanel : Component
{
    private Label _name = null!;
    private Label _level = null!;
    private Label _text = null!;
    private Label _news = null!;
    private Stack _rows = null!;
    private Button _buy = null!;
    private Button _upgrade = null!;
    private Button _equip = null!;
    private Button _collect = null!;
    private Button _boost = null!;

    public required CatalogueBoard Board { get; init; }

    /// <summary>Result of the last action.</summary>
    public string News { get; set; } = "";

    public void Refresh(ShopItem item)
    {
        bool isOwned = ItemFacts.IsOwned(item), isRaisable = isOwned && !(item.HasMaxLevel && item.ReachedMaxLevel);
        _name.Text = item.ItemName;
        _level.Text = isOwned ? $"Level {ItemFacts.LevelOf(item)}" : item.IsUnlocked ? "Not bought yet" : ItemFacts.WhyLocked(item);
        _text.Text = ItemFacts.TextOf(item);
        _news.Text = News;
        _buy.IsInteractable = !isOwned && item.IsUnlocked;
        _upgrade.IsInteractable = isRaisable;
        _equip.IsInteractable = isOwned && item is not (ShopMainBuilding or ShopPassiveSkill);
        _equip.Object.GetInChildren<Label>()!.Text = _equip.IsInteractable && item.IsEquipped() ? "Unequip" : "Equip";
        _collect.IsInteractable = item is ICollectableShopItemData { CanCollect: true };
        _boost.IsInteractable = isOwned && item is IBoostableShopItemData { IsBoostActive: false };

        _rows.Object.RemoveAllChildren();
        foreach (Stat row in ItemFacts.RowsOf(item))
            AddRow(row);
        if (item is IBoostableShopItemData { IsBoostActive: true } boosted)
            _news.Text = $"Boosted for {DeviceTimeManager.Instance.ConvertSecondsToString(boosted.RemainingBoostLifetime, h: false, m: true, s: true)}.";
    }

    protected override void OnCreated()
    {
        Image panel = Object.Panel(Theme.Panel).Fill();
        _name = panel.Label("", Theme.Heading).Wide(Side.Top, 20, 48, Theme.Pad, Theme.Pad);
        _level = panel.Label("", Theme.Caption).Wide(Side.Top, 70, 28, Theme.Pad, Theme.Pad);
        _text = panel.Label("", Theme.Body, Side.TopLeft).Wide(Side.Top, 112, 160, Theme.Pad, Theme.Pad);
        _text.Wraps = true;
        _text.SmallestSize = 18;
        _rows = panel.Column(8).Wide(Side.Top, 284, 230, Theme.Pad, Theme.Pad);

        _news = panel.Label("", Theme.Body, Side.Middle).Wide(Side.Bottom, 368, 64, Theme.Pad, Theme.Pad);
        _news.Wraps = true;
        Grid actions = panel.Grid(new Vector2(208, 68)).Wide(Side.Bottom, 24, 320, Theme.Pad, Theme.Pad);
        _buy = actions.Button("Buy", Board.Buy).WithKey(Key.B);
        _upgrade = actions.Button("Upgrade", Board.Upgrade).WithKey(Key.U);
        _equip = actions.Button("Equip", Board.Equip, ButtonStyle.Secondary).WithKey(Key.E);
        _collect = actions.Button("Collect", Board.Collect, ButtonStyle.Secondary).WithKey(Key.C);
        _boost = actions.Button("Boost", Board.Boost, ButtonStyle.Secondary).WithKey(Key.O);
        actions.Button("Unlock all", Board.UnlockAll, ButtonStyle.Secondary).WithKey(Key.S);
        actions.Button("Export", Board.Export, ButtonStyle.Secondary).WithKey(Key.X);
        actions.Button("Import", Board.Import, ButtonStyle.Secondary).WithKey(Key.I);
    }

    private void AddRow(Stat stat)
    {
        (string name, Icon sign) = ItemFacts.Of(stat.Type);
        Image row = _rows.Panel(Theme.Inset).Sized(height: 50);
        row.Picture(sign, Theme.TextSoft).At(Side.Left, 14, 0, 26, 26);
        row.Label(name, Theme.Body).Fill(left: 54);
        row.Label(stat.DisplayValue, Theme.Strong, Side.Right).Fill(right: 100);
        row.Label(stat.NextStatGrowDisplayValue ?? "", Theme.Body with { Color = Theme.Growth }, Side.Right).Fill(right: 14);
    }
}
