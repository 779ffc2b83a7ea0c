namespace Orvane.IngameDebug;

/// <summary>One message of the console page.</summary>
public sealed class LogPresenter : Component
{
    private static readonly TextStyle s_text = new(FontWeight.Medium, 20, Color.White);

    public required Label Label { get; init; }
    public required Button _button { get; init; }

    public event Action<LogPresenter>? Clicked;

    public string Message
    {
        get => Label.Text;
        set
        {
            Label.Text = value;
            // Measured once: in a list that did it itself, a hundred messages would take a millisecond of every frame.
            Label.Area.Relayout();
            Object.Get<Area>()!.SizeDelta = new Vector2(0, MathF.Max(MinHeight, Label.Measure().Y));
        }
    }

    /// <summary>Colours the message.</summary>
    public LogLevel LogType
    {
        get;
        set
        {
            field = value;
            Label.Color = value switch
            {
                LogLevel.Error => Color.Rgb(0xFF0000),
                LogLevel.Warning => Color.Rgb(0xFFEB04),
                _ => Color.White,
            };
        }
    }

    /// <summary>Where the message came from. Empty if that is not known.</summary>
    public string StackTrace => Trace.ToString()!;

    /// <summary>A text, or a stack trace, which becomes one only when somebody wants to read it.</summary>
    internal object Trace { get; set; } = "";

    /// <summary>A short text can still be clicked over this height.</summary>
    internal float MinHeight { get; set; }

    internal static Template Template => Template.Of("debug-panel/message", o =>
    {
        o.Add(new Area());
        Label label = o.Label("", s_text, Side.TopLeft);
        label.Wraps = true;
        o.Add(new LogPresenter
        {
            Label = label,
            _button = o.Add(new Button { Style = ButtonStyle.None }),
        });
    });

    protected override void OnCreated() => _button.Clicked += () => Clicked?.Invoke(this);
}
