/// <summary>Shared elements of the zone windows.</summary>
public static class ZoneWindowWidgets
{
    /// <summary>Opacity of the dark layer behind the window, from 0 to 1. The zone stays visible.</summary>
    public const float Fade = 0.35f;

    private const float Pad = 36;

    private static readonly BoxStyle s_veil = new(Color.Rgb(0x07101F), Color.Rgb(0x07101F), 0);

    /// <summary>Adds a panel at the right edge, with a title and a description.</summary>
    public static (Image Panel, Label Title, Label Info) ZoneWindow(this SceneObject root, string title)
    {
        root.Add(new Canvas());
        root.Add(new Image { Box = s_veil });
        Image panel = root.Panel(Theme.Panel).At(Side.Right, Theme.Edge, 0, 640, 560);
        Label titleLabel = panel.Label(title, Theme.Title).Wide(Side.Top, 32, 60, Pad, 112);
        Label info = panel.Label("", Theme.Body, Side.TopLeft).Wide(Side.Top, 116, 96, Pad, Pad);
        info.Wraps = true;
        return (panel, titleLabel, info);
    }

    /// <summary>Adds a row with a name and a value.</summary>
    /// <returns>Label of the value.</returns>
    public static Label ValueRow(this Stack rows, Picture icon, string name, Color color)
    {
        Image row = rows.Panel(Theme.Inset).Sized(height: 68);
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

    /// <summary>Adds a column for rows between description and button.</summary>
    public static Stack ValueRows(this Image panel)
    {
        Stack rows = panel.Column(10).Wide(Side.Bottom, 176, 146, Pad, Pad);
        rows.Justify = 0.5f;
        return rows;
    }
}
