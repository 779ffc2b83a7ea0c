/// <summary>Window with the game's version and links to its web pages.</summary>
public sealed class AboutUsPanel : DuskmereWindowBase
{
    private const float HeightWithoutLinks = 400, LinkHeight = 72;

    public required Image Frame { get; init; }
    public required Label versionText { get; init; }
    public required Button ourGamesButton { get; init; }
    public required Button rateTheGameButton { get; init; }
    public required Button privacyPolicyButton { get; init; }

    public static Template Template => Template.Of("Windows/Window-AboutUs.prefab", o =>
    {
        Image panel = o.Window("About", 700, HeightWithoutLinks);
        Stack column = panel.Column(12).Fill(56, 108, 56, 36);
        column.Justify = 0.5f;
        column.Group("Sign").Sized(height: 116).Picture(TitlePicture.WindowIcon).At(Side.Middle, 0, 0, 116, 116);
        column.Label("Duskmere", Theme.Heading, Side.Middle).Sized(height: 44);
        o.Add(new AboutUsPanel
        {
            Frame = panel,
            versionText = column.Label("", Theme.Body, Side.Middle).Sized(height: 46),
            ourGamesButton = column.Button("Our games", buttonStyle: ButtonStyle.Secondary).Sized(height: 60),
            rateTheGameButton = column.Button("Rate the game", buttonStyle: ButtonStyle.Secondary).Sized(height: 60),
            privacyPolicyButton = column.Button("Privacy policy", buttonStyle: ButtonStyle.Secondary).Sized(height: 60),
            CloseButton = panel.CloseCross(),
        });
        o.AddClickSounds();
    });

    public void OurGamesButton() => Links.Open(Links.OUR_GAMES);

    public void RateTheGameButton()
    {
        Links.Open(Links.RATE_US);
        AnalyticsEvents.RateUs.rate_us_info();
    }

    public void PrivacyPolicyButton() => Links.Open(Links.PRIVACY_POLICY);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        versionText.Text = $"Version:{typeof(AboutUsPanel).Assembly.GetName().Version!.ToString(3)}";
        ourGamesButton.Clicked += OurGamesButton;
        rateTheGameButton.Clicked += RateTheGameButton;
        privacyPolicyButton.Clicked += PrivacyPolicyButton;
        (Button Button, string Address)[] links = [(ourGamesButton, Links.OUR_GAMES), (rateTheGameButton, Links.RATE_US), (privacyPolicyButton, Links.PRIVACY_POLICY)];
        foreach ((Button button, string address) in links)
            button.Object.SetActive(address.Length > 0);
        Frame.At(Side.Middle, 0, 0, 700, HeightWithoutLinks + (LinkHeight * links.Count(link => link.Address.Length > 0)));
    }
}
