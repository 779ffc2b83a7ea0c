/// <summary>Panel where the player chooses what external services may do.</summary>
public sealed class PrivacyPanel : Component
{
    /// <summary>Title of all panels that ask for consent.</summary>
    public const string Question = "This game sends nothing anywhere.\nWhat may it do?";

    /// <summary>True: the toggles show the saved answers each time the panel opens.</summary>
    public bool _loadToggles { get; init; }

    public required Toggle toggle_Analytics { get; init; }
    public required Toggle toggle_Ads { get; init; }
    public required Toggle toggle_MediationAds { get; init; }
    public required Button privacyButton { get; init; }
    public required Button termsButton { get; init; }
    public required Button optOutButton { get; init; }
    public required Button submitButton { get; init; }

    public static Template Template => Template.Of("Windows/Window-PrivacyPrefs.prefab", o =>
    {
        Image panel = o.Window("Privacy", 1000, 700);
        panel.Label(Question, Theme.Body, Side.Middle).Wide(Side.Top, 104, 70, 56, 56);
        Stack rows = panel.Column(16).Wide(Side.Top, 190, 240, 56, 56);
        Stack pages = panel.Row().Wide(Side.Bottom, 160, 64, 56, 56);
        panel.Object.Add(new PrivacyPanel
        {
            _loadToggles = true,
            toggle_Analytics = rows.AnalyticsRow(),
            toggle_Ads = rows.AdsRow(),
            toggle_MediationAds = rows.MediationAdsRow(),
            privacyButton = pages.Button("Privacy policy", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1),
            termsButton = pages.Button("Terms of use", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1),
            optOutButton = pages.Button("Opt out", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1),
            submitButton = panel.Button("Save my choice").At(Side.Bottom, 0, 44, 320, 88).WithKey(Key.Enter),
        });
        o.Add(new SimpleWindow { ShowDuration = 0.28f, ValueFade = 0.8f, CloseButton = panel.CloseCross() });
        o.AddClickSounds();
    });

    /// <summary>Saves the answers, and that the player has answered.</summary>
    public static void SetGDPRAccess(bool analytics, bool ads, bool mediationAds)
    {
        Status_Scene.Inst.SetAcces_AnalyticsGDPR(analytics);
        Status_Scene.Inst.SetAcces_GDPR(ads);
        Status_Scene.Inst.SetAcces_MediationAds(mediationAds);
        Game.Current.Preferences.SetInt("gdpr", 1);
    }

    public void SubmitButton() => SetGDPRAccess(toggle_Analytics.IsOn, toggle_Ads.IsOn, toggle_MediationAds.IsOn);

    public void PrivacyPolicyButton() => Links.Open(Links.PRIVACY_POLICY);

    public void TermsOfUseButton() => Links.Open(Links.TERMS_OF_USE);

    public void FBOptOutButton() => Links.Open(Links.OPT_OUT);

    protected override void OnShown()
    {
        Listen(submitButton, SubmitButton);
        Listen(privacyButton, PrivacyPolicyButton);
        Listen(termsButton, TermsOfUseButton);
        Listen(optOutButton, FBOptOutButton);
        privacyButton.Object.SetActive(Links.PRIVACY_POLICY.Length > 0);
        termsButton.Object.SetActive(Links.TERMS_OF_USE.Length > 0);
        optOutButton.Object.SetActive(Links.OPT_OUT.Length > 0);
        if (!_loadToggles)
            return;
        toggle_Analytics.IsOn = Status_Scene.Inst.GetAcces_AnalyticsGDPR();
        toggle_Ads.IsOn = Status_Scene.Inst.GetAcces_GDPR();
        toggle_MediationAds.IsOn = Status_Scene.Inst.GetAcces_GDPR_MediationAds();
    }

    private void Listen(Button button, Action action)
    {
        button.Clicked += action;
        UntilHidden(() => button.Clicked -= action);
    }
}
