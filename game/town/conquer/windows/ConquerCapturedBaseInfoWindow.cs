/// <summary>Window of an outpost, with its production and storage.</summary>
public sealed class ConquerCapturedBaseInfoWindow : DuskmereWindowBase
{
    private MapZoneData? _selectedZone;
    private TickTimer? _timer;

    public ConquerCapturedBaseInfoWindow() => ValueFade = ZoneWindowWidgets.Fade;

    public static Template Template => Template.Of("Windows/Window-Conquer-BaseInfo.prefab", o =>
    {
        (Image panel, _, Label info, Stack rows) = o.ZoneWindow("Outpost", rows: 2);
        SceneObject full = panel.Group("Full"), filling = panel.Group("Filling");
        filling.Label("The storage is still filling", Theme.Strong with { Color = Theme.TextSoft }, Side.Middle).Wide(Side.Bottom, 36, 104);
        o.Add(new ConquerCapturedBaseInfoWindow
        {
            InfoLabel = info,
            GoldInBaseLabel = rows.ValueRow(Icons.Gold, "Storage", ResourceColors.Gold),
            GoldPerHourLabel = rows.ValueRow(Icons.Clock, "Production", Theme.Text),
            AllowToCollectPanel = full,
            DisallowToCollectPanel = filling,
            CollectButton = full.BottomButton(Icons.Gold, "Collect").WithKey(Key.Enter),
            CloseButton = panel.CloseCross(),
        });
        o.AddClickSounds();
    });

    public required Label InfoLabel { get; init; }
    public required Label GoldInBaseLabel { get; init; }
    public required Label GoldPerHourLabel { get; init; }
    public required Button CollectButton { get; init; }

    /// <summary>Shown while the storage is full.</summary>
    public required SceneObject AllowToCollectPanel { get; init; }

    /// <summary>Shown while the storage is not full.</summary>
    public required SceneObject DisallowToCollectPanel { get; init; }

    public void Initialize(MapZoneData selectedZone)
    {
        _selectedZone = selectedZone;
        InfoLabel.Text = selectedZone.Description;
        GoldPerHourLabel.Text = $"{FormattingNumbers.FormatCompactExtended(selectedZone.EarnGoldPerHour).DisplayValue}/h";
        _timer?.Stop();
        _timer = TickTimer.StartNew(1, 1, isLooped: true, onTick: _ => UpdateStorage());
        UpdateStorage();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        CollectButton.Clicked += Collect;
    }

    protected override void OnRemoved()
    {
        base.OnRemoved();
        _timer?.Stop();
    }

    private void Collect()
    {
        _selectedZone?.Collect(1);
        UpdateStorage();
    }

    private void UpdateStorage()
    {
        string gold = FormattingNumbers.FormatCompactExtended(_selectedZone?.GoldInBase ?? 0).DisplayValue;
        GoldInBaseLabel.Text = $"{gold}/{FormattingNumbers.FormatCompactExtended(_selectedZone?.GoldCapacity ?? 0).DisplayValue}";
        bool isFull = _selectedZone is { IsGoldStorageFull: true };
        AllowToCollectPanel.SetActive(isFull);
        DisallowToCollectPanel.SetActive(!isFull);
    }
}
