/// <summary>Moves the camera of the town scene: to the base, to a building, back to the overview, and between base and town.</summary>
public sealed class TownCamera : Component
{
    private const float ZoomTime = 0.3f, ScrollTime = 0.6f;
    private const float OverviewHalfHeight = 34, BaseHalfHeight = 20, BuildingHalfHeight = 15;
    private const float ZoomOutFarClipPlaneDistance = 150, ZoomInFarClipPlaneDistance = 65;
    private const float ZoomOutShadowDistance = 150, ZoomInShadowDistance = 65;

    /// <summary>Zoomed in, the base or building stands left of the middle, since a panel covers the right side.</summary>
    private const float QuarterOffsetDivisor = 2.5f;

    /// <summary>In a narrower window the panel takes more of the base: the camera stays farther away.</summary>
    private const float NarrowWindow = 1.56f;

    /// <summary>Position of the camera relative to the point on the ground that it looks at.</summary>
    public required Vector3 camOffset { get; init; }

    public required AudioEvent zoomInSFX { get; init; }
    public required AudioEvent zoomOutSFX { get; init; }

    /// <summary>Catches all input while the camera scrolls between base and town.</summary>
    public required SceneObject InputCover { get; init; }

    private static readonly Vector3 s_toExtensions = new(3, 0, 0);

    private Camera _camera = null!;
    private SceneObject _cam = null!;       // parent of the camera
    private Vector3 _camStartPos, _camTownPos;

    static TownCamera() => Statics.ResetWith(() => Zoomed = null);

    /// <summary>Raised when a zoom starts: true for a zoom in, false for a zoom back.</summary>
    public static event Action<bool>? Zoomed;

    public bool zoomed { get; private set; }

    /// <summary>True while the camera moves between base and town.</summary>
    public bool IsScrolling => InputCover.IsSwitchedOn;

    private MainMenu Menu => field ??= Object.Get<MainMenu>()!;

    public bool IsCameraZoomed() => zoomed;

    /// <summary>Moves the camera to the start position above the base.</summary>
    public void Initialize()
    {
        _camera = Camera.Main!;
        _cam = _camera.Object.Parent!;
        _camStartPos = ScreenManager.Instance!.MidCenter() + camOffset;
        _cam.Transform.Position = _camStartPos;
        _camera.FarClip = ZoomOutFarClipPlaneDistance;
        _camera.ShadowDistance = ZoomOutShadowDistance;
    }

    public void SetTownPosition(Vector3 townPos) => _camTownPos = townPos + camOffset;

    /// <summary>Zooms in on the command centre.</summary>
    /// <param name="showsExtensions">Shows the extension slots beside a panel, also in a narrow window. The turret slots may then be cut off.</param>
    public void ZoomOnCC(bool showsExtensions = false)
    {
        Vector3 focus = Menu.mainBuilding.Object.GetInChildren<ZoomPoint>()!.Transform.Position;
        ZoomIn(showsExtensions ? focus + s_toExtensions : focus, BaseHalfHeight, Math.Max(1, NarrowWindow / ScreenManager.WantedRatio));
    }

    /// <summary>Zooms in on a building slot.</summary>
    public void ZoomOnObject(Transform obj)
    {
        if (Menu.BuildingFlows.buildingPreview)
            Menu.BuildingFlows.HideBuildingPreview();
        ZoomIn(obj.Position, BuildingHalfHeight);
    }

    /// <summary>Moves back to the overview, and ends selections and previews.</summary>
    /// <param name="town">True for the overview of the town, false for that of the base.</param>
    public void ZoomBack(bool town)
    {
        Game.Current.Log.Raise(nameof(Zoomed), Zoomed, false);
        zoomOutSFX.Play();
        Move(town ? _camTownPos : _camStartPos, OverviewHalfHeight, ZoomOutFarClipPlaneDistance, ZoomOutShadowDistance);
        if (Menu.BuildingFlows.buildingPreview)
            Menu.BuildingFlows.HideBuildingPreview();
        if (Menu.TurretFlows.preview)
            Menu.TurretFlows.HidePreview();
        Menu.TurretFlows.DeselectCurrentSlot();
        Menu.BuildingFlows.selectedBuildingSlot = null;
        zoomed = false;
    }

    public void ScrollToTown() => Scroll(_camTownPos);

    public void ScrollToMain() => Scroll(_camStartPos);

    private void ZoomIn(Vector3 focus, float halfHeight, float distance = 1)
    {
        Game.Current.Log.Raise(nameof(Zoomed), Zoomed, true);
        if (!zoomed)
            zoomInSFX.Play();
        Vector3 offset = ScreenManager.Instance!.OffsetToQuarter() / QuarterOffsetDivisor;
        Move(focus + camOffset + (offset * distance), halfHeight * distance, ZoomInFarClipPlaneDistance * distance, ZoomInShadowDistance * distance);
        if (Menu.TurretFlows.preview)
            Menu.TurretFlows.HidePreview();
        zoomed = true;
    }

    private void Move(Vector3 position, float halfHeight, float farClip, float shadowDistance)
    {
        _cam.TweenPosition(position, ZoomTime);
        TweenHalfHeight(halfHeight, ZoomTime);
        Game.Current.Tweens.Start(_camera, farClip, ZoomTime, static camera => camera.FarClip, static (camera, value) => camera.FarClip = value, float.Lerp);
        Game.Current.Tweens.Start(_camera, shadowDistance, ZoomTime, static camera => camera.ShadowDistance, static (camera, value) => camera.ShadowDistance = value, float.Lerp);
    }

    /// <summary>Runs on real time, so that a pause cannot keep the input blocked.</summary>
    private void Scroll(Vector3 position)
    {
        InputCover.SetActive(true);
        _cam.TweenPosition(position, ScrollTime).OnRealTime();
        TweenHalfHeight(OverviewHalfHeight, ScrollTime).OnRealTime().Then(() => InputCover.SetActive(false));
    }

    private Tween TweenHalfHeight(float to, float seconds) => Game.Current.Tweens.Start(
        _camera, to, seconds, static camera => camera.HalfHeight, static (camera, value) => camera.HalfHeight = value, float.Lerp);
}
