/// <summary>Shows a film that the player is rewarded for. Where none is bound, none is offered.</summary>
public interface IRewardedVideo
{
    bool isRewardedVideoReady { get; }

    /// <param name="caller">It is not called back once it is gone.</param>
    /// <param name="callback">Told whether the reward has been earned.</param>
    void ShowRewardedVideoWithCallback(Component caller, Action<bool> callback);
}
