/// <summary>Covers the screen and blocks clicks while a rewarded video starts.</summary>
public sealed class PurchaseFadeController : Manager
{
    /// <summary>Seconds after which the overlay hides itself.</summary>
    public const int TIMEOUT_TIME = 10;

    private const float TurnDuration = 1;
    private const int SortingOrder = 6000;

    /// <summary>Eight dots with decreasing opacity.</summary>
    private static readonly Icon s_busySign = new("Busy", sheet =>
    {
        for (int i = 0; i < 8; i++)
        {
            Vector2 direction = Vector2.Transform(Vector2.UnitY, Matrix3x2.CreateRotation(i * MathF.PI / 4));
            sheet.Fill(p => Shapes.Circle(p, 50 + (36 * direction.X), 50 + (36 * direction.Y), 10 - (i * 0.6f)), Color.White.Fade(1 - (i * 0.11f)));
        }
    });

    private static PurchaseFadeController? _instance;
    private static bool _isVisible;

    public required Canvas Canvas { get; init; }
    public required Area LoadingImage { get; init; }

    private Tween? _animationTween;
    private Tween? _timeoutTween;
    private Quaternion _cachedRotation;

    static PurchaseFadeController() => Statics.ResetWith(() => (_instance, _isVisible, OnHide) = (null, false, null));

    /// <summary>Raised after the overlay has been hidden.</summary>
    public static event Action? OnHide;

    public static void Build(SceneObject o)
    {
        SceneObject layer = o.AddChild("Overlay", _ => { });
        Canvas canvas = layer.Add(new Canvas { SortingLayer = "UI", SortingOrder = SortingOrder });
        layer.Panel(Theme.Veil).CatchesPointer = true;
        Image sign = layer.Picture(s_busySign).At(Side.Middle, 0, 0, 120, 120);
        o.Add(new PurchaseFadeController { Canvas = canvas, LoadingImage = sign.Object.Get<Area>()! });
    }

    /// <summary>Hides the overlay. Can be called from any thread.</summary>
    public static void Hide() => FromAsyncThread.RunInMainThread(() =>
    {
        if (!_isVisible)
            return;
        _isVisible = false;
        if (!_instance.Exists())
            return;
        _instance.Canvas.Object.SetActive(false);
        Game.Current.Log.Raise(nameof(OnHide), OnHide);
    });

    /// <summary>For a button on the overlay, which has none yet.</summary>
    public void HideButton() => Hide();

    public void DebugShow() => Show();

    /// <summary>Shows the overlay, and restarts its time limit in real time.</summary>
    public void Show()
    {
        _isVisible = true;
        Canvas.Object.SetActive(true);
        LoadingImage.Transform.LocalRotation = _cachedRotation;
        _animationTween?.Kill();
        _timeoutTween?.Kill();
        _timeoutTween = Game.Current.Tweens.Call(this, TIMEOUT_TIME, Hide).OnRealTime();
        Turn();
    }

    protected override void OnCreated()
    {
        Canvas.Object.SetActive(false);
        _cachedRotation = LoadingImage.Transform.LocalRotation;
    }

    protected override void InitManager()
    {
        _instance = this;
        AdManager.OnStartRewardedVideo += Show;
        UntilRemoved(() => AdManager.OnStartRewardedVideo -= Show);
    }

    /// <summary>Rotates the sign by half a turn per second.</summary>
    private void Turn()
    {
        Quaternion start = LoadingImage.Transform.LocalRotation;
        _animationTween = Game.Current.Tweens.Start(this, TurnDuration, share =>
            LoadingImage.Transform.LocalRotation = start * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.PI * share)).Eased(Ease.Linear).OnRealTime().Then(Turn);
    }
}
