/// <summary>Window with a question, two answers, and an optional confirmation of either answer.</summary>
public sealed class Window_DoubleConfiemationDialog : DuskmereWindowBase
{
    public required Label _titleLabel { get; init; }
    public required Label _messageLabel { get; init; }
    public required Label _yesLabel { get; init; }
    public required Label _noLabel { get; init; }
    public required Label _confirmYesLabel { get; init; }
    public required Label _confirmNoLabel { get; init; }
    public required Button _yesButton { get; init; }
    public required Button _noButton { get; init; }
    public required Button _confirmYesButton { get; init; }
    public required Button _confirmNoButton { get; init; }
    public required SceneObject _yesNoPanel { get; init; }
    public required SceneObject _confirmPanel { get; init; }

    private TaskCompletionSource<Result>? _completer;

    public enum Result { Yes = 0, No = 1 }

    public static Template Template => Template.Of("Windows/Window-DoubleConfirmationDialog.prefab", o =>
    {
        Image panel = o.Window("", 900, 500);
        Label title = panel.Label("", Theme.Title, Side.Middle).Wide(Side.Top, 36, 60, 112, 112);
        title.SmallestSize = 30;
        Label message = panel.Label("", Theme.Strong with { Size = 30, Color = Theme.TextSoft }, Side.Middle).Fill(56, 116, 56, 156);
        message.Wraps = true;
        (SceneObject question, Button yes, Button no) = BuildAnswers(panel, "Question");
        (SceneObject confirmation, Button confirmYes, Button confirmNo) = BuildAnswers(panel, "Confirmation");
        o.Add(new Window_DoubleConfiemationDialog
        {
            _titleLabel = title, _messageLabel = message,
            _yesNoPanel = question, _yesButton = yes, _yesLabel = LabelOf(yes), _noButton = no, _noLabel = LabelOf(no),
            _confirmPanel = confirmation, _confirmYesButton = confirmYes, _confirmYesLabel = LabelOf(confirmYes),
            _confirmNoButton = confirmNo, _confirmNoLabel = LabelOf(confirmNo),
            CloseButton = panel.CloseCross(),
        });
        o.AddClickSounds();
    });

    /// <summary>Repeats the question until the player has answered and confirmed. Closing or replacing the window cancels it.</summary>
    /// <param name="mainData">Texts of the question.</param>
    /// <param name="confirmYes">Texts of the confirmation of "yes". Null: no confirmation.</param>
    /// <param name="confirmNo">Texts of the confirmation of "no". Null: no confirmation.</param>
    /// <returns>The answer to the question.</returns>
    public async Task<Result> Initialize(MessageData mainData, MessageData? confirmYes = null, MessageData? confirmNo = null)
    {
        _completer?.TrySetCanceled();
        while (true)
        {
            SetMainPanel(mainData);
            Result result = await Answer();
            MessageData? confirmation = result == Result.Yes ? confirmYes : confirmNo;
            if (confirmation is null)
                return result;
            SetConfirmationPanel(confirmation);
            if (await Answer() == Result.Yes)
                return result;
        }
    }

    public void SetMainPanel(MessageData data) => Show(data, _yesLabel, _noLabel, _yesNoPanel, _confirmPanel);

    public void SetConfirmationPanel(MessageData data) => Show(data, _confirmYesLabel, _confirmNoLabel, _confirmPanel, _yesNoPanel);

    protected override void OnCreated()
    {
        base.OnCreated();
        _yesButton.Clicked += () => _completer?.TrySetResult(Result.Yes);
        _noButton.Clicked += () => _completer?.TrySetResult(Result.No);
        _confirmYesButton.Clicked += () => _completer?.TrySetResult(Result.Yes);
        _confirmNoButton.Clicked += () => _completer?.TrySetResult(Result.No);
        Closing += _ => _completer?.TrySetCanceled();
    }

    private static (SceneObject Panel, Button Yes, Button No) BuildAnswers(Image panel, string name)
    {
        Stack row = panel.Row(24).Named(name).Wide(Side.Bottom, 44, 88, 44, 44);
        return (row.Object, BuildAnswer(row, ButtonStyle.Primary), BuildAnswer(row, ButtonStyle.Secondary));
    }

    private static Button BuildAnswer(Stack row, ButtonStyle style)
    {
        Button button = row.Button("", buttonStyle: style).Sized(grow: 1);
        LabelOf(button).SmallestSize = 20;
        return button;
    }

    private static Label LabelOf(Button button) => button.Object.GetInChildren<Label>(withInactive: true)!;

    private Task<Result> Answer()
    {
        _completer = new TaskCompletionSource<Result>();
        return _completer.Task;
    }

    private void Show(MessageData data, Label yes, Label no, SceneObject shown, SceneObject hidden)
    {
        _titleLabel.Text = data.Title;
        _messageLabel.Text = data.Message;
        yes.Text = data.Yes;
        no.Text = data.No;
        hidden.SetActive(false);
        shown.SetActive(true);
    }

    /// <param name="Title">Title of the window.</param>
    /// <param name="Message">The question.</param>
    /// <param name="Yes">Text of the first button.</param>
    /// <param name="No">Text of the second button.</param>
    public sealed record MessageData(string Title, string Message, string Yes, string No);
}
