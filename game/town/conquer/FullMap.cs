/// <summary>Controls a planet's map: zones, their windows, and the gold of the outposts.</summary>
public sealed class FullMap : Component
{
    private const string ZoomKey = "zoom";
    private const float PathHeight = 5, UnlockedFxDelay = 0.5f;

    private static readonly IWindowHandler[] s_windowsWithMoney =
        [WindowHandlers.ConquerCapturedBaseInfo, WindowHandlers.ConquerCollectAll, WindowHandlers.ConquerLevelInfo, WindowHandlers.Donate];

    private readonly Dictionary<MapZone, List<LockedPathVfx>> _paths = [];
    private FocusOnZoneArgs? _focusArgs;
    private bool _isBusy;

    public required PlanetData Planet { get; init; }
    public required IReadOnlyList<MapZone> Zones { get; init; }
    public required CameraDragMover CameraMover { get; init; }

    /// <summary>Looks at the selected zone. Enabled while a zone is selected.</summary>
    public required VirtualCamera ZoomCamera { get; init; }

    public required Button CollectAllButton { get; init; }

    /// <summary>Text of the button that collects the gold of all full outposts.</summary>
    public required Label CollectAllLabel { get; init; }

    /// <summary>Controls of the map, hidden while a window is open.</summary>
    public required SceneObject NestedUI { get; init; }

    /// <summary>The money counters.</summary>
    public required MenuPanel ResourcesPanel { get; init; }

    /// <summary>Line to a zone that locks another one.</summary>
    public required Template LockedPath { get; init; }

    private IEnumerable<MapZoneData> FullOutposts => Planet.Zones.Where(zone => zone.IsGoldStorageFull);

    public void CollectAll() => OpenCollectAll().Forget(this);

    protected override void OnCreated()
    {
        foreach (MapZone zone in Zones)
        {
            zone.Clicked += clicked => OnClicked(clicked).Forget(this);
            zone.Present(zone.Data.InvZone);
        }
        WindowManager.AnyOpened += UpdateVisibility;
        WindowManager.AnyClosed += UpdateVisibility;
        UntilRemoved(() =>
        {
            WindowManager.AnyOpened -= UpdateVisibility;
            WindowManager.AnyClosed -= UpdateVisibility;
        });
    }

    protected override void OnFirstFrame()
    {
        CollectAllButton.Clicked += CollectAll;
        TickTimer.StartNew(1, 1, isLooped: true, onComplete: UpdateCollectAll);
        UpdateCollectAll();
        if (Zones.FirstOrDefault(zone => zone.Data == _focusArgs?.ZoneData) is not { } fought)
        {
            if (Zones.FirstOrDefault(zone => zone.Data is { IsCompleted: false, IsUnlocked: true }) is { } next)
                CameraMover.SetPosition(next.Transform.Position);
            return;
        }
        CameraMover.SetPosition(fought.Transform.Position);
        Game.Current.Tweens.Call(fought, UnlockedFxDelay, () => fought.Object.GetInChildren<ConquerMainBase>()?.PlayUnlockedFx());
    }

    [Inject] private void Construct(FocusOnZoneArgs? focusArgs) => _focusArgs = focusArgs;

    /// <summary>Opens the window of a zone. Further clicks are ignored until it has been created.</summary>
    private async Task OnClicked(MapZone zone)
    {
        if (_isBusy)
            return;
        _isBusy = true;
        try
        {
            MapZoneData data = zone.Data;
            if (!data.IsCompleted && !data.IsUnlocked)
                ShowLockedPaths(zone);
            else if (data.IsCompleted && data.Type == MapZoneData.Types.Boss)
                zone.Object.GetInChildren<SkullsPile>()?.Play();
            else
                await OpenZone(zone);
        }
        finally
        {
            _isBusy = false;
        }
    }

    private async Task OpenZone(MapZone zone)
    {
        ZoomCamera.Follow = zone.Object;
        ZoomCamera.IsEnabled = true;
        MapZoneUI.AllDisabler.Activate(ZoomKey);
        MapZoneAnimator.AnimatorsReleaser.Activate(ZoomKey);
        foreach (LockedPathVfx path in _paths.Values.SelectMany(paths => paths))
            path.Stop();
        try
        {
            (await CreateWindow(zone.Data)).Closed += _ => ZoomOut();
        }
        catch
        {
            ZoomOut();
            throw;
        }
    }

    private static async Task<IWindow> CreateWindow(MapZoneData zone)
    {
        if (zone.IsCompleted)
        {
            ConquerCapturedBaseInfoWindow outpost = await WindowManager.CreateWindowAsync(WindowHandlers.ConquerCapturedBaseInfo);
            outpost.Initialize(zone);
            return outpost;
        }
        ConquerLevelInfoWindow level = await WindowManager.CreateWindowAsync(WindowHandlers.ConquerLevelInfo);
        level.Initialize(zone);
        return level;
    }

    /// <remarks>Also called when the scene ends with an open window. The camera may already be destroyed then, but the labels of the next map must be enabled again.</remarks>
    private void ZoomOut()
    {
        if (ZoomCamera.Exists())
            ZoomCamera.IsEnabled = false;
        MapZoneUI.AllDisabler.TryDeactivate(ZoomKey);
        MapZoneAnimator.AnimatorsReleaser.TryDeactivate(ZoomKey);
    }

    /// <summary>Shows a line to every zone that still locks this one. Visible lines restart.</summary>
    private void ShowLockedPaths(MapZone zone)
    {
        if (!_paths.TryGetValue(zone, out List<LockedPathVfx>? paths))
            _paths.Add(zone, paths = []);
        if (paths.Count > 0)
        {
            paths.ForEach(path => path.Play());
            return;
        }
        Vector3 up = Vector3.UnitY * PathHeight;
        foreach (MapZone locking in zone.LockedBy.Where(locking => !locking.Data.IsCompleted))
        {
            LockedPathVfx path = ObjectPools.WithInit(LockedPath).WithReturningCallback(returned => paths.Remove(returned.Get<LockedPathVfx>()!))
                .GetOrCreate().Get<LockedPathVfx>()!;
            path.Play(zone.Transform.Position + up, locking.Transform.Position + up);
            paths.Add(path);
        }
    }

    private async Task OpenCollectAll()
    {
        MapZoneData[] full = [.. FullOutposts];
        ConquerCollectAllWindow window = await WindowManager.CreateWindowAsync(WindowHandlers.ConquerCollectAll);
        window.Initialize(full.Sum(zone => zone.GoldInBase), full.Sum(zone => zone.CalculateGoldToCollect(2)), isDoubled =>
        {
            foreach (MapZoneData zone in FullOutposts)
                zone.Collect(isDoubled ? 2 : 1);
        });
        window.Closed += _ =>
        {
            if (this.Exists())
                UpdateCollectAll();
        };
    }

    private void UpdateCollectAll()
    {
        int gold = FullOutposts.Sum(zone => zone.GoldInBase);
        CollectAllButton.Object.SetActive(gold > 0);
        CollectAllLabel.Text = $"Collect all  <sprite=0> {FormattingNumbers.FormatCompactExtended(gold).DisplayValue}";
    }

    private void UpdateVisibility(IWindow window)
    {
        bool isCovered = WindowManager.Utility.IsAnyModalWindowActive;
        NestedUI.SetActive(!isCovered);
        ResourcesPanel.Hider.Set(InstanceId, isCovered && !Array.Exists(s_windowsWithMoney, WindowManager.Utility.IsTopmostWindow));
    }
}
