/// <summary>Shows videos that the player is rewarded for. Without a binding, no video is offered.</summary>
public interface IRewardedVideo
{
    bool isRewardedVideoReady { get; }

    /// <param name="caller">If it is destroyed, the callback is not called.</param>
    /// <param name="callback">Gets whether the reward was earned.</param>
    void ShowRewardedVideoWithCallback(Component caller, Action<bool> callback);
}
