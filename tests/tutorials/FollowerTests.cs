using Tests.App.Tutorials;

namespace Tests.Tutorials;

public sealed class FollowerTests : IDisposable
{
    private readonly HeadlessGame _game = new(BootstrapInstaller.Install);
    private readonly Button _first, _second;

    public FollowerTests()
    {
        SceneObject root = Template.Of("interface", o => o.Add(new Canvas())).Instantiate();
        _first = root.Button("First").At(Side.Left, 100, 0, 300, 100);
        _second = root.Button("Second").Named("Second").At(Side.Right, 100, 0, 300, 100);
        Follower.Add();
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Follower_presses_the_shown_button_and_then_the_only_remaining_one()
    {
        string pressed = "";
        using SampleTutorial tutorial = PointAtSecond();
        _second.Clicked += () => pressed += "second ";
        _first.Clicked += () =>
        {
            pressed += "first ";
            _first.IsInteractable = false;
        };
        _game.Run(2);
        Assert.Empty(pressed);

        Task run = tutorial.Begin();
        _game.Run(3);
        Assert.True(run.IsCompletedSuccessfully);
        Assert.Equal("second first ", pressed);
    }

    [Theory]
    [InlineData("locked", "Second lies there")]
    [InlineData("covered", "Cover lies there")]
    [InlineData("off the screen", "Nothing can be pressed there")]
    public void Follower_fails_if_the_shown_button_cannot_be_pressed(string how, string reason)
    {
        using SampleTutorial tutorial = PointAtSecond();
        tutorial.Begin();
        switch (how)
        {
            case "locked": _second.IsInteractable = false; break;
            case "covered": _second.Object.Parent!.Panel(Theme.Plate).Named("Cover").CatchesPointer = true; break;
            case "off the screen": _second.Area.AnchoredPosition += new Vector2(800, 0); break;
        }
        string message = Assert.Throws<LoggedErrorException>(() => _game.Run(15)).Message;
        tutorial.CancelTutorial();
        _game.RunFrames();
        Assert.Contains(reason, message, StringComparison.Ordinal);
    }

    private SampleTutorial PointAtSecond() => new(async tutorial =>
    {
        tutorial.PointObject(_second);
        await tutorial.WaitForButtonPressed(_second);
    });
}
