using System.Globalization;
using Tests.App;

namespace Tests.Services;

public sealed class ConsentTests : IDisposable
{
    private readonly CultureInfo _culture = CultureInfo.CurrentUICulture;
    private readonly MemoryFolder _folder = new();

    /// <param name="culture">Language and region of the interface.</param>
    /// <param name="zone">Time zone of the device.</param>
    /// <param name="stored">Value that an earlier start has stored. Null: none.</param>
    /// <param name="button">Button that the player presses. Null: no question is expected.</param>
    /// <param name="allowed">Expected permissions: analytics, rewarded clips, clips between battles.</param>
    [Theory]
    [InlineData("en-US", "America/New_York", null, null, "True True True")]
    [InlineData("en-US", "Europe/Berlin", null, "No to all", "False False False")]
    [InlineData("en-GB", "Europe/Istanbul", null, "No to all", "False False False")]
    [InlineData("", "UTC", null, null, "True True True")]
    [InlineData("de-DE", "UTC", null, "No to all", "False False False")]
    [InlineData("nb-NO", "UTC", null, "Yes to all", "True True True")]
    [InlineData("en-US", "UTC", 0, "Save my choice", "True False False")]
    [InlineData("de-DE", "UTC", 1, null, "True True True")]
    public void The_player_is_asked_once_in_regions_that_require_consent(string culture, string zone, int? stored, string? button, string allowed)
    {
        CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo(culture);
        using (HeadlessGame game = Start())
        {
            game.Dates.Zone = TimeZoneInfo.FindSystemTimeZoneById(zone);
            if (stored is { } value)
                game.Preferences.SetInt("gdpr", value);
            game.RunFrames();
            GDPR consent = game.Scenes.Active.Roots[0].Get<GDPR>()!;
            Assert.Equal(button is not null, consent.GDPR_Panel.IsActive);
            if (button is not null)
            {
                game.Run(seconds: 1);
                Assert.Equal(0, game.Preferences.GetInt("gdpr"));
                consent.toggle_Analytics.IsOn = true;
                consent.GDPR_Panel.AllInChildren<Button>().Single(one => one.Object.GetInChildren<Label>()!.Text == button).Click();
            }
            game.Run(seconds: 0.4f);
            Check(game);
            game.Preferences.Flush();
        }
        using (HeadlessGame game = Start())
        {
            game.RunFrames(3);
            Check(game);
        }

        void Check(HeadlessGame game)
        {
            Status_Scene status = Status_Scene.Inst;
            Assert.Equal("InitScene", game.Scenes.Active.Name);
            Assert.Equal(1, game.Preferences.GetInt("gdpr"));
            Assert.Equal(allowed, $"{status.GetAcces_AnalyticsGDPR()} {status.GetAcces_GDPR()} {status.GetAcces_GDPR_MediationAds()}");
        }
    }

    [Fact]
    public void European_time_zones_are_also_known_by_their_names_on_Windows()
    {
        CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo("en-US");
        foreach (TimeZoneInfo zone in TimeZoneInfo.GetSystemTimeZones().Where(zone => PlayerRegion.Find(zone) != "US"))
        {
            if (TimeZoneInfo.TryConvertIanaIdToWindowsId(zone.Id, out string? name))
                Assert.NotEqual((name, "US"), (name, PlayerRegion.Find(TimeZoneInfo.CreateCustomTimeZone(name, default, null, null))));
        }
    }

    public void Dispose() => CultureInfo.CurrentUICulture = _culture;

    private HeadlessGame Start()
    {
        HeadlessGame game = StartedGame.Begin(_folder);
        game.Scenes.Load(InitScenes.ConsentScene);
        return game;
    }
}
