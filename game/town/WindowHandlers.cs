/// <summary>Handlers of all windows that can be opened from several places.</summary>
public static class WindowHandlers
{
    public static IWindowHandler<SettingsPanel> Settings { get; } = Of<SettingsPanel>("Windows/Window-Settings.prefab");
    public static IWindowHandler<CannonNotEnoughPanel> NotEnought { get; } = Of<CannonNotEnoughPanel>("Windows/Window-NotEnought.prefab");
    public static IWindowHandler<ConquerLevelInfoWindow> ConquerLevelInfo { get; } = Of<ConquerLevelInfoWindow>("Windows/Window-Conquer-LevelInfo.prefab");

    public static IWindowHandler<ConquerCapturedBaseInfoWindow> ConquerCapturedBaseInfo { get; } =
        Of<ConquerCapturedBaseInfoWindow>("Windows/Window-Conquer-BaseInfo.prefab");

    public static IWindowHandler<ConquerCollectAllWindow> ConquerCollectAll { get; } = Of<ConquerCollectAllWindow>("Windows/Window-Conquer-CollectAll.prefab");

    public static IWindowHandler<Window_MessageBox> MessageBox { get; } = Of<Window_MessageBox>("Windows/Window-MessageBox.prefab");
    public static IWindowHandler<Window_DoubleConfiemationDialog> DoubleConfirmationDialog { get; } = Of<Window_DoubleConfiemationDialog>("Windows/Window-DoubleConfirmationDialog.prefab");
    public static IWindowHandler<RewardPanel> DoubleReward { get; } = Of<RewardPanel>("Windows/Window-DoubleReward.prefab");
    public static IWindowHandler<FinalRewardPanel> FinalReward { get; } = Of<FinalRewardPanel>("Windows/Window-FinalReward.prefab");
    public static IWindowHandler<DailyRewardPanel> DailyRewards { get; } = Of<DailyRewardPanel>("Windows/Window-DailyRewards.prefab");
    public static IWindowHandler<CrystalShopPanel> Donate { get; } = Of<CrystalShopPanel>("Windows/Window-Donate.prefab");

    public static IWindowHandler<AWindowBase> PrivacyPrefs { get; } = Of<AWindowBase>("Windows/Window-PrivacyPrefs.prefab");
    public static IWindowHandler<AboutUsPanel> AboutUs { get; } = Of<AboutUsPanel>("Windows/Window-AboutUs.prefab");
    public static IWindowHandler<Window_WaveProgress> WaveProgress { get; } = Of<Window_WaveProgress>("Windows/Window-WaveProgress.prefab");
    public static IWindowHandler<Window_RateUs> RateUs { get; } = Of<Window_RateUs>("Windows/Window-RateUs.prefab");
    public static IWindowHandler<Window_ChooseSavedGame> ChooseSavedGame { get; } = Of<Window_ChooseSavedGame>("Windows/Window-ChooseSavedGame.prefab");

    private static TWindowHandler<T> Of<T>(string address) where T : AWindowBase => new(address);
}
