/// <summary>Shared elements of the zone windows.</summary>
public static class ZoneWindowWidgets
{
    /// <summary>Opacity of the dark layer behind the window, from 0 to 1. The zone stays visible.</summary>
    public const float Fade = 0.2f;

    private const float Pad = 36, RowHeight = 68, RowGap = 10;

    private static readonly BoxStyle s_veil = new(Color.Rgb(0x07101F), Color.Rgb(0x07101F), 0);

    /// <summary>Adds a panel at the right edge, with a title, a description and a column for rows above the button.</summary>
    /// <param name="root">The window.</param>
    /// <param name="title">Text of the title.</param>
    /// <param name="rows">Number of rows.</param>
    public static (Image Panel, Label Title, Label Info, Stack Rows) ZoneWindow(this SceneObject root, string title, int rows)
    {
        root.Add(new Canvas());
        root.Add(new Image { Box = s_veil });
        float rowsHeight = (rows * (RowHeight + RowGap)) - RowGap;
        Image panel = root.Panel(Theme.Panel).At(Side.Right, Theme.Edge, 0, 640, 404 + rowsHeight);
        Label titleLabel = panel.Label(title, Theme.Title).Wide(Side.Top, 32, 60, Pad, 112);
        Label info = panel.Label("", Theme.Body, Side.TopLeft).Wide(Side.Top, 116, 96, Pad, Pad);
        info.Wraps = true;
        return (panel, titleLabel, info, panel.Column(RowGap).Wide(Side.Bottom, 172, rowsHeight, Pad, Pad));
    }

    /// <summary>Adds a row with a name and a value.</summary>
    /// <returns>Label of the value.</returns>
    public static Label ValueRow(this Stack rows, Picture icon, string name, Color color)
    {
        Image row = rows.Panel(Theme.Inset).Sized(height: RowHeight);
        row.Picture(icon).At(Side.Left, 18, 0, 38, 38);
        row.Label(name, Theme.Body).Fill(left: 72);
        return row.Label("", Theme.Number with { Color = color }, Side.Right).Fill(right: 22);
    }

    /// <summary>Adds a large button at the lower edge.</summary>
    public static Button BottomButton(this EngineObject parent, Picture icon, string text, ButtonStyle style = ButtonStyle.Primary)
    {
        Button button = parent.Button(text, buttonStyle: style, style: Theme.Heading).Wide(Side.Bottom, Pad, 104, Pad, Pad);
        button.Lip = 8;
        button.Picture(icon).At(Side.Left, 28, 0, 60, 60);
        return button;
    }
}
