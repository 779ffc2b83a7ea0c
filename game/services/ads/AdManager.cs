using System.Globalization;

/// <summary>Loads clips in advance, one rewarded video and one interstitial, and decides when they are shown.</summary>
public sealed partial class AdManager : Manager, IRewardedVideo
{
    /// <summary>Interstitials are shown between battle and town, rewarded videos at the player's request.</summary>
    public enum AdType { Interstitial = 10, RewardedVideo = 20, Banner = 30 }

    private const int DefaultTimerShowInter = 240, ShortestInterval = 61, LongestInterval = 129;
    private const float InterstitialRetryDelay = 30, RewardedVideoRetryDelay = 60;

    private static double m_Time;
    private static bool _isRewardedVideoReady;
    private static bool _isNeedToInvokeOnRewardVideoReady;

    private IAdService _service = null!;
    private IAd? interstitial;
    private IAd? rewardBasedVideo;
    private Action? _interstitialAdClosedCallback;
    private CallbacksInfo? _callbackInfo;
    private Tween? _rwTween;
    private bool _isInRewardedVideo;
    private bool _isVideoClosed;
    private bool _isVideoRewarded;

    static AdManager() => Statics.ResetWith(() =>
    {
        Instance = null;
        (m_Time, _isRewardedVideoReady, _isNeedToInvokeOnRewardVideoReady, _isBannerLoaded, _hasSeenBanner) = (0, false, false, false, false);
        (InterstitialsShowCount, RewardedAdsShowCount, RewardedAdsWatched) = (0, 0, 0);
        (OnRewardVideoReady, OnStartRewardedVideo) = (null, null);
    });

    /// <summary>Raised in the frame after a rewarded video has been loaded.</summary>
    public static event Action? OnRewardVideoReady;

    /// <summary>Raised when a rewarded video is about to be shown.</summary>
    public static event Action? OnStartRewardedVideo;

    /// <summary>Null until the managers are initialised, and in scenes without this manager.</summary>
    public static AdManager? Instance { get; private set; }

    public static int InterstitialsShowCount { get; set; }
    public static int RewardedAdsShowCount { get; set; }
    public static int RewardedAdsWatched { get; set; }

    public static bool IsRewardedVideoReady
    {
        get => _isRewardedVideoReady;
        set
        {
            _isRewardedVideoReady = value;
            _isNeedToInvokeOnRewardVideoReady |= value;
        }
    }

    /// <summary>Min seconds of game time between a clip and the next interstitial.</summary>
    public int TimerShowInter { get; set; } = DefaultTimerShowInter;

    bool IRewardedVideo.isRewardedVideoReady => IsRewardedVideoReady;

    public static void StartRewardedVideo() => Game.Current.Log.Raise(nameof(OnStartRewardedVideo), OnStartRewardedVideo);

    /// <summary>Shows a rewarded video. Replaces an earlier request whose callback has not been called yet.</summary>
    /// <param name="caller">If it is destroyed, the callback is not called.</param>
    /// <param name="callback">Gets whether the reward was earned. Called immediately with false if no video is loaded.</param>
    public static void ShowRewardedVideoWithCallback(Component caller, Action<bool> callback)
    {
        Instance!._callbackInfo = new CallbacksInfo(caller, callback);
        Instance.ShowRewardVideo();
    }

    void IRewardedVideo.ShowRewardedVideoWithCallback(Component caller, Action<bool> callback) => ShowRewardedVideoWithCallback(caller, callback);

    /// <summary>Shows the button if a video is ready. Otherwise hides it and subscribes the callback to <see cref="OnRewardVideoReady"/>.</summary>
    public static void HandleAdButton(SceneObject? buttonObject, Action onReadyCallback)
    {
        if (buttonObject.Exists())
            buttonObject.SetActive(IsRewardedVideoReady);
        if (IsRewardedVideoReady)
            return;
        OnRewardVideoReady -= onReadyCallback;
        OnRewardVideoReady += onReadyCallback;
    }

    public AdRequest GetAdRequest(AdType adType) => new(adType, Status_Scene.Inst.GetAcces_GDPR());

    public bool IsInterstitialAdReady() => interstitial is not null && Status_Scene.Inst.GetAcces_GDPR_MediationAds() && Clock.HasReached(m_Time + TimerShowInter);

    public void ResetInterstitialAdTimer() => m_Time = Clock.Now;

    /// <param name="onAdClosed">Called after the clip has closed. Not called if this method returns false.</param>
    public bool TryShowInterstitialAd(Action onAdClosed)
    {
        if (!IsInterstitialAdReady())
            return false;
        _interstitialAdClosedCallback = onAdClosed;
        ResetInterstitialAdTimer();
        InterstitialsShowCount++;
        interstitial!.Show();
        return true;
    }

    public void Request_Laod_new_Inter() => RequestInterstitial_And_Load().Forget(this);

