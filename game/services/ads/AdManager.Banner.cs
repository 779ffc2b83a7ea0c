partial class AdManager
{
    private const float BannerRetryDelay = 25;

    private static bool _isBannerLoaded;
    private static bool _hasSeenBanner;

    private IBanner? bannerView;
    private Routine? bannerLoadRoutine;
    private bool status_ShowSmallBanner;

    /// <summary>Size in canvas units.</summary>
    public Vector2 BanerSize { get; init; } = new(320, 50);

    /// <summary>Loads a new banner if the current one has been shown.</summary>
    public static void ForceRequestBanner()
    {
        if (!_isBannerLoaded || !_hasSeenBanner)
            return;
        Instance!.Hide_Small_Baner();
        Instance.RequestSmallBanner_And_Load().Forget(Instance);
    }

    /// <summary>Converts pixels to canvas units.</summary>
    public static float ConvertPixelsToDP(float pixels)
    {
        GameWindow window = Game.Current.Window;
        return pixels / MathF.Min(window.Width / 1920f, window.Height / 1080f);
    }

    /// <summary>Loads a banner for the centre of the lower edge, without showing it.</summary>
    public async Task RequestSmallBanner_And_Load()
    {
        GameWindow window = Game.Current.Window;
        bannerView?.Destroy();
        bannerView = _service.CreateBanner(new Vector2((ConvertPixelsToDP(window.Width) - BanerSize.X) / 2, ConvertPixelsToDP(window.Height) - BanerSize.Y), BanerSize);
        bannerView.Closed += Hide_Small_Baner;
        _hasSeenBanner = false;
        _isBannerLoaded = await bannerView.Load(GetAdRequest(AdType.Banner));
        if (_isBannerLoaded)
            return;
        bannerLoadRoutine?.Stop();
        bannerLoadRoutine = this.Invoke(BannerRetryDelay, () => RequestSmallBanner_And_Load().Forget(this));
    }

    public void Show_Small_Banner()
    {
        if (!_isBannerLoaded)
            return;
        status_ShowSmallBanner = _hasSeenBanner = true;
        bannerView?.Show();
    }

    public void Hide_Small_Baner()
    {
        if (!status_ShowSmallBanner)
            return;
        status_ShowSmallBanner = false;
        bannerView?.Hide();
    }
}
