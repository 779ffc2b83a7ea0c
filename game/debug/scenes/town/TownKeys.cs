/// <summary>
/// Keys that change the progress: Page Up and Page Down for the wave, G for 1000 gold, C for 100 crystals, H to advance the
/// clock by an hour, R to reload the town.
/// </summary>
public sealed class TownKeys : Component
{
    private static ProgressManager Progress => ProgressManager.Instance;

    protected override void OnUpdate()
    {
        Keyboard keys = Game.Current.Keyboard;
        if (keys.IsPressed(Key.PageUp))
            ChangeWave(1);
        if (keys.IsPressed(Key.PageDown))
            ChangeWave(-1);
        if (keys.IsPressed(Key.G))
            Progress.SetPlayerCoins(Progress.GetPlayerCoins() + 1000);
        if (keys.IsPressed(Key.C))
            Progress.SetPlayerCrystals(Progress.GetPlayerCrystals() + 100);
        if (keys.IsPressed(Key.H))
            Clock.DateShift += TimeSpan.FromHours(1);
        if (keys.IsPressed(Key.R))
            SceneLoader.Instance.LoadSceneAsync(SceneNames.Menu).Forget();
    }

    private static void ChangeWave(int change)
    {
        Progress.SetCurrentWave(Progress.GetCurrentWave() + change);
        MainMenu.Instance?.InitWaveInfo();
    }
}
