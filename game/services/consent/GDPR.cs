/// <summary>
/// Controller of the first scene. Asks for the player's consent in regions where the law requires it, and then loads the
/// start-up scene. In other regions everything is allowed without a question.
/// </summary>
public sealed class GDPR : Component
{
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

    /// <summary>The form with the toggles and links.</summary>
    public required PrivacyPanel Form { get; init; }

    public required SceneObject Logo { get; init; }

    /// <summary>Group of all controls.</summary>
    public required Group CanvasRaycaster { get; init; }

    public Toggle toggle_Analytics => Form.toggle_Analytics;
    public Toggle toggle_Ads => Form.toggle_Ads;
    public Toggle toggle_MediationAds => Form.toggle_MediationAds;

    /// <summary>Parent of the buttons that open web pages.</summary>
    public SceneObject PrivacyPanel_Panel => Form.Pages;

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
        Stack pages = column.Row().Sized(height: 64);
        Stack answers = panel.Row().Wide(Side.Bottom, 44, 88, 56, 56);
        Button yes = answers.Button("Yes to all", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1);
        Button no = answers.Button("No to all", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1);

        GDPR gdpr = root.Add(new GDPR
        {
            TermsConditions_Panel = root.Panel(new BoxStyle(Color.Black, Color.Black, 0)).Object,
            GDPR_Panel = panel.Object,
            GDPR_Background = background,
            Form = PrivacyPanel.Build(rows, pages, answers.Button(PrivacyPanel.SubmitText).Sized(grow: 1), loadToggles: false),
            Logo = logo,
            CanvasRaycaster = raycaster,
        });
        gdpr.TermsConditions_Panel.Add(new TermsAndConditions());
        yes.Clicked += gdpr.YesButton;
        no.Clicked += gdpr.NoButton;
        gdpr.Form.submitButton.Clicked += gdpr.LoadInitSceneDelayed;        // the form saves the answers
        root.AddClickSounds();
    }

    public void YesButton() => Answer(true, true, true);

    public void NoButton() => Answer(false, false, false);

    public void SubmitButton() => Form.submitButton.Click();

    public void PrivacyPolicyButton() => Form.PrivacyPolicyButton();

    public void FBOptOutButton() => Form.FBOptOutButton();

    public void TermsOfUseButton() => Form.TermsOfUseButton();

    public void LoadInitScene()
    {
        GDPR_Panel.SetActive(false);
        GDPR_Background.SetActive(false);
        Logo.SetActive(true);
        Game.Current.Scenes.Load(InitScenes.InitScene);
    }

    protected override void OnFirstFrame()
    {
        Status_Scene.Inst.Inspection_dataToglesGDPR();
        Preferences preferences = Game.Current.Preferences;
        if (preferences.GetInt(PrivacyPanel.SettledKey) != 0)
            LoadInitScene();
        else if (preferences.Has(PrivacyPanel.SettledKey) || Contry_EU.Contains(PlayerRegion.Find(Clock.TimeZone)))
            Ask();
        else
            Answer(true, true, true);
    }

    private void Ask()
    {
        Game.Current.Preferences.SetInt(PrivacyPanel.SettledKey, 0);     // asked again at the next start, in any region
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
