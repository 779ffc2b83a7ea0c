/// <summary>List of all items, the player's money, and the selected item with its actions.</summary>
public sealed class CatalogueBoard : Component
{
    public const string ExportFile = "progress.txt";

    private const float PanelWidth = 480, ColumnWidth = 324, EntryHeight = 44;

    private readonly List<CatalogueEntry> _entries = [];
    private SignalBus _signals = null!;
    private Container_JsonConverter _converter = null!;
    private ShopItem _chosen = null!;
    private Label _gold = null!;
    private Label _crystals = null!;
    private Label _wave = null!;
    private Label _date = null!;
    private ItemPanel _panel = null!;

    public IReadOnlyList<CatalogueEntry> Entries => _entries;

    private static ProgressManager Progress => ProgressManager.Instance;

    private static Settings Settings => Progress.StorageContainer.Settings;

    [Inject] private void Construct(SignalBus signals, Container_JsonConverter converter) => (_signals, _converter) = (signals, converter);

    protected override void OnCreated()
    {
        _signals.Subscribe<Signal_NoMoney>(TellWhatIsMissing);
        UntilRemoved(() => _signals.Unsubscribe<Signal_NoMoney>(TellWhatIsMissing));
        _chosen = Progress.GetWeapon(0)!;

        Image sheet = Object.Panel(new BoxStyle(Color.Rgb(0x17243A), Color.Rgb(0x0B1322), 0));
        BuildMoney(sheet);
        BuildLists(sheet);
        _panel = sheet.Group("Chosen item").Tall(Side.Right, Theme.Edge, PanelWidth, top: 104, bottom: Theme.Edge).Add(new ItemPanel { Board = this });
        StartRoutine(RefreshOften());
    }

    public CatalogueEntry EntryOf(ShopItem item) => _entries.Single(entry => entry.Item == item);

    public void Select(ShopItem item)
    {
        _chosen = item;
        Say("");
    }

    public void Buy() => Do(_chosen.TryBuy(), "Bought.");

    /// <summary>Turrets and the main building are paid for here, as in the town.</summary>
    public void Upgrade()
    {
        if (_chosen is not (ShopWeapon or ShopMainBuilding))
        {
            Do(_chosen.TryUpgrade(), "One level higher.");
            return;
        }
        int price = _chosen.LevelPrice(ItemFacts.LevelOf(_chosen));
        bool isPaid = Progress.StorageContainer.Wallet.TrySpendCurrencyWithSignal(new CurrencyAmount(CurrencyType.Gold, price));
        if (isPaid && _chosen is ShopWeapon turret)
            Progress.LevelUpWeapon(turret.Id);
        else if (isPaid)
            Progress.LevelUpMainBuilding();
        Do(isPaid, "One level higher.");
    }

    public void Equip() => Do(_chosen.IsEquipped() ? _chosen.TryDeequip() : _chosen.TryEquipReplace(), "Done.");

    public void Collect()
    {
        ((ICollectableShopItemData)_chosen).Collect();
        Say("Collected.");
    }

    public void Boost() => Do(((IBoostableShopItemData)_chosen).TryActivateBoost(useCurrency: true), "Boosted.");

    public void Export()
    {
        Game.Current.Preferences.Folder.Write(ExportFile, _converter.ToJson(Progress.StorageContainer));
        Say($"Exported to {ExportFile} in the data folder.");
    }

    /// <summary>Changes a setting, which is not part of the exported progress.</summary>
    public void UnlockAll()
    {
        Settings.unlockItems.Value = !Settings.unlockItems.Value;
        Say(Settings.unlockItems.Value ? "Everything is open." : "Everything opens in its time.");
    }

    public void Import()
    {
        IFolder folder = Game.Current.Preferences.Folder;
        string text = folder.Has(ExportFile) ? folder.Read(ExportFile) : "";
        if (_converter.GetFromJson(text) is null)
        {
            Say($"There is no progress in {ExportFile} in the data folder.");
            return;
        }
        try
        {
            _converter.FromJsonOverride(Progress.StorageContainer, text);
            Say("Imported.");
        }
        catch (Exception exception)
        {
            Say($"<color=red>Nothing is imported: {exception.Message}</color>");
        }
    }

