namespace Engine.UI;

/// <summary>Look of the interface: colours, text styles, box styles and distances.</summary>
public static class Theme
{
    public static readonly Color Text = Color.Rgb(0xF1F6FF);
    public static readonly Color TextSoft = Color.Rgb(0xA3B6D3);
    public static readonly Color TextOff = Color.Rgb(0x6B7F9E);

    /// <summary>For everything that can be clicked, and only for that.</summary>
    public static readonly Color Accent = Color.Rgb(0x2F9BFF);

    /// <summary>For gains and for everything that is in good condition.</summary>
    public static readonly Color Growth = Color.Rgb(0x5BE584);

    /// <summary>For enemies, errors and locked items.</summary>
    public static readonly Color Danger = Color.Rgb(0xFF5D5D);

    /// <summary>Highlight colour of elements under the pointer.</summary>
    public static readonly Color Shine = Color.Rgb(0x9FD0FF);

    // Distances are multiples of 8.
    public const float Gap = 16, Pad = 24, Edge = 32;

    public static readonly TextStyle Caption = new(FontWeight.Medium, 24, TextSoft);
    public static readonly TextStyle Body = new(FontWeight.Medium, 26, TextSoft);
    public static readonly TextStyle Strong = new(FontWeight.Bold, 26, Text);
    public static readonly TextStyle Number = new(FontWeight.Bold, 30, Text);
    public static readonly TextStyle Heading = new(FontWeight.Bold, 38, Text);
    public static readonly TextStyle Title = new(FontWeight.Black, 52, Text) { Spacing = 0.01f };

    private static readonly Color s_shadow = Color.Rgb(0x02060E, 0.55f);

    public static readonly BoxStyle Panel = new(Color.Rgb(0x1A2B45, 0.93f), Color.Rgb(0x0F1A2C, 0.95f), 22)
    {
        BorderColor = Color.Rgb(0x6F95C8, 0.38f), BorderWidth = 2, Highlight = 0.10f, ShadowColor = s_shadow, ShadowBlur = 30, ShadowDrop = 10,
    };

    public static readonly BoxStyle Plate = new(Color.Rgb(0x14233A, 0.82f), Color.Rgb(0x0D1727, 0.86f), 16)
    {
        BorderColor = Color.Rgb(0x6F95C8, 0.30f), BorderWidth = 2, Highlight = 0.08f, ShadowColor = s_shadow, ShadowBlur = 14, ShadowDrop = 4,
    };

    public static readonly BoxStyle Inset = new(Color.Rgb(0x060C17, 0.55f), Color.Rgb(0x0A1322, 0.40f), 14)
    {
        BorderColor = Color.Rgb(0x8FB3E6, 0.10f), BorderWidth = 2,
    };

    /// <summary>An item in a list.</summary>
    public static readonly BoxStyle Card = new(Color.Rgb(0x2C4468), Color.Rgb(0x17263F), 16)
    {
        BorderColor = Color.Rgb(0x86A9DA, 0.35f), BorderWidth = 2, Highlight = 0.10f,
    };

    public static readonly BoxStyle ChosenCard = Card with
    {
        Top = Color.Rgb(0x3A6BA8), BorderColor = Accent, BorderWidth = 4, ShadowColor = Accent.Fade(0.6f), ShadowBlur = 14, IsGlow = true,
    };

    /// <summary>For actions in a battle: brighter than everything else on the screen.</summary>
    public static readonly BoxStyle ActionCard = new(Color.Rgb(0x44689E), Color.Rgb(0x1B2F4F), 16)
    {
        BorderColor = Color.Rgb(0x9CC2F5, 0.8f), BorderWidth = 3, Highlight = 0.15f, ShadowColor = Color.Rgb(0x02060E, 0.6f), ShadowBlur = 12, ShadowDrop = 4,
    };

    public static readonly BoxStyle Track = new(Color.Rgb(0x050A13, 0.85f), Color.Rgb(0x0C1626, 0.85f), 99)
    {
        BorderColor = Color.Rgb(0x8FB3E6, 0.22f), BorderWidth = 2,
    };

    public static readonly BoxStyle Primary = new(Color.Rgb(0x2E86E8), Color.Rgb(0x155FC0), 16)
    {
        BorderColor = Color.Rgb(0x9AD6FF, 0.55f), BorderWidth = 2, Highlight = 0.25f,
    };

    public static readonly BoxStyle PrimaryLip = new(Color.Rgb(0x0F4FA0), Color.Rgb(0x0B3C7C), 16) { ShadowColor = s_shadow, ShadowBlur = 12, ShadowDrop = 4 };

    public static readonly BoxStyle Secondary = new(Color.Rgb(0x35507A), Color.Rgb(0x263C60), 16)
    {
        BorderColor = Color.Rgb(0x86A9DA, 0.45f), BorderWidth = 2, Highlight = 0.12f,
    };

    public static readonly BoxStyle SecondaryLip = new(Color.Rgb(0x14223A), Color.Rgb(0x101B2F), 16) { ShadowColor = s_shadow, ShadowBlur = 12, ShadowDrop = 4 };

    public static readonly BoxStyle Off = new(Color.Rgb(0x26334A), Color.Rgb(0x1F2A3E), 16) { BorderColor = Color.Rgb(0x86A9DA, 0.18f), BorderWidth = 2 };

    public static readonly BoxStyle OffLip = new(Color.Rgb(0x111A2A), Color.Rgb(0x0E1624), 16) { ShadowColor = s_shadow, ShadowBlur = 8, ShadowDrop = 3 };

    /// <summary>Dark layer of a window over everything below it.</summary>
    public static readonly BoxStyle Veil = new(Color.Rgb(0x07101F, 0.30f), Color.Rgb(0x07101F, 0.55f), 0);

    /// <summary>Returns the colour that a text tag names, or null if there is none.</summary>
    /// <remarks>Item texts contain two of these colours in hexadecimal.</remarks>
    public static Color? Named(ReadOnlySpan<char> name) => name switch
    {
        "white" => Color.White,
        "black" => Color.Black,
        "red" => Danger,
        "green" or "#00FF00" => Growth,
        "yellow" or "#FFEB04" => Color.Rgb(0xFFCB45),
        "orange" => Color.Rgb(0xFF9D42),
        "blue" => Accent,
        "grey" or "gray" => TextSoft,
        _ => null,
    };
}
