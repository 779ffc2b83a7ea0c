using System.Reflection;

/// <summary>
/// All windows of the town. Keys: those of <see cref="TownKeys"/>; V completes the rewarded video, B cancels it.
/// </summary>
public sealed class TownWindowsScene : TownSceneBase
{
    private readonly TestVideo _video = new();

    public override IEnumerable<View> Views =>
    [
        Of("settings", () => Create(WindowHandlers.Settings)),
        Of("settings-links", () => CreateWithLinks(WindowHandlers.Settings)),
        Of("privacy", () => Create(WindowHandlers.PrivacyPrefs)),
        Of("privacy-links", () => CreateWithLinks(WindowHandlers.PrivacyPrefs)),
        Of("about", () => Create(WindowHandlers.AboutUs)),
        Of("about-links", () => CreateWithLinks(WindowHandlers.AboutUs)),
        Of("track", () => Create(WindowHandlers.WaveProgress)),
        Of("track-end", () =>
        {
            ProgressManager.Instance.SetCurrentWave(55);
            Window_WaveProgress.LevelCompleted(12_345);
            ProgressManager.Instance.SetCurrentWave(58);
            return Create(WindowHandlers.WaveProgress);
        }),
        Of("message", async () => (await Create(WindowHandlers.MessageBox)).Initialize("No internet connection. Please check your settings.")),
        Of("question", async () => Ask(await Create(WindowHandlers.DoubleConfirmationDialog))),
        Of("gold", () => RewardPanel.Give(ItemReward.RewardType.Gold, 1219, canDouble: true)),
        Of("crystals", () => RewardPanel.Give(ItemReward.RewardType.Crystal, 15, canDouble: false)),
        Of("doubled", () => Create(WindowHandlers.FinalReward)),
        Of("days", () => Create(WindowHandlers.DailyRewards)),
        Of("days-later", () =>
        {
            DailyRewardsCache cache = Game.Current.Scenes.Persistent.Container.Get<PlayerCache>().DailyRewardsCache;
            cache.CurrentDay.Value = 15;
            cache.ClaimedToday.Value = true;
            DeviceTimeManager.Instance.DailyRewardClaimed();
            return Create(WindowHandlers.DailyRewards);
        }),
        Of("shop", () => CrystalShopPanel.Open()),
        Of("shop-gold", async () => (await CrystalShopPanel.Open()).ScrollToGold()),
        Of("shop-without-crystals", async () => (await CrystalShopPanel.Open()).BuyGold(1600, 30)),
        Of("shop-with-crystal-gift", async () =>
        {
            ProgressManager.Instance.DailyRewardClaimed();
            DeviceTimeManager.Instance.DailyRewardClaimed();
            (await CrystalShopPanel.Open()).BuyGold(1600, 30);
        }),
        Of("busy", () =>
        {
            AdManager.StartRewardedVideo();
            return Task.CompletedTask;
        }),
    ];

    /// <summary>Opens all windows and clicks all their buttons.</summary>
    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Until(() => IsOpen);
        Game.Current.Window.Closing += static closing => closing.Cancel();         // one of the buttons ends the game
        foreach (PropertyInfo property in typeof(WindowHandlers).GetProperties())
        {
            IWindowHandler<AWindowBase> handler = ((IWindowHandler)property.GetValue(null)!).AsBase();
            AWindowBase window = WindowManager.CreateWindowImmediate(handler);
            yield return Wait.RealSeconds(0.5f);
            Check(window.IsOpened, $"{property.Name} opens.");
            foreach (Button button in window.Object.AllInChildren<Button>())
            {
                if (!button.Exists() || !button.Object.IsActive)
                    continue;
                button.Click();
                _video.Answer(isWatched: true);
                yield return Wait.RealSeconds(0.1f);
            }
            while (WindowManager.Utility.IsAnyWindowOpened)
            {
                WindowManager.Utility.TopmostWindow!.Close();
                yield return Wait.NextFrame;
            }
        }
    }

    protected override Task Open()
    {
        Game.Current.Scenes.Persistent.Add("Video keys", o => o.Add(new Keys { Video = _video }));
        return Towns.Open(wave: 11, gold: 500, crystals: 29, _video);
    }

    private static Task<T> Create<T>(IWindowHandler<T> handler) where T : AWindowBase => WindowManager.CreateWindowAsync(handler);

    /// <summary>Opens a window with buttons for web pages.</summary>
    private static Task CreateWithLinks<T>(IWindowHandler<T> handler) where T : AWindowBase
    {
        const string Page = "https://example.com/";
        string[] links = [nameof(Links.PRIVACY_POLICY), nameof(Links.TERMS_OF_USE), nameof(Links.OPT_OUT), nameof(Links.OUR_GAMES), nameof(Links.RATE_US)];
        ServicesFile.Values = links.ToDictionary(link => link, _ => Page);
        return Create(handler);
    }

    private static void Ask(Window_DoubleConfiemationDialog dialog) => dialog.Initialize(
        new("A save has been found!", "Do you want to go on with it?", "Restore", "No, Thanks"),
        confirmNo: new("Are you sure?", "The saved progress will be replaced by a new game.", "Yes", "Cancel")).Forget(dialog);

    private View Of(string name, Func<Task> open) => new(name, 3, () => Then(() => open().Forget()));

    private sealed class Keys : Component
    {
        public required TestVideo Video { get; init; }

        protected override void OnUpdate()
        {
            if (Game.Current.Keyboard.IsPressed(Key.V))
                Video.Answer(isWatched: true);
            if (Game.Current.Keyboard.IsPressed(Key.B))
                Video.Answer(isWatched: false);
        }
    }
}
