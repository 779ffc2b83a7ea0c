using Engine.Input;

namespace Engine.UI;

/// <summary>A keyboard shortcut for a control, shown at its corner. The key does what a click on the control does.</summary>
/// <remarks>
/// The key works exactly when a click on the control's centre would, so an open window blocks the keys of what it covers.
/// </remarks>
public sealed class Shortcut : Graphic
{
    private const float Height = 28;

    // Low contrast, so that it does not distract.
    private static readonly BoxStyle s_cap = new(Color.Rgb(0x2B3C59), Color.Rgb(0x1B2940), 7)
    {
        BorderColor = Color.Rgb(0x8FAAD2, 0.55f), BorderWidth = 2, ShadowColor = Color.Black.Fade(0.5f), ShadowBlur = 5, ShadowDrop = 2,
    };

    private static readonly TextStyle s_ink = new(FontWeight.Bold, 19, Color.Rgb(0xCFDDF3));

    private readonly TextBlock _text = new();

    /// <summary>The place of a key on a US keyboard. A, M, Q, W, Y and Z have other labels on French or German keyboards, so players get none of them.</summary>
    public required Key Key { get; init; }

    /// <summary>Only shows the key; other code handles it.</summary>
    public bool IsDisplayOnly { get; init; }

    private string Cap => field ??= Key switch
    {
        Key.Escape => "Esc",
        >= Key.D0 and <= Key.D9 => ((char)Key).ToString(),
        _ => Key.ToString(),
    };

    /// <summary>Does what the key does. Returns false if the control cannot be clicked.</summary>
    public bool Press()
    {
        if (Object.Parent?.Get<Area>() is not { } control)
            return false;
        Vector2 middle = control.Locate().ToScreen(control.Rect.Center);
        return Game.Current.Pointers.ClickAt(middle, control.Object, Key);
    }

    protected override void OnUpdate()
    {
        if (!IsDisplayOnly && Game.Current.Keyboard.IsPressed(Key))
            Press();
    }

    protected internal override void Draw(Painter painter, Rect area)
    {
        _text.Set(Cap);
        _text.Layout(s_ink, painter.Scale);
        float width = MathF.Max(Height, _text.Size.X + 14);
        // At a corner, a wide cap grows over its own control, not over the next one.
        var cap = new Rect(Area.AnchorMin.X * (area.Width - width), area.Center.Y - (Height / 2), width, Height);
        painter.Box(cap, s_cap);
        painter.Text(_text, cap.X + ((width - _text.Size.X) / 2), cap.Y + ((Height - _text.Size.Y) / 2));
    }
}
