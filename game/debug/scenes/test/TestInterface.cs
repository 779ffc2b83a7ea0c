/// <summary>Widgets for the panels of the test scenes. They are at the left and lower edge, so that the base stays visible.</summary>
internal static class TestInterface
{
    public const float Width = 176, Row = 34, Gap = 4;

    private static readonly TextStyle s_text = Theme.Strong with { Size = 18 };

    public static Template Button => Template.Of("test-scene/button", o => BuildButton(o, Width));

    public static Template PageButton => Template.Of("test-scene/page-button", o => BuildButton(o, Row));

    /// <summary>Template of an empty parent that arranges buttons in a grid.</summary>
    public static Template Page => Template.Of("test-scene/page", o =>
    {
        o.Add(new Area());
        o.Add(new Grid { Cell = new Vector2(Width, Row), Gap = new Vector2(Gap) });
    });

    /// <summary>Template of a button with an image.</summary>
    public static Template Card => Template.Of("test-scene/card", o =>
    {
        o.Add(new Area());
        o.Add(new Button { Card = Theme.Card });
        o.AddChild("Image", child =>
        {
            child.Add(new Area());
            child.Add(new Image()).Fill(4, 4, 4, 4);
        });
    });

    /// <summary>Returns the last part of a template's id.</summary>
    public static string NameOf(Template template) => Path.GetFileName(template.Id);

    /// <summary>Returns the name of a kind without the words that many kinds share.</summary>
    public static string NameOf(EnemyData enemy) =>
        NameOf(enemy.PrefabReference.Prefab).Replace("EnemyData", "").Replace("Zombie", "").Replace("__", "_").Trim('_', '-');

    /// <summary>Adds a column along the left edge.</summary>
    public static SceneObject Left(SceneObject o, float top, float height) => o.Group("Left").At(Side.TopLeft, Theme.Edge, top, Width, height);

    /// <summary>Adds rows along the lower edge, left of the buttons for skills and troops.</summary>
    /// <param name="bottom">Distance from the edge.</param>
    public static SceneObject Bottom(SceneObject o, float bottom, int rows) =>
        o.Group("Bottom").Wide(Side.Bottom, bottom, (rows * (Row + Gap)) - Gap, Theme.Edge + Width + Theme.Gap, right: 430);

    /// <summary>Adds a button to a row.</summary>
    public static Button Command(this Stack row, string text, Action action, float width = 100) =>
        row.Button(text, action, ButtonStyle.Primary, s_text).Sized(width);

    /// <summary>Adds a hidden window of cards in the centre.</summary>
    /// <returns>Returns the window and the parent of its cards.</returns>
    public static (SceneObject Panel, SceneObject Cards) Picker(SceneObject o, string title, int columns, int rows, Action close)
    {
        const float Card = 124, Pad = 24, Head = 72;
        Image panel = o.Panel(Theme.Panel).At(Side.Middle, 0, 0, (columns * (Card + Gap)) - Gap + (2 * Pad), (rows * (Card + Gap)) - Gap + Pad + Head);
        panel.CatchesPointer = true;
        panel.Label(title, Theme.Heading).Wide(Side.Top, 12, 48, Pad, Head);
        panel.Button(Icons.Cross, close, inset: 12).At(Side.TopRight, 12, 12, 48, 48);
        return (panel.Hidden().Object, panel.Grid(new Vector2(Card), Gap).Fill(Pad, Head, Pad, Pad).Object);
    }

    private static void BuildButton(SceneObject o, float width)
    {
        o.Add(new Area()).Sized(width, Row);
        o.Add(new Button { Style = ButtonStyle.Secondary }).Label("", s_text, Side.Middle).Fill(4, 0, 4, 0).SmallestSize = 12;
    }
}
