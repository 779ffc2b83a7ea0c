using System.Globalization;

/// <summary>
/// Controller of the first scene. Asks for the player's consent in regions where the law requires it, and then loads the
/// start-up scene. In other regions everything is allowed without a question.
/// </summary>
public sealed class GDPR : Component
{
    /// <summary>Key in the preferences. 0: the player was asked but has not answered. 1: answered.</summary>
    private const string SettledKey = "gdpr";

    /// <summary>Seconds between the answer and the next scene.</summary>
    private const float Delay = 0.3f;

    /// <summary>Regions in which the player is asked.</summary>
    private static readonly string[] Contry_EU =
    [
        "AT", "BE", "BG", "HU", "GB", "GR", "DE", "DK", "IT", "IE", "ES", "CY", "LU", "LV", "LT", "MT",
        "NL", "PT", "PL", "RO", "SI", "SK", "FR", "FI", "HR", "CZ", "SE", "EE", "IS", "LI", "NO",
    ];

    /// <summary>Covers the scene until it fades in.</summary>
    public required SceneObject TermsConditions_Panel { get; init; }

    public required SceneObject GDPR_Panel { get; init; }

    /// <summary>Background behind the panel.</summary>
    public required SceneObject GDPR_Background { get; init; }

    /// <summary>Parent of the buttons that open web pages.</summary>
    public required SceneObject PrivacyPanel_Panel { get; init; }

    public required SceneObject Logo { get; init; }

    /// <summary>Group of all controls.</summary>
    public required Group CanvasRaycaster { get; init; }

    public required Toggle toggle_Analytics { get; init; }
    public required Toggle toggle_Ads { get; init; }
    public required Toggle toggle_MediationAds { get; init; }

    /// <summary>Two-letter code of the player's region. Null if it is unknown.</summary>
    /// <remarks>Uses the language of the interface, because the culture for numbers is the same on every machine.</remarks>
    private static string? Region
    {
        get
        {
            try
            {
                return new RegionInfo(CultureInfo.CurrentUICulture.Name).TwoLetterISORegionName;
            }
            catch (ArgumentException)
            {
                return null;
            }
        }
    }

    public static void Build(SceneObject root)
    {
        root.Add(new Canvas());
        var raycaster = root.Add(new Group());
        DuskLandscape dusk = root.Dusk();
        SceneObject logo = dusk.Title();
        SceneObject background = dusk.Group("Background").Hidden();
        background.Panel(Theme.Veil);
        background.Logo(110).At(Side.Middle, 0, 412, 1400, 140);

        Image panel = dusk.Panel(Theme.Panel).At(Side.Middle, 0, -64, 1000, 760).Hidden();
        panel.Popping();
        Stack column = panel.Column(22).Fill(56, 36, 56, 152);
        column.Justify = 0.5f;
        column.Label(PrivacyPanel.Question, Theme.Title with { Size = 46 }, Side.Middle).Sized(height: 128);
        Stack rows = column.Column(14).Fitted();
        column.Label("You can change your mind in the settings.", Theme.Body, Side.Middle).Sized(height: 32);
        SceneObject links = column.Row().Sized(height: 64).Object;
        Stack answers = panel.Row().Wide(Side.Bottom, 44, 88, 56, 56);

        GDPR gdpr = root.Add(new GDPR
        {
            TermsConditions_Panel = root.Panel(new BoxStyle(Color.Black, Color.Black, 0)).Object,
            GDPR_Panel = panel.Object,
            GDPR_Background = background,
            PrivacyPanel_Panel = links,
            Logo = logo,
            CanvasRaycaster = raycaster,
            toggle_Analytics = rows.AnalyticsRow(),
            toggle_Ads = rows.AdsRow(),
            toggle_MediationAds = rows.MediationAdsRow(),
        });
        gdpr.TermsConditions_Panel.Add(new TermsAndConditions());
        answers.Button("Yes to all", gdpr.YesButton, ButtonStyle.Secondary).Sized(grow: 1);
        answers.Button("No to all", gdpr.NoButton, ButtonStyle.Secondary).Sized(grow: 1);
        answers.Button("Save my choice", gdpr.SubmitButton).Sized(grow: 1).WithKey(Key.Enter);
        AddLink("Privacy", Links.PRIVACY_POLICY, gdpr.PrivacyPolicyButton);
        AddLink("Terms", Links.TERMS_OF_USE, gdpr.TermsOfUseButton);
        AddLink("Opt out", Links.OPT_OUT, gdpr.FBOptOutButton);
        links.SetActive(links.Children.Count > 0);
        root.AddClickSounds();

        void AddLink(string text, string address, Action open)
        {
            if (address.Length > 0)
                links.Button(text, open, ButtonStyle.Secondary).Sized(grow: 1);
        }
    }

    public void YesButton() => Answer(true, true, true);

    public void NoButton() => Answer(false, false, false);

    public void SubmitButton() => Answer(toggle_Analytics.IsOn, toggle_Ads.IsOn, toggle_MediationAds.IsOn);

    public void PrivacyPolicyButton() => Links.Open(Links.PRIVACY_POLICY);

    public void FBOptOutButton() => Links.Open(Links.OPT_OUT);

    public void TermsOfUseButton() => Links.Open(Links.TERMS_OF_USE);

    public void LoadInitScene()
    {
        foreach (SceneObject part in (ReadOnlySpan<SceneObject>)[GDPR_Panel, GDPR_Background, PrivacyPanel_Panel])
            part.SetActive(false);
        Logo.SetActive(true);
        Game.Current.Scenes.Load(InitScenes.InitScene);
    }

    protected override void OnFirstFrame()
    {
        Status_Scene.Inst.Inspection_dataToglesGDPR();
        Preferences preferences = Game.Current.Preferences;
        if (preferences.GetInt(SettledKey) != 0)
            LoadInitScene();
        else if (preferences.Has(SettledKey) || Contry_EU.Contains(Region))
            Ask();
        else
            Answer(true, true, true);
    }

    private void Ask()
    {
        Game.Current.Preferences.SetInt(SettledKey, 0);     // asked again at the next start, in any region
        TermsConditions_Panel.SetActive(false);
        Logo.SetActive(false);
        GDPR_Background.SetActive(true);
        GDPR_Panel.Get<PopUpAnimation>()!.PopIN();
    }

    private void Answer(bool analytics, bool ads, bool mediationAds)
    {
        PrivacyPanel.SetGDPRAccess(analytics, ads, mediationAds);
        LoadInitSceneDelayed();
    }

    /// <summary>Loads the next scene after a delay, and ignores clicks until then.</summary>
    private void LoadInitSceneDelayed()
    {
        CanvasRaycaster.CatchesPointer = false;
        GDPR_Panel.Get<PopUpAnimation>()!.PopOUT(Delay);
        this.Invoke(Delay, LoadInitScene);
    }
}
