using static Window_DoubleConfiemationDialog;

namespace Tests.Town.Windows;

public class DialogTests
{
    private static readonly MessageData s_question = new("Question", "Really?", "Yes", "No"), s_confirmation = new("Confirmation", "Are you sure?", "Yes", "No");

    /// <summary>Each answer is a click on "yes" (y) or "no" (n). X closes the window.</summary>
    [Theory]
    [InlineData("", "y", "Yes")]
    [InlineData("", "n", "No")]
    [InlineData("n", "y", "Yes")]
    [InlineData("n", "ny", "No")]
    [InlineData("n", "nnny", "No")]
    [InlineData("n", "nny", "Yes")]
    [InlineData("yn", "ynnnyy", "Yes")]
    [InlineData("n", "nx", "cancelled")]
    [InlineData("", "x", "cancelled")]
    public void The_dialog_returns_the_confirmed_answer_to_its_question(string confirmed, string answers, string expected)
    {
        using var town = new RunningTown();
        Window_DoubleConfiemationDialog dialog = WindowManager.CreateWindowImmediate(WindowHandlers.DoubleConfirmationDialog);
        string? result = null;
        Ask().Forget();
        town.Game.Run(1);
        foreach (char answer in answers)
        {
            Assert.Null(result);
            bool isQuestion = dialog._yesNoPanel.IsActive;
            Button button = answer == 'x' ? dialog.CloseButton! : answer == 'y'
                ? (isQuestion ? dialog._yesButton : dialog._confirmYesButton)
                : isQuestion ? dialog._noButton : dialog._confirmNoButton;
            town.Click(button);
        }
        Assert.Equal(expected, result);

        async Task Ask()
        {
            try
            {
                result = $"{await dialog.Initialize(s_question, confirmed.Contains('y') ? s_confirmation : null, confirmed.Contains('n') ? s_confirmation : null)}";
            }
            catch (OperationCanceledException)
            {
                result = "cancelled";
            }
        }
    }

    [Fact]
    public void A_second_question_cancels_the_first_and_a_double_click_does_not_confirm()
    {
        using var town = new RunningTown();
        Window_DoubleConfiemationDialog dialog = WindowManager.CreateWindowImmediate(WindowHandlers.DoubleConfirmationDialog);
        Task<Result> first = dialog.Initialize(s_question), second = dialog.Initialize(s_question, s_confirmation);
        Assert.True(first.IsCanceled);
        town.Game.Run(1);
        town.Click(dialog._yesButton, wait: 0.06f);
        town.Click(dialog._confirmYesButton, wait: 1);
        Assert.False(second.IsCompleted);
        town.Click(dialog._confirmYesButton);
        Assert.True(second.IsCompletedSuccessfully);
    }

    [Fact]
    public void The_message_box_closes_with_its_button()
    {
        using var town = new RunningTown();
        Window_MessageBox box = WindowManager.CreateWindowImmediate(WindowHandlers.MessageBox);
        box.Initialize("Done");
        town.Game.Run(1);
        town.Click(box._ok, wait: 1);
        Assert.False(box.Exists());
    }

    [Fact]
    public void The_busy_overlay_hides_after_ten_seconds_also_in_a_pause()
    {
        using var town = new RunningTown();
        int hidden = 0;
        PurchaseFadeController.OnHide += () => hidden++;
        PauseStack.Pause(1);
        AdManager.StartRewardedVideo();
        town.Game.Run(6);
        AdManager.StartRewardedVideo();
        town.Game.Run(9.9f);
        Assert.Equal(0, hidden);
        town.Game.Run(0.2f);
        Assert.Equal(1, hidden);

        AdManager.StartRewardedVideo();
        Thread other = new(PurchaseFadeController.Hide);
        other.Start();
        other.Join();
        Assert.Equal(1, hidden);
        town.Game.RunFrames();
        PurchaseFadeController.Hide();
        Assert.Equal(2, hidden);
    }
}
