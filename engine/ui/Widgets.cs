namespace Engine.UI;

/// <summary>
/// Short words for the parts of the interface, so that a window reads as an indented tree. Each makes a child object
/// with its component, and returns the component; what is called on that makes its children.
/// </summary>
/// <example>
/// <code>
/// Image panel = root.Panel(Theme.Panel).At(Side.Middle, 0, 0, 900, 640);
/// panel.Label("Daily rewards", Theme.Title, Side.Top).Wide(Side.Top, 28, 60);
/// Stack rows = panel.Column(8).Fill(40, 120, 40, 150);
/// rows.Panel(Theme.Inset).Sized(height: 68).Label("Day 3", Theme.Strong).Fill(left: 76);
/// panel.Button("Take", Take).At(Side.Bottom, 0, 40, 320, 88);
/// </code>
/// </example>
public static class Widgets
{
    /// <summary>An empty part, to hold others.</summary>
    public static SceneObject Part(this EngineObject parent, string name = "Part") => parent.ToObject().AddChild(name, o => o.Add(new Area()));

    public static Image Panel(this EngineObject parent, BoxStyle style) => parent.Make("Panel", new Image { Box = style });

    public static Image Picture(this EngineObject parent, Picture picture, Color? tint = null) =>
        parent.Make(picture.Name, new Image { Picture = picture, Color = tint ?? Color.White });

    public static Label Label(this EngineObject parent, string text, TextStyle style, Side align = Side.Left) =>
        parent.Make("Label", new Label { Text = text, Style = style, Align = align });

    /// <summary>A button with a text on it.</summary>
    public static Button Button(this EngineObject parent, string text, Action? action = null, ButtonLook look = ButtonLook.Primary, TextStyle? style = null)
    {
        Button button = parent.Make("Button", new Button { Action = action, Look = look });
        button.Label(text, style ?? Theme.Strong, Side.Middle).Fill(12, 0, 12, 0);
        return button;
    }

    /// <summary>A button with a sign on it.</summary>
    public static Button Button(this EngineObject parent, Picture sign, Action? action = null, ButtonLook look = ButtonLook.Second, float inset = 16)
    {
        Button button = parent.Make("Button", new Button { Action = action, Look = look });
        button.Picture(sign, Theme.Text).Fill(inset, inset, inset, inset);
        return button;
    }

    public static Stack Row(this EngineObject parent, float gap = Theme.Gap) => parent.Make("Row", new Stack { Gap = gap });

    public static Stack Column(this EngineObject parent, float gap = Theme.Gap) => parent.Make("Column", new Stack { Gap = gap, IsColumn = true });

    private static T Make<T>(this EngineObject parent, string name, T component) where T : Component
    {
        parent.ToObject().AddChild(name, o =>
        {
            o.Add(new Area());
            o.Add(component);
        });
        return component;
    }
}
