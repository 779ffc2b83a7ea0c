/// <summary>Form where the player chooses what the game may do. Used by the settings and at the first start.</summary>
public sealed class PrivacyPanel : Component
{
    /// <summary>Key in the preferences. 0: the player was asked but has not answered. 1: answered.</summary>
    public const string SettledKey = "gdpr";

    public const string SubmitText = "Save my choice";

    /// <summary>Title of the form.</summary>
    public const string Question = "This game sends nothing anywhere.\nWhat may it do?";

    /// <summary>True: the toggles show the saved answers each time the panel opens, and can be submitted while they differ from them.</summary>
    public bool _loadToggles { get; init; }

    public required Toggle toggle_Analytics { get; init; }
    public required Toggle toggle_Ads { get; init; }
    public required Toggle toggle_MediationAds { get; init; }

    /// <summary>Parent of the buttons that open web pages.</summary>
    public required SceneObject Pages { get; init; }

    public required Button privacyButton { get; init; }
    public required Button termsButton { get; init; }
    public required Button optOutButton { get; init; }
    public required Button submitButton { get; init; }

    public static Template Template => Template.Of("Windows/Window-PrivacyPrefs.prefab", o =>
    {
        Image panel = o.Window("Privacy", 1000, 700);
        panel.Label(Question, Theme.Body, Side.Middle).Wide(Side.Top, 104, 70, 56, 56);
        Stack form = panel.Column(28).Fill(56, 184, 56, 152);
        form.Justify = 0.5f;
        Stack rows = form.Column(16).Sized(height: 240);
        Stack pages = form.Row().Sized(height: 64);
        Build(rows, pages, panel.Button(SubmitText).At(Side.Bottom, 0, 44, 320, 88), loadToggles: true);
        o.Add(new SimpleWindow { ShowDuration = 0.28f, ValueFade = 0.8f, CloseButton = panel.CloseCross() });
        o.AddClickSounds();
    });

    /// <summary>Adds the form to an object with its rows.</summary>
    /// <param name="rows">Column for the three toggles.</param>
    /// <param name="pages">Row for the buttons that open web pages. Hidden if there are no pages.</param>
    /// <param name="submit">Button that saves the answers.</param>
    /// <param name="loadToggles">See <see cref="_loadToggles"/>.</param>
    public static PrivacyPanel Build(Stack rows, Stack pages, Button submit, bool loadToggles) => rows.Object.Add(new PrivacyPanel
    {
        _loadToggles = loadToggles,
        toggle_Analytics = rows.SwitchRow(Icons.Info, "Write down how I play, in a file on this computer"),
        toggle_Ads = rows.SwitchRow(Icons.Lock, "In clips, show what I don't own yet"),
        toggle_MediationAds = rows.SwitchRow(Icons.Film, "Show short clips between battles"),
        Pages = pages.Object,
        privacyButton = pages.Button("Privacy policy", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1),
        termsButton = pages.Button("Terms of use", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1),
        optOutButton = pages.Button("Opt out", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1),
        submitButton = submit.WithKey(Key.Enter),
    });

    /// <summary>Saves the answers, and that the player has answered.</summary>
    public static void SetGDPRAccess(bool analytics, bool ads, bool mediationAds)
    {
        Status_Scene.Inst.SetAcces_AnalyticsGDPR(analytics);
        Status_Scene.Inst.SetAcces_GDPR(ads);
        Status_Scene.Inst.SetAcces_MediationAds(mediationAds);
        Game.Current.Preferences.SetInt(SettledKey, 1);
    }

    private static (bool Analytics, bool Ads, bool MediationAds) Saved =>
        (Status_Scene.Inst.GetAcces_AnalyticsGDPR(), Status_Scene.Inst.GetAcces_GDPR(), Status_Scene.Inst.GetAcces_GDPR_MediationAds());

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
        Pages.SetActive(Links.PRIVACY_POLICY.Length + Links.TERMS_OF_USE.Length + Links.OPT_OUT.Length > 0);
        if (_loadToggles)
            (toggle_Analytics.IsOn, toggle_Ads.IsOn, toggle_MediationAds.IsOn) = Saved;
    }

    protected override void OnUpdate()
    {
        if (_loadToggles)
            submitButton.IsInteractable = (toggle_Analytics.IsOn, toggle_Ads.IsOn, toggle_MediationAds.IsOn) != Saved;
    }

    private void Listen(Button button, Action action)
    {
        button.Clicked += action;
        UntilHidden(() => button.Clicked -= action);
    }
}
