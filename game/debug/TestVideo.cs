/// <summary>A rewarded video without a picture. The busy overlay is shown until the test answers it.</summary>
public sealed class TestVideo : IRewardedVideo
{
    private Component? _caller;
    private Action<bool>? _callback;

    /// <summary>Ends every video immediately, as if it had been watched.</summary>
    public bool EndsAtOnce { get; init; }

    public bool isRewardedVideoReady { get; set; } = true;

    /// <summary>Number of requested videos.</summary>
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
    /// <param name="isWatched">True if the player has earned the reward.</param>
    public void Answer(bool isWatched)
    {
        Action<bool>? callback = _callback;
        _callback = null;
        PurchaseFadeController.Hide();
        if (_caller.Exists())
            callback?.Invoke(isWatched);
    }
}
