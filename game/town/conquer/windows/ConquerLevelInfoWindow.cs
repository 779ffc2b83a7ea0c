/// <summary>Window of a zone that is not won yet, with a button that starts its battle.</summary>
public sealed class ConquerLevelInfoWindow : DuskmereWindowBase
{
    private const float Delay = 0.5f;

    private static readonly Color s_notice = new(1, 0.92156863f, 0.015686275f);

    private ISceneLoader _sceneLoader = null!;
    private ILoadingScreen _loadingScreen = null!;
    private MapZoneData? _selectedZone;
    private bool _clicked;

    public ConquerLevelInfoWindow() => ValueFade = ZoneWindowWidgets.Fade;

    public static Template Template => Template.Of("Windows/Window-Conquer-LevelInfo.prefab", o =>
    {
        (Image panel, Label title, Label info, Stack rows) = o.ZoneWindow("", rows: 1);
        Label wave = rows.ValueRow(Icons.Skull, "As strong as wave", Theme.Text);
        SceneObject open = panel.Group("Open"), locked = panel.Group("Locked");
        o.Add(new ConquerLevelInfoWindow
        {
            Title = title,
            InfoLabel = info,
            WaveLabel = wave,
            UnlockedHolder = open,
            LockedHolder = locked,
            ToBattle = open.BottomButton(Icons.Swords, "Battle").WithKey(Key.Enter).WithTutorialTarget("to-battle-button", "to-battle-button-pointer-position"),
            LockedToBattle = locked.BottomButton(Icons.Lock, "Battle", ButtonStyle.Secondary),
            CloseButton = panel.CloseCross(),
        });
        o.AddClickSounds();
    });

    public required Label Title { get; init; }
    public required Label InfoLabel { get; init; }
    public required Label WaveLabel { get; init; }
    public required Button ToBattle { get; init; }
    public required Button LockedToBattle { get; init; }

    /// <summary>Parent of the elements for unlocked zones.</summary>
    public required SceneObject UnlockedHolder { get; init; }

    /// <summary>Parent of the elements for locked zones.</summary>
    public required SceneObject LockedHolder { get; init; }

    public void Initialize(MapZoneData selectedZone)
    {
        _selectedZone = selectedZone;
        UnlockedHolder.SetActive(selectedZone.IsUnlocked);
        LockedHolder.SetActive(!selectedZone.IsUnlocked);
        InfoLabel.Text = selectedZone.Description;
        WaveLabel.Set(selectedZone.RequiredWave);
        Title.Text = selectedZone.Type == MapZoneData.Types.Boss ? "Boss" : "Enemy Base";
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ToBattle.Clicked += () => _loadingScreen.Queque(StartBattle());
        LockedToBattle.Clicked += () => NotificationPanel.Instance?.ShowNotification("This zone is locked by...", s_notice);
    }

    [Inject] private void Construct(ISceneLoader sceneLoader, ILoadingScreen loadingScreen) => (_sceneLoader, _loadingScreen) = (sceneLoader, loadingScreen);

    private IEnumerator<Wait> StartBattle()
    {
        if (_selectedZone is null)
        {
            Close();
            yield break;
        }
        if (_clicked)
            yield break;
        _clicked = true;
        yield return Wait.Seconds(Delay);
        Game.Current.Random.State = (ulong)Object.InstanceId;
        _sceneLoader.AddBindingsToNextScene(() => new LevelData { ConquerZoneData = _selectedZone }).LoadSceneAsync(SceneNames.Battle).Forget();
    }
}
