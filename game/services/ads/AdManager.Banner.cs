partial class AdManager
{
    private const float BannerRetryDelay = 25;

    private static bool s_isBannerLoaded;
    private static bool s_hasShownBanner;

    private IBanner? _banner;
    private Routine? _bannerRoutine;
    private bool _mustShowBanner;

    /// <summary>Size in canvas units.</summary>
    public Vector2 BanerSize { get; init; } = new(320, 50);

    /// <summary>Loads a new banner if the current one has been shown.</summary>
    public static void ForceRequestBanner()
    {
        if (!s_isBannerLoaded || !s_hasShownBanner)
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
        _banner?.Destroy();
        _banner = _service.CreateBanner(new Vector2((ConvertPixelsToDP(window.Width) - BanerSize.X) / 2, ConvertPixelsToDP(window.Height) - BanerSize.Y), BanerSize);
        _banner.Closed += Hide_Small_Baner;
        s_hasShownBanner = false;
        s_isBannerLoaded = await _banner.Load(GetAdRequest(AdType.Banner));
        if (s_isBannerLoaded)
            return;
        _bannerRoutine?.Stop();
        _bannerRoutine = this.Invoke(BannerRetryDelay, () => RequestSmallBanner_And_Load().Forget(this));
    }

    public void Show_Small_Banner()
    {
        if (!s_isBannerLoaded)
            return;
        _mustShowBanner = s_hasShownBanner = true;
        _banner?.Show();
    }

    public void Hide_Small_Baner()
    {
        if (!_mustShowBanner)
            return;
        _mustShowBanner = false;
        _banner?.Hide();
    }
}