    /// <summary>Shows the loaded video. If there is none, answers the pending request with false.</summary>
    public void ShowRewardVideo()
    {
        if (rewardBasedVideo is null)
        {
            AnswerRequest(isRewarded: false);
            return;
        }
        StartRewardedVideo();
        ResetInterstitialAdTimer();
        _isInRewardedVideo = true;
        rewardBasedVideo.Show(() =>
        {
            _isVideoRewarded = true;
            RewardedAdsWatched++;
            _isInRewardedVideo = false;
        });
    }

    /// <summary>Cancels the current video and loads another one.</summary>
    public void OnRewardedVideoCallbackFail()
    {
        if (!_isInRewardedVideo)
            return;
        _isInRewardedVideo = false;
        RequestRewardBasedVideo().Forget(this);
    }

    protected override void InitManager()
    {
        Instance = this;
        _service.SetMediationConsent(Status_Scene.Inst.GetAcces_GDPR_MediationAds());
        RequestAds().Forget(this);
        if (int.TryParse(ServicesFile.Get("interTime"), CultureInfo.InvariantCulture, out int interval) && interval is >= ShortestInterval and <= LongestInterval)
            TimerShowInter = interval;
    }

    /// <summary>Handles the events that the video has raised since the last frame.</summary>
    protected override void OnUpdate()
    {
        if (_isVideoClosed)
        {
            bool isRewarded = _isVideoRewarded;
            _isVideoClosed = _isVideoRewarded = _isInRewardedVideo = false;
            AnswerRequest(isRewarded);
        }
        if (_isNeedToInvokeOnRewardVideoReady)
        {
            _isNeedToInvokeOnRewardVideoReady = false;
            Game.Current.Log.Raise(nameof(OnRewardVideoReady), OnRewardVideoReady);
        }
    }

    private async Task RequestAds()
    {
        await _service.Initialize();
        this.InvokeAfterFrames(3, () => RequestRewardBasedVideo().Forget(this));
        this.InvokeAfterFrames(2, Request_Laod_new_Inter);
        ResetInterstitialAdTimer();
    }

    private async Task RequestInterstitial_And_Load()
    {
        interstitial?.Destroy();
        interstitial = null;
        _service.SetMediationConsent(Status_Scene.Inst.GetAcces_GDPR_MediationAds());
        interstitial = await _service.Load(GetAdRequest(AdType.Interstitial));
        if (interstitial is null)
        {
            Game.Current.Tweens.Call(this, InterstitialRetryDelay, Request_Laod_new_Inter).OnRealTime();
            return;
        }
        interstitial.Opened += Hide_Small_Baner;
        interstitial.FailedToShow += _ => EndInterstitial();
        interstitial.Closed += () =>
        {
            this.InvokeNextFrame(Hide_Small_Baner);
            EndInterstitial();
            Request_Laod_new_Inter();
        };
    }

    private void EndInterstitial()
    {
        Action? callback = _interstitialAdClosedCallback;
        _interstitialAdClosedCallback = null;
        Game.Current.Log.Raise(nameof(TryShowInterstitialAd), callback);
    }

    private async Task RequestRewardBasedVideo()
    {
        rewardBasedVideo?.Destroy();
        rewardBasedVideo = null;
        rewardBasedVideo = await _service.Load(GetAdRequest(AdType.RewardedVideo));
        if (rewardBasedVideo is null)
        {
            _rwTween?.Kill();
            _rwTween = Game.Current.Tweens.Call(this, RewardedVideoRetryDelay, () => RequestRewardBasedVideo().Forget(this)).OnRealTime();
            return;
        }
        rewardBasedVideo.Opened += () =>
        {
            Game.Current.Log.Info("HandleRewardBasedVideoOpened event received");
            RewardedAdsShowCount++;
            _isRewardedVideoReady = false;
        };
        rewardBasedVideo.Closed += () =>
        {
            Game.Current.Log.Info("HandleRewardBasedVideoClosed event received");
            EndRewardedVideo();
        };
        rewardBasedVideo.FailedToShow += error =>
        {
            Game.Current.Log.Info($"HandleRewardBasedVideoFailedToShow event received: {error}");
            EndRewardedVideo();
        };
        IsRewardedVideoReady = true;
    }

    private void EndRewardedVideo()
    {
        RequestRewardBasedVideo().Forget(this);
        _isInRewardedVideo = false;
        _isVideoClosed = true;
    }

    /// <summary>Removes the request first, because the callback may ask for the next video.</summary>
    private void AnswerRequest(bool isRewarded)
    {
        CallbacksInfo? request = _callbackInfo;
        _callbackInfo = null;
        if (request is not null && request.Caller.Exists())
            Game.Current.Log.Raise(nameof(ShowRewardedVideoWithCallback), request.Callback, isRewarded);
    }

    [Inject] private void Construct(IAdService service) => _service = service;

    private sealed record CallbacksInfo(Component Caller, Action<bool> Callback);
}
