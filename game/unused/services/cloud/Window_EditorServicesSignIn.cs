/// <summary>Window that asks a developer whether to sign in.</summary>
public sealed class Window_EditorServicesSignIn : DuskmereWindowBase
{
    public required Button _yesButton { get; init; }
    public required Button _noButton { get; init; }

    /// <summary>
    /// Null until the first SignIn, so clicks and closing before that have no effect.
    /// </summary>
    private TaskCompletionSource<Result>? _completer;

    public enum Result { Yes = 0, No = 1 }

    public static Template Template => Template.Of("Windows/Window-EditorServicesSignIn.prefab", o =>
    {
        Image panel = o.Window("Sign in?", 800, 320);
        Stack buttons = panel.Row(24).Wide(Side.Bottom, 44, 88, 44, 44);
        o.Add(new Window_EditorServicesSignIn
        {
            _yesButton = buttons.Button("Yes").Sized(grow: 1),
            _noButton = buttons.Button("No", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1),
        });
        o.AddClickSounds();
    });

    public Task<Result> SignIn()
    {
        // A repeated call cancels the earlier request, whose awaiter would otherwise wait forever.
        _completer?.TrySetCanceled();
        _completer = new TaskCompletionSource<Result>();
        return _completer.Task;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The handlers read the field when clicked, so they answer the latest request. The Try
        // methods make a second click harmless.
        _yesButton.Clicked += () => _completer?.TrySetResult(Result.Yes);
        _noButton.Clicked += () => _completer?.TrySetResult(Result.No);
        // Closing without an answer cancels the task; after an answer the task is already complete
        // and keeps its result.
        Closing += _ => _completer?.TrySetCanceled();
    }
}
