/// <summary>Rewarded video without a picture. The busy overlay is shown until somebody answers it.</summary>
public sealed class TestVideo : IRewardedVideo
{
    private Component? _caller;
    private Action<bool>? _callback;

    /// <summary>Every video ends at once, watched to its end.</summary>
    public bool EndsAtOnce { get; init; }

    public bool isRewardedVideoReady { get; set; } = true;

    /// <summary>Number of videos that were asked for.</summary>
    public int Count { get; private set; }

    public void ShowRewardedVideoWithCallback(Component caller, Action<bool> callback)
    {
        Count++;
        (_caller, _callback) = (caller, callback);
        AdManager.StartRewardedVideo();
        if (EndsAtOnce)
            Answer(isWatched: true);
    }

    /// <summary>Ends the video.</summary>
    /// <param name="isWatched">To its end: the player has earned the reward.</param>
    public void Answer(bool isWatched)
    {
        Action<bool>? callback = _callback;
        _callback = null;
        PurchaseFadeController.Hide();
        if (_caller.Exists())
            callback?.Invoke(isWatched);
    }
}
