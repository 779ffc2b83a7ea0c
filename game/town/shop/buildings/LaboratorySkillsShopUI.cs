/// <summary>Tab with a tile for each passive skill and a panel for the selected one.</summary>
public sealed class LaboratorySkillsShopUI : ShopUITabRootBase
{
    private const int Columns = 4, TilesCount = 8;
    private const float GridTop = 116, Margin = 28;

    private static readonly Vector2 s_tileSize = new(189, 236);

    /// <summary>Target of the arrow that appears when the player clicks on a locked skill.</summary>
    public required SceneObject _notificationTarget { get; init; }

    public required ShopItemInfoUI _itemInfo { get; init; }

    /// <summary>Panel with the tiles.</summary>
    public required SceneObject _presentersParent { get; init; }

    public required IReadOnlyList<PassiveSkillPresenter> _presenters { get; init; }

    public required Button _close { get; init; }

    public override bool RootPanelOpened => _presentersParent.IsActive;

    /// <param name="tab">The tab's object.</param>
    /// <param name="notificationTarget">Target of the arrow.</param>
    public static LaboratorySkillsShopUI Build(SceneObject tab, SceneObject notificationTarget)
    {
        PassiveSkillPresenter[] tiles = [];
        Button close = null!;
        SceneObject panel = tab.Part("Tiles", o =>
        {
            o.TitleBar("Passive Skills", () => { });
            close = o.GetInChildren<Button>()!;
            Grid grid = o.Grid(s_tileSize).Fill(Margin, GridTop, Margin, Margin);
            grid.Columns = Columns;
            tiles = [.. Enumerable.Range(1, TilesCount).Select(i => PassiveSkillPresenter.Build(grid.Group($"Tile {i}")))];
        }).Sized(height: GridTop + (s_tileSize.Y * 2) + Theme.Gap + Margin);
        return new LaboratorySkillsShopUI { _notificationTarget = notificationTarget, _itemInfo = tab.ItemInfo(showIcon: true), _presentersParent = panel, _presenters = tiles, _close = close };
    }

    public override void Back() => ShowAllGuns();

    protected override void OnCreated()
    {
        _itemInfo.WantsToClose += ShowAllGuns;
        _itemInfo.PointWhenLocked(_notificationTarget);
        _close.Clicked += OnClose;
    }

    protected override void OnShown() => ShowAllGuns();

    private void ShowAllGuns()
    {
        _itemInfo.Object.SetActive(false);
        _presentersParent.SetActive(true);
        foreach (PassiveSkillPresenter tile in _presenters)
            tile.Object.SetActive(false);
        foreach ((PassiveSkillPresenter tile, ShopPassiveSkill skill) in _presenters.Zip(ProgressManager.Instance.PrefabsProvider.PassiveSkills))
            tile.Present(skill, ShowItem);
    }

    private void ShowItem(ShopItem item)
    {
        _presentersParent.SetActive(false);
        _itemInfo.SetInfo(item, static (label, locked) => label.Text = $"Requires Laboratory level {locked.ShopData.RequiredItemLevel} to unlock");
    }

    private void OnClose()
    {
        MainMenu.Instance!.BuildingBrowserXButton();
        FireCompletelyClose();
    }
}
