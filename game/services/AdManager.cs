// Stand-in until the outside services exist

/// <summary>Announces rewarded videos.</summary>
public static class AdManager
{
    static AdManager() => Statics.ResetWith(() => OnStartRewardedVideo = null);

    /// <summary>Raised when a rewarded video is about to be shown.</summary>
    public static event Action? OnStartRewardedVideo;

    public static void StartRewardedVideo() => Game.Current.Log.Raise(nameof(OnStartRewardedVideo), OnStartRewardedVideo);
}