    private void BuildMoney(Image sheet)
    {
        sheet.Label("Catalogue", Theme.Title).At(Side.TopLeft, Theme.Edge, 20, 400, 64);
        Stack purse = sheet.Row().At(Side.TopRight, Theme.Edge, 20, 1400, 64);
        purse.Justify = 1;
        _gold = Plate(Icons.Gold, ResourceColors.Gold, Key.G, () => Progress.SetPlayerCoins(Progress.GetPlayerCoins() + 1000));
        _crystals = Plate(Icons.Crystal, ResourceColors.Crystal, Key.R, () => Progress.SetPlayerCrystals(Progress.GetPlayerCrystals() + 10));
        _wave = Plate(Icons.Flag, Theme.Text, Key.W, () => Progress.SetCurrentWave(Progress.GetCurrentWave() + 1), 270);
        _date = Plate(Icons.Clock, Theme.Text, Key.T, () => Clock.DateShift += TimeSpan.FromMinutes(20), 330);

        Label Plate(Icon sign, Color color, Key key, Action more, float width = 240)
        {
            Image plate = purse.Panel(Theme.Plate).Sized(width, 64);
            plate.Picture(sign).At(Side.Left, 14, 0, 34, 34);
            plate.Button(Icons.Plus, more + Refresh, inset: 12).At(Side.Right, 6, 0, 52, 52).WithKey(key);
            return plate.Label("", Theme.Number with { Color = color }).Fill(left: 60, right: 66);
        }
    }

    private void BuildLists(Image sheet)
    {
        PrefabsProvider catalogue = Progress.PrefabsProvider;
        Stack columns = sheet.Row(18).Fill(Theme.Edge, 104, PanelWidth + Theme.Edge + 24, Theme.Edge);
        columns.Cross = 0;
        Column(("Turrets", catalogue.Weapons), ("Main guns", catalogue.MainWeapons));
        Column(("Skills", catalogue.Skills), ("Main building", [catalogue.MainBuilding]));
        Column(("Buildings", catalogue.Buildings), ("Passive skills", catalogue.PassiveSkills));
        Column(("Extensions", catalogue.BaseExtensions), ("Troops", catalogue.Troops));

        void Column(params (string Name, IReadOnlyList<ShopItem> Items)[] lists)
        {
            Stack column = columns.Column(6).Sized(width: ColumnWidth);
            column.Cross = 0;
            foreach ((string name, IReadOnlyList<ShopItem> items) in lists)
            {
                column.Label($"{name} <color=grey>{items.Count}</color>", Theme.Strong).Sized(height: 38);
                foreach (ShopItem item in items)
                    _entries.Add(column.Group(item.ItemName).Sized(height: EntryHeight).Add(new CatalogueEntry(item) { Chosen = Select }));
            }
        }
    }

    private void Do(bool isDone, string news)
    {
        if (isDone)
            Say(news);
    }

    private void Say(string news)
    {
        _panel.News = news;
        Refresh();
    }

    private void TellWhatIsMissing(Signal_NoMoney signal)
    {
        (CurrencyType currency, int amount) = signal.RequestedCurrencyAmount;
        Say($"<color=red>{amount - signal.Wallet[currency].Amount.Value:0.##} {(currency == CurrencyType.Gold ? "gold" : "crystals")} missing.</color>");
    }

    private IEnumerator<Wait> RefreshOften()
    {
        while (true)
        {
            Refresh();
            yield return Wait.RealSeconds(1);
        }
    }

    private void Refresh()
    {
        _gold.Text = FormattingNumbers.FormatCompactExtended(Progress.GetPlayerCoins()).DisplayValue;
        _crystals.Text = FormattingNumbers.FormatCompactExtended(Progress.GetPlayerCrystals()).DisplayValue;
        _wave.Text = $"Wave {Progress.GetCurrentWave()}";
        _date.Text = $"{Clock.LocalDate:d MMM HH:mm}";
        foreach (CatalogueEntry entry in _entries)
            entry.Refresh(entry.Item == _chosen);
        _panel.Refresh(_chosen);
    }
}
