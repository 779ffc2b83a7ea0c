namespace Tests.Services;

public class ServicesFileTests
{
    [Theory]
    [InlineData(null, true, "")]
    [InlineData("""{ "RATE_US": "https://example.com/", "interTime": 90, }""", true, "https://example.com/")]
    [InlineData("""{ "RATE_US": "https://exa""", false, "")]
    [InlineData("[]", false, "")]
    public async Task A_file_that_cannot_be_read_is_a_failure_and_a_missing_one_is_not(string? text, bool succeeds, string link)
    {
        var folder = new MemoryFolder();
        if (text is not null)
            folder.Write("services.json", text);
        using var game = new HeadlessGame(PlatformsFactory.BindPlatforms, folder);
        var warnings = new List<string>();
        game.Log.Written += (level, message) => warnings.AddRange(level == LogLevel.Warning ? [message] : []);

        Task<InitializeResult> start = PlatformsFactory.InitializeAsync();
        Assert.False(start.IsCompleted);
        game.RunFrames();
        Assert.Equal((succeeds, succeeds), ((await start).Success, warnings.Count == 0));
        Assert.Equal(link, Links.RATE_US);
    }
}
