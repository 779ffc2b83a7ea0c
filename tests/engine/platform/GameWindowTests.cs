namespace Engine.Tests.Platform;

public sealed class GameWindowTests
{
    [Fact]
    public void Handlers_are_called_for_every_real_change_and_can_cancel_the_closing()
    {
        using var game = new HeadlessGame();
        GameWindow window = game.Window;
        List<string> journal = [];
        window.Resized += changed => journal.Add($"{changed.Width} x {changed.Height}");
        window.FocusChanged += isFocused => journal.Add($"focus {isFocused}");
        window.Closing += CancelOnce;
        window.Closed += _ => journal.Add("closed");

        window.Resize(800, 600);
        window.Resize(0, 0);            // minimised
        window.SetFocus(false);
        window.SetFocus(false);
        window.RequestClose();
        Assert.False(window.IsClosed);
        window.RequestClose();
        window.Close();
        Assert.Equal(["800 x 600", "focus False", "held up", "closed"], journal);

        void CancelOnce(Closing closing)
        {
            closing.Cancel();
            journal.Add("held up");
            window.Closing -= CancelOnce;
        }
    }
}
