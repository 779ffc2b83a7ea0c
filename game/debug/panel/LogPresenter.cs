namespace Orvane.IngameDebug;

/// <summary>Row of the console page with one message.</summary>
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
            // Measured once, because a layout that measures a hundred messages takes a millisecond per frame.
            Label.Area.Relayout();
            Object.Get<Area>()!.SizeDelta = new Vector2(0, MathF.Max(MinHeight, Label.Measure().Y));
        }
    }

    /// <summary>Colour of the message.</summary>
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

    /// <summary>Origin of the message. Empty if unknown.</summary>
    public string StackTrace => Trace.ToString()!;

    /// <summary>Text or stack trace. The stack trace is only formatted when it is read.</summary>
    internal object Trace { get; set; } = "";

    /// <summary>Min height, so that short texts can be clicked.</summary>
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
