/// <summary>Windows and messages of the services, over the real town.</summary>
public sealed class ServicesScene : TownSceneBase
{
    public override IEnumerable<View> Views =>
    [
        new("clip", 4, () => Then(() => AdManager.ShowRewardedVideoWithCallback(Menu, _ => { }))),
        new("chooser", 4, () => Then(() => Choose(picked: null).Forget())),
        new("chooser-confirmation", 4, () => Then(() => Choose(picked: 1).Forget())),
        new("restore", 4, () => Then(() => CloudStorageAutosaver.AskToRestore().Forget())),
        new("consent", 4, () => Then(() => AskForConsent(""))),
        new("consent-links", 4, () => Then(() => AskForConsent("https://example.com/"))),
        new("rating", 4, () => Then(() => WindowManager.CreateWindowAsync(WindowHandlers.RateUs).Forget())),
    ];

    protected override Task Open()
    {
        ManagersStarter.StartClips();
        return Towns.Open(wave: 11, gold: 500, crystals: 29);
    }

    /// <param name="page">Address of the web pages, or an empty text.</param>
    private static void AskForConsent(string page)
    {
        string[] links = [nameof(Links.PRIVACY_POLICY), nameof(Links.TERMS_OF_USE), nameof(Links.OPT_OUT)];
        ServicesFile.Values = links.ToDictionary(link => link, _ => page);
        Game.Current.Preferences.SetInt(PrivacyPanel.SettledKey, 0);
        Game.Current.Scenes.Load(InitScenes.ConsentScene);
    }

    /// <param name="picked">Card that the player has clicked.</param>
    private static async Task Choose(int? picked)
    {
        Window_ChooseSavedGame window = await WindowManager.CreateWindowAsync(WindowHandlers.ChooseSavedGame);
        window.ChooseSavedGame(
            new("On this computer", new TimeSpan(3, 4, 12, 0), "", Window_ChooseSavedGame.Icon.Phone, IsLatest: false),
            new("In the save folder", new TimeSpan(12, 21, 5, 0), "", Window_ChooseSavedGame.Icon.Cloud, IsLatest: true)).Forget(window);
        if (picked is { } card)
            window._presenters[card]._button.Click();
    }
}
