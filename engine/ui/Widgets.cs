using Engine.Input;

namespace Engine.UI;

/// <summary>
/// Extension methods that create interface elements, so that the code of a window reads as an indented tree. Each adds a
/// child object with a component and returns the component; calls on that add its children.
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
    private const float PageShare = 0.8f;

    private static readonly Icon s_arrow = Icon.Of("Arrow", p => Shapes.Join(Shapes.Line(p, 60, 22, 34, 50, 8), Shapes.Line(p, 34, 50, 60, 78, 8)));

    /// <summary>An empty element with children.</summary>
    public static SceneObject Group(this EngineObject parent, string name = "Group") => parent.Object.AddChild(name, o => o.Add(new Area()));

    public static Image Panel(this EngineObject parent, BoxStyle style) => parent.Make("Panel", new Image { Box = style });

    public static Image Picture(this EngineObject parent, Picture picture, Color? tint = null) =>
        parent.Make(picture.Name, new Image { Picture = picture, Color = tint ?? Color.White });

    public static Label Label(this EngineObject parent, string text, TextStyle style, Side align = Side.Left) =>
        parent.Make("Label", new Label { Text = text, Style = style, Align = align });

    /// <summary>A button with a text label.</summary>
    public static Button Button(this EngineObject parent, string text, Action? action = null, ButtonStyle buttonStyle = ButtonStyle.Primary, TextStyle? style = null)
    {
        Button button = parent.Make("Button", new Button { Action = action, Style = buttonStyle });
        button.Label(text, style ?? Theme.Strong, Side.Middle).Fill(12, 0, 12, 0);
        return button;
    }

    /// <summary>A button with an icon.</summary>
    public static Button Button(this EngineObject parent, Picture icon, Action? action = null, ButtonStyle buttonStyle = ButtonStyle.Secondary, float inset = 16)
    {
        Button button = parent.Make("Button", new Button { Action = action, Style = buttonStyle });
        button.Picture(icon, Theme.Text).Fill(inset, inset, inset, inset);
        return button;
    }

    public static Stack Row(this EngineObject parent, float gap = Theme.Gap) => parent.Make("Row", new Stack { Gap = gap });

    public static Stack Column(this EngineObject parent, float gap = Theme.Gap) => parent.Make("Column", new Stack { Gap = gap, IsColumn = true });

    public static Grid Grid(this EngineObject parent, Vector2 cell, float gap = Theme.Gap) =>
        parent.Make("Grid", new Grid { Cell = cell, Gap = new Vector2(gap) });

    public static Toggle Toggle(this EngineObject parent, bool isOn) => parent.Make("Toggle", new Toggle { IsOn = isOn });

    /// <summary>A tab with a text label, for a row with a <see cref="ToggleGroup"/>.</summary>
    public static Toggle Tab(this EngineObject parent, string text, bool isOn = false)
    {
        Toggle tab = parent.Make("Tab", new Toggle { Style = ToggleStyle.Tab, IsOn = isOn });
        tab.Label(text, Theme.Strong, Side.Middle);
        return tab;
    }

    public static Slider Slider(this EngineObject parent, float value, float minimum, float maximum, float step = 0) =>
        parent.Make("Slider", new Slider { Minimum = minimum, Maximum = maximum, Step = step, Value = value });

    public static Meter Meter(this EngineObject parent, Color bar) => parent.Make("Meter", new Meter { Bar = bar });

    public static TextField TextField(this EngineObject parent, string hint = "") => parent.Make("Text field", new TextField { Hint = hint });

    /// <summary>A row or column that scrolls when its content does not fit. Add the elements to <see cref="ScrollView.Content"/>.</summary>
    public static ScrollView Scroll(this EngineObject parent, bool isVertical = false, float gap = Theme.Gap) =>
        parent.MakeScroll(isVertical, content =>
        {
            content.Get<Area>()!.FitsContent = true;
            content.Add(new Stack { IsColumn = isVertical, Gap = gap });
        });

    /// <summary>A scrolling row for many cells. Only the visible cells exist as objects.</summary>
    public static CellList CellList(this EngineObject parent, Template cell, float cellWidth, float gap = Theme.Gap) =>
        parent.MakeScroll(isVertical: false, _ => { }).Object.Add(new CellList { Cell = cell, CellWidth = cellWidth, Gap = gap });

    /// <summary>Adds a key that does the same as a click on this control, and shows it at a corner of the control.</summary>
    /// <param name="isDisplayOnly">Only shows the key; other code handles it.</param>
    public static T WithKey<T>(this T control, Key key, Side corner = Side.TopRight, bool isDisplayOnly = false) where T : EngineObject
    {
        control.Make(key.ToString(), new Shortcut { Key = key, IsDisplayOnly = isDisplayOnly }).At(corner, -8, -10, 28, 28);
        return control;
    }

    private static ScrollView MakeScroll(this EngineObject parent, bool isVertical, Action<SceneObject> build)
    {
        ScrollView? scroll = null;
        parent.Object.AddChild("Scroll", o =>
        {
            o.Add(new Area());
            Area content = o.Make("Viewport", new ScrollWindow()).Group("Content").Get<Area>()!;
            content.AnchorMin = isVertical ? Vector2.UnitY : Vector2.Zero;
            content.AnchorMax = isVertical ? Vector2.One : Vector2.UnitY;
            content.Pivot = isVertical ? new Vector2(0.5f, 1) : new Vector2(0, 0.5f);
            build(content.Object);
            scroll = o.Add(new ScrollView
            {
                Content = content,
                IsVertical = isVertical,
                BackArrow = o.MakeArrow(isVertical ? Side.Top : Side.Left, () => scroll!.ScrollBy(-PageShare * scroll.Length)),
                NextArrow = o.MakeArrow(isVertical ? Side.Bottom : Side.Right, () => scroll!.ScrollBy(PageShare * scroll.Length)),
            });
        });
        return scroll!;
    }

    private static SceneObject MakeArrow(this EngineObject scroll, Side side, Action action)
    {
        Button arrow = scroll.Make("Arrow", new Button { Style = ButtonStyle.None, Action = action });
        // Above and below a list it covers the edge, else it would hide text in the middle column.
        arrow.At(side, side is Side.Left or Side.Right ? 4 : 0, side is Side.Top or Side.Bottom ? -38 : 0, 48, 48);
        arrow.Panel(Theme.Secondary with { Radius = 99, ShadowColor = Color.Black.Fade(0.6f), ShadowBlur = 10 });
        Image icon = arrow.Picture(s_arrow, Theme.Text).Fill(11, 11, 11, 11);
        icon.Style = new PictureStyle { Rotation = side switch { Side.Top => 0.25f, Side.Right => 0.5f, Side.Bottom => 0.75f, _ => 0 } };
        return arrow.Object;
    }

    private static T Make<T>(this EngineObject parent, string name, T component) where T : Component
    {
        parent.Object.AddChild(name, o =>
        {
            o.Add(new Area());
            o.Add(component);
        });
        return component;
    }
}
