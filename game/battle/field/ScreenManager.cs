/// <summary>Visible area of the ground. Nothing outside it is aimed at or damaged.</summary>
public sealed class ScreenManager : SceneSingleton<ScreenManager>
{
    private const float CameraDistance = 120, FarClip = 150, MaxCastDistance = 300, OffScreenMargin = 2;
    private const float MinRatio = 4 / 3f, MaxRatio = 43 / 18f;         // 43:18 is the widest of the screens sold as 21:9

    /// <summary>Fixed area, as x and z. Null: the ground that the camera shows.</summary>
    public Rect? Area { get; init; }

    /// <summary>Margin around the visible ground that still counts as on screen.</summary>
    public float offset { get; init; } = 1;

    /// <summary>Height that the picture shows above the field, where tall enemies would otherwise be cut off. Measured in the plane of the picture.</summary>
    public float Headroom { get; init; }

    private Vector3 _botLeft, _botRight, _topRight, _topLeft, _midCenter, _quarterMid;
    private Vector3 _pictureMin, _pictureMax;           // corners of the visible ground, which is larger than the field because of the headroom
    private Camera _cam = null!;

    /// <summary>Topmost parent of the camera.</summary>
    private SceneObject Rig
    {
        get
        {
            SceneObject rig = _cam.Object;
            while (rig.Parent is { } above)
                rig = above;
            return rig;
        }
    }

    public Vector3 TopLeft() => _topLeft;

    public Vector3 TopRight() => _topRight;

    public Vector3 BotLeft() => _botLeft;

    public Vector3 BotRight() => _botRight;

    public Vector3 MidCenter() => _midCenter;

    public Vector3 QuarterMid() => _quarterMid;

    public float LeftX() => _botLeft.X;

    public float RightX() => _topRight.X;

    public float BotZ() => _botLeft.Z;

    public float TopZ() => _topRight.Z;

    public Vector3 TopMid() => new(_midCenter.X, GroundPlane.Height, TopZ());

    public Vector3 BotMid() => new(_midCenter.X, GroundPlane.Height, BotZ());

    public Vector3 LeftMid() => new(LeftX(), GroundPlane.Height, _midCenter.Z);

    public Vector3 RightMid() => new(RightX(), GroundPlane.Height, _midCenter.Z);

    public Vector3 OffsetToQuarter() => new(Vector3.Distance(_midCenter, _quarterMid), 0, 0);

    public bool IsOnScreen(Vector3 objPos) =>
        objPos.X > _pictureMin.X - offset && objPos.X < _pictureMax.X + offset && objPos.Z > _pictureMin.Z - offset && objPos.Z < _pictureMax.Z + offset;

    /// <summary>Returns true beyond a wider margin. Positions between the two margins are neither on nor off screen.</summary>
    public bool IsOffScreen(Vector3 objPos) =>
        objPos.X < _pictureMin.X - OffScreenMargin || objPos.X > _pictureMax.X + OffScreenMargin
        || objPos.Z < _pictureMin.Z - OffScreenMargin || objPos.Z > _pictureMax.Z + OffScreenMargin;

    /// <summary>Returns the closest visible position.</summary>
    public Vector3 KeepOnScreen(Vector3 position) =>
        new(Math.Clamp(position.X, LeftX(), RightX()), position.Y, Math.Clamp(position.Z, BotZ(), TopZ()));

    /// <summary>False if the window's ratio has changed since the start of the battle, which adds bars beside the picture.</summary>
    public static bool FitsWindow => Game.Current.Window.Ratio == WantedRatio;

    public static float WantedRatio =>
        Math.Clamp((float)Game.Current.Window.FullWidth / Game.Current.Window.FullHeight, MinRatio, MaxRatio);

    public void UpdateEdges()
    {
        GameWindow window = Game.Current.Window;
        int width = window.Width, height = window.Height;
        Measure(0, 0, ref _botLeft);
        Measure(width, 0, ref _botRight);
        Measure(width, height, ref _topRight);
        Measure(0, height, ref _topLeft);
        Measure(width / 2, height / 2, ref _midCenter);
        Measure(width / 4, height / 2, ref _quarterMid);
    }

    protected override void OnBecameInstance()
    {
        if (Area is { } area)
        {
            SetEdges(area);
            return;
        }
        _cam = Camera.Main ?? throw new InvalidOperationException("The battlefield has no camera.");
        KeepRatio();
        MoveCameraBack();
        UpdateEdges();
        _cam.HalfHeight += Headroom / 2;
        Rig.Transform.Position += _cam.Transform.Up * (Headroom / 2);
        Measure(0, 0, ref _pictureMin);
        Measure(Game.Current.Window.Width, Game.Current.Window.Height, ref _pictureMax);
    }

    private void SetEdges(Rect area)
    {
        _botLeft = new Vector3(area.Min.X, GroundPlane.Height, area.Min.Y);
        _topRight = new Vector3(area.Max.X, GroundPlane.Height, area.Max.Y);
        _botRight = _botLeft with { X = area.Max.X };
        _topLeft = _topRight with { X = area.Min.X };
        _midCenter = (_botLeft + _topRight) / 2;
        _quarterMid = (_midCenter + _midCenter with { X = area.Min.X }) / 2;
        (_pictureMin, _pictureMax) = (_botLeft, _topRight);
    }

    /// <summary>Fixes the picture's ratio for this scene, because the field is measured only once.</summary>
    private void KeepRatio()
    {
        GameWindow window = Game.Current.Window;
        window.Ratio = WantedRatio;
        UntilRemoved(() => window.Ratio = null);
    }

    /// <summary>Moves the camera back until it shows everything above the ground, and limits its range to just below the ground.</summary>
    private void MoveCameraBack()
    {
        if (!FindGround(Game.Current.Window.Width / 2, Game.Current.Window.Height / 2, out CastHit hit))
            return;
        Rig.Transform.Position = hit.Point - (_cam.Transform.Forward * CameraDistance);
        _cam.FarClip = FarClip;
    }

    /// <summary>Sets a point to the ground below a pixel. Keeps the old point if there is no ground.</summary>
    private void Measure(int x, int y, ref Vector3 point)
    {
        if (FindGround(x, y, out CastHit hit))
            point = hit.Point;
    }

    private bool FindGround(int x, int y, out CastHit hit) => Game.Current.Colliders.CastRay(
        _cam.ToWorld(new Vector2(x, y)), _cam.Transform.Forward, MaxCastDistance, LayerMask.Of(Layers.Ground), out hit);
}
