using System.Text.Json;
using Tests.App;

namespace Tests.Services;

public class AnalyticsTests
{
    private readonly MemoryFolder _folder = new();

    [Fact]
    public void Events_are_written_in_order_and_first_times_only_once()
    {
        using (HeadlessGame game = new(folder: _folder))
        {
            AnalyticsEvents.Levels.level_start(10);         // before the file can be written
            AnalyticsEvents.Levels.level_up(10);
            AnalyticsEvents.Shop.buy_skill_1st();
            Start(game);
            AnalyticsEvents.Shop.buy_skill_1st();
            game.Preferences.Flush();
        }
        using (HeadlessGame game = new(folder: _folder))
        {
            Start(game);
            AnalyticsEvents.Levels.level_up(10);
            AnalyticsEvents.Levels.level_up(15);
        }
        Assert.Equal(
            ["""level_start {"level_name":"10"}""", """level_up {"level":10}""", "level_10_complete {}", "buy_skill_1st {}", """level_up {"level":10}""", """level_up {"level":15}"""],
            Events);
    }

    [Fact]
    public void Without_consent_there_is_no_file()
    {
        using HeadlessGame game = new(folder: _folder);
        AnalyticsEvents.Levels.level_start(1);
        Status_Scene.Inst.SetAcces_AnalyticsGDPR(false);
        Start(game);
        AnalyticsEvents.Levels.level_end(1);
        Assert.False(_folder.Has("events.jsonl"));
    }

    [Fact]
    public void A_file_that_reaches_a_megabyte_is_renamed_and_replaces_the_older_one()
    {
        _folder.Write("events.jsonl", new string('x', 1_048_500));
        using HeadlessGame game = new(folder: _folder);
        Start(game);
        AnalyticsEvents.Levels.level_start(1);
        AnalyticsEvents.Levels.level_end(1);
        Assert.StartsWith("xxx", _folder.Read("events.old.jsonl"));
        Assert.Equal("""level_end {"level_name":"1"}""", Assert.Single(Events));
    }

    [Fact]
    public void All_settings_are_sent_once()
    {
        using HeadlessGame game = StartedGame.InMenu(_folder);
        SettingsManager settings = SettingsManager.Instance;
        (settings.RenderScale, settings.RenderResolution) = (0.5f, 1);
        settings.SetMusicSetting(false);
        settings.SetChosenMap(2);
        settings.SetChosenBullet(3);
        settings.SetJoystickControlls((int)Settings.ControlsType.Stick);
        AnalyticsEvents.Settings.SendSettings();
        AnalyticsEvents.Settings.SendSettings();
        Assert.Equal(
        [
            "music_off {}", "sounds_on {}", """background {"bg_id":2}""", """bullets {"bullet_id":3}""", "damage_numbers_off {}", "enemy_hp_bar_on {}",
            "virtual_joystick {}", "render_scale_05 {}", "resolution_1 {}", "shadows_on {}",
        ], Events);
    }

    /// <summary>Name and parameters of each line.</summary>
    private IEnumerable<string> Events => _folder.Read("events.jsonl").Split('\n', StringSplitOptions.RemoveEmptyEntries)
        .Select(line => JsonDocument.Parse(line).RootElement).Select(line => $"{line.GetProperty("name")} {line.GetProperty("parameters").GetRawText()}");

    private static void Start(HeadlessGame game)
    {
        game.Scenes.Persistent.Add("Backend", o =>
        {
            o.Add(new BackendComponents());
            o.Add(new AnalyticsSender());
        }).Get<BackendComponents>()!.Init();
    }
}
