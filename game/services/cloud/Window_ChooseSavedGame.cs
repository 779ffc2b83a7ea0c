/// <summary>Window where the player selects one of two saved games and confirms the choice.</summary>
public sealed class Window_ChooseSavedGame : DuskmereWindowBase
{
    private const float Width = 1200, Height = 700;

    public required ChooseSavedGame_SavedGamePresenter[] _presenters { get; init; }
    public required ChooseSavedGame_SavedGamePresenter_Confirmation[] _presentersConfirmaton { get; init; }
    public required Button _confirm { get; init; }
    public required Button _cancel { get; init; }
    public required SceneObject _mainPanel { get; init; }
    public required SceneObject _confirmPanel { get; init; }

    private TaskCompletionSource<SavedGameData>? _completer;
    private TaskCompletionSource<bool>? _confirmationCompleter;

    public enum Icon { None = 0, Phone = 1, Cloud = 2 }

    public static Template Template => Template.Of("Windows/Window-ChooseSavedGame.prefab", o =>
    {
        Image panel = o.Window("", Width, Height);
        SceneObject main = BuildPanel(panel, "Which progress do you want to keep?"), confirmation = BuildPanel(panel, "Keep this progress?");
        confirmation.Label("The other one stays in the save folder, under \"replaced\".", Theme.Body, Side.Middle).Wide(Side.Bottom, 140, 32);
        Stack buttons = confirmation.Row(24).Wide(Side.Bottom, 40, 84, 200, 200);
        o.Add(new Window_ChooseSavedGame
        {
            _mainPanel = main,
            _presenters = [ChooseSavedGame_SavedGamePresenter.Build(main, Side.Left), ChooseSavedGame_SavedGamePresenter.Build(main, Side.Right)],
            _confirmPanel = confirmation,
            _presentersConfirmaton =
            [
                ChooseSavedGame_SavedGamePresenter_Confirmation.Build(confirmation, Side.Left),
                ChooseSavedGame_SavedGamePresenter_Confirmation.Build(confirmation, Side.Right),
            ],
            _confirm = buttons.Button("Keep it").Sized(grow: 1),
            _cancel = buttons.Button("Cancel", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1),
            CloseButton = panel.CloseCross(),
        });
        o.AddClickSounds();
    });

    /// <summary>Returns the selected and confirmed game. Closing the window cancels the task.</summary>
    public async Task<SavedGameData> ChooseSavedGame(SavedGameData first, SavedGameData second)
    {
        while (true)
        {
            _completer?.TrySetCanceled();
            _completer = new TaskCompletionSource<SavedGameData>();
            Show(_mainPanel, _confirmPanel);
            _presenters[0].Present(first, Select, first.IsLatest);
            _presenters[1].Present(second, Select, second.IsLatest);
            _presentersConfirmaton[0].Present(first, null, animated: false);
            _presentersConfirmaton[1].Present(second, null, animated: false);
            SavedGameData picked = await _completer.Task;

            _presentersConfirmaton[0].Select(first.Id == picked.Id);
            _presentersConfirmaton[1].Select(second.Id == picked.Id);
            _confirmationCompleter?.TrySetCanceled();
            _confirmationCompleter = new TaskCompletionSource<bool>();
            Show(_confirmPanel, _mainPanel);
            if (!await _confirmationCompleter.Task)
                continue;
            Close();
            return picked;
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _confirm.Clicked += () => _confirmationCompleter?.TrySetResult(true);
        _cancel.Clicked += () => _confirmationCompleter?.TrySetResult(false);
        Closing += _ =>
        {
            _completer?.TrySetCanceled();
            _confirmationCompleter?.TrySetCanceled();
        };
    }

    private static SceneObject BuildPanel(Image panel, string title)
    {
        SceneObject part = panel.Group(title).Fill();
        part.Label(title, Theme.Title, Side.Middle).Wide(Side.Top, 32, 60, 112, 112).SmallestSize = 30;
        return part;
    }

    private static void Show(SceneObject shown, SceneObject hidden)
    {
        hidden.SetActive(false);
        shown.SetActive(true);
    }

    private void Select(SavedGameData obj) => _completer?.TrySetResult(obj);

    /// <param name="Title">Name of the place where the game is stored.</param>
    /// <param name="TotalPlayedTime">Played time of the game.</param>
    /// <param name="Data">Progress as text.</param>
    /// <param name="Icon">Icon of the place where the game is stored.</param>
    /// <param name="IsLatest">True: the game was played last. An animation recommends it.</param>
    public readonly record struct SavedGameData(string Title, TimeSpan TotalPlayedTime, string Data, Icon Icon, bool IsLatest)
    {
        public int Id { get; } = Guid.NewGuid().GetHashCode();
    }
}
