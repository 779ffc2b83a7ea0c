namespace Orvane.IngameDebug;

/// <summary>Row of a command: its button, a lamp for toggles, and a text field for commands with an argument.</summary>
public sealed class DebugCommandPresenter : Component
{
    private const float InputWidth = 272;

    private static readonly TextStyle s_text = Theme.Strong with { Size = 22 };
    private static readonly BoxStyle s_lamp = new(Theme.Growth, Theme.Growth, 99) { ShadowColor = Theme.Growth.Fade(0.6f), ShadowBlur = 10, IsGlow = true };

    private DebugCombandBase? _command;

    public required Label _label { get; init; }
    public required Button _button { get; init; }

    /// <summary>Background of the lamp. Only visible for toggles.</summary>
    public required SceneObject _togglePresenterParent { get; init; }

    /// <summary>Lit part of the lamp.</summary>
    public required SceneObject _togglePresenterValue { get; init; }

    public required TextField _input { get; init; }

    internal static Template Template => Template.Of("debug-panel/command", o =>
    {
        o.Add(new Area());
        o.Add(new Stack { Gap = 8 });
        Button button = o.Button("", buttonStyle: ButtonStyle.Secondary, style: s_text).Sized(grow: 1);
        Image lamp = o.Panel(Theme.Track).Sized(40, 40);
        TextField input = o.TextField().Sized(InputWidth);
        input.Style = s_text with { Size = 20 };
        o.Add(new DebugCommandPresenter
        {
            _label = button.Object.GetInChildren<Label>(withInactive: true)!,
            _button = button,
            _togglePresenterParent = lamp.Object,
            _togglePresenterValue = lamp.Panel(s_lamp).Fill(8, 8, 8, 8).Object,
            _input = input,
        });
    });

    /// <param name="command">Command to show. Null: none.</param>
    public void Present(DebugCombandBase? command)
    {
        Unsubscribe();
        _command = command;
        if (command is null)
            return;

        command.NameChanged += ShowName;
        ShowName(command);

        var toggle = command as ToggleDebugCommband;
        _togglePresenterParent.SetActive(toggle is not null);
        if (toggle is not null)
        {
            toggle.ValueChanged += ShowState;
            ShowState(toggle);
        }

        var input = command as InputDebugCommand;
        _input.Object.SetActive(input is not null);
        if (input is not null)
        {
            _input.Hint = input.Hint;
            input.ValueChanged += ShowText;
            ShowText(input);
        }
    }

    protected override void OnCreated()
    {
        _button.Clicked += () =>
        {
            _input.StopListening();     // Otherwise the field would receive the key that closes the panel.
            _command?.Execute();
        };
        _input.Changed += text => (_command as InputDebugCommand)?.SetValueWithutNotify(text);
    }

    protected override void OnRemoved() => Unsubscribe();

    private void ShowName(DebugCombandBase command) => _label.Text = command.Name;

    private void ShowState(ToggleDebugCommband command) => _togglePresenterValue.SetActive(command.Value);

    private void ShowText(InputDebugCommand command) => _input.Text = command.Value ?? "";

    private void Unsubscribe()
    {
        _command?.NameChanged -= ShowName;
        (_command as ToggleDebugCommband)?.ValueChanged -= ShowState;
        (_command as InputDebugCommand)?.ValueChanged -= ShowText;
    }
}
