using Tests.App;

namespace Tests.Services;

public class RatingTests
{
    private const string Page = "https://example.com/duskmere";

    /// <param name="level">Wave of the last battle.</param>
    [Theory]
    [InlineData(1, LevelResult.Win, false)]
    [InlineData(7, LevelResult.Win, true)]
    [InlineData(7, LevelResult.Lost, false)]
    [InlineData(10, LevelResult.Win, false)]
    [InlineData(17, LevelResult.Win, false)]
    [InlineData(30, LevelResult.Win, true)]
    public void The_player_is_asked_after_some_victories(int level, LevelResult result, bool isAsked)
    {
        using HeadlessGame game = InTownAfter(level, result);
        Assert.Equal(isAsked, Window is not null);
    }

    [Theory]
    [InlineData("No", Page, "")]
    [InlineData("Yes", Page, $"True {Page}")]
    [InlineData("Yes", "file:///usr/bin/true", "")]
    public void Only_the_answer_yes_is_stored_and_opens_a_web_page(string answer, string address, string opened)
    {
        using HeadlessGame game = InTownAfter(7, LevelResult.Win, address);
        IObservableProperty<bool> isRated = game.Scenes.Persistent.Container.Get<PlayerCache>().RateUsCache.RateUsClicked;
        string openedPage = "";
        Links.Browser = page => openedPage = $"{isRated.Value} {page}";
        (answer == "Yes" ? Window!._yes : Window!._no).Click();
        game.Run(seconds: 1);
        Assert.Null(Window);
        Assert.Equal((answer == "Yes", opened), (isRated.Value, openedPage));
    }

    [Fact]
    public void Without_a_web_page_no_rating_is_requested()
    {
        using HeadlessGame game = InTownAfter(7, LevelResult.Win, page: "");
        Assert.Null(Window);
    }

    private static Window_RateUs? Window => WindowManager.Utility.GetWindowIfOpened(WindowHandlers.RateUs);

    private static HeadlessGame InTownAfter(int level, LevelResult result, string page = Page)
    {
        HeadlessGame game = StartedGame.InMenu();
        ServicesFile.Values = new Dictionary<string, string> { [nameof(Links.RATE_US)] = page };
        var loader = game.Scenes.Persistent.Container.Get<ISceneLoader>();
        loader.AddBindingsToNextScene(() => new LevelResults(level, result)).LoadSceneAsync("MainScene").Forget();
        game.RunFrames(5);
        game.RunUntilUncovered("MainScene");
        game.Run(seconds: 1);
        return game;
    }
}
