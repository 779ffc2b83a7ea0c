namespace Tests.Services;

public class RemoteConfigTests
{
    private readonly MemoryFolder _folder = new();

    [Theory]
    [InlineData("""{ "chosenMap": "3", "controlsType": "stick" }""", 3, Settings.ControlsType.Stick)]
    [InlineData("""{ "chosenMap": "many", "controlsType": "joystick" }""", 1, Settings.ControlsType.Tap)]
    [InlineData("{}", 1, Settings.ControlsType.Tap)]
    [InlineData(null, 1, Settings.ControlsType.Tap)]
    [InlineData("""{ "chosenMap": """, 2, Settings.ControlsType.Stick)]
    public void Missing_values_are_the_defaults_and_an_invalid_file_changes_nothing(string? text, int map, Settings.ControlsType controls)
    {
        _folder.Write("services.json", """{ "chosenMap": 2, "controlsType": "Stick" }""");
        using (HeadlessGame game = new(folder: _folder))
        {
            Start(game, new BackendComponents());
            game.Preferences.Flush();
        }
        _folder.Delete("services.json");
        if (text is not null)
            _folder.Write("services.json", text);

        using (HeadlessGame game = new(folder: _folder))
        {
            Start(game, new BackendComponents());
            Assert.Equal((map, controls), (RemoteConfigManager.GetInt("chosenMap", 1), RemoteConfigManager.GetEnum("controlsType", Settings.ControlsType.Tap)));
            Assert.Equal(text is null or [.., '}'], RemoteConfigManager.Loaded);
        }
    }

    [Fact]
    public void A_fetch_fails_after_15_seconds_but_a_late_result_is_still_used()
    {
        using HeadlessGame game = new();
        var answer = new TaskCompletionSource<IReadOnlyDictionary<string, string>>();
        RemoteConfigManager.Loaded = true;
        Start(game, new BackendComponents { Fetch = () => answer.Task });
        game.Run(seconds: 14.9f);
        Assert.True(RemoteConfigManager.Loaded);
        game.Run(seconds: 0.2f);
        Assert.False(RemoteConfigManager.Loaded);

        answer.SetResult(new Dictionary<string, string> { ["chosenMap"] = "4" });
        Assert.Equal((true, 4), (RemoteConfigManager.Loaded, RemoteConfigManager.GetInt("chosenMap", 1)));
    }

    private static void Start(HeadlessGame game, BackendComponents backend)
    {
        game.Scenes.Persistent.Add("Backend", o =>
        {
            o.Add(backend);
            o.Add(new RemoteConfigManager());
        });
        backend.Init();
    }
}
