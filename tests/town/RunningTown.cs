namespace Tests.Town;

/// <summary>The real town scene without a window, controlled with mouse and keys.</summary>
/// <param name="wave">Current wave. The button to the town appears at wave 5.</param>
/// <param name="gold">Gold of the player.</param>
/// <param name="crystals">Crystals of the player.</param>
/// <param name="prepare">Changes save and settings before the town opens.</param>
/// <param name="video">Shows rewarded videos. Null: none are offered.</param>
public sealed class RunningTown(int wave = 6, int gold = 0, int crystals = 0, Action? prepare = null, IRewardedVideo? video = null) : RunningScene(() =>
{
    prepare?.Invoke();
    return Towns.Open(wave, gold, crystals, video);
})
{
    public static MainMenu Menu => MainMenu.Instance!;

    public static MainMenuPanels Panels => MainMenuPanels.Instance!;
}
