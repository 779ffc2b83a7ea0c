/// <summary>Loaded video clip.</summary>
public interface IAd
{
    event Action? Opened;

    event Action? Closed;

    /// <summary>Raised with the reason if the clip could not be shown. It can be shown again.</summary>
    event Action<string>? FailedToShow;

    /// <param name="rewardEarned">Called before <see cref="Closed"/> if the player has watched the whole clip.</param>
    void Show(Action? rewardEarned = null);

    void Destroy();
}
