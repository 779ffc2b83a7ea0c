/// <summary>Shared elements of the panels in the town and its shop.</summary>
/// <example>
/// <code>
/// public static void Build(SceneObject o)
/// {
///     Label title = o.TitleBar("Cannon", Close);
///     Stack rows = o.Column(8).Wide(Side.Top, 220, 300, 36, 36);
///     StatDisplay damage = rows.StatRow(Icons.Damage, "Damage");
///     (Button buy, Label price) = o.PriceButton();
///     buy.At(Side.BottomLeft, 36, 36, 380, 110);
/// }
/// </code>
/// </example>
public static class PanelWidgets
{
    /// <summary>Margin between a panel's border and its content.</summary>
    public const float Pad = 36;

    /// <summary>Colour of the values of stats.</summary>
    public static readonly Color ValueColor = Theme.Named("yellow")!.Value;

    private const int ListColumns = 3;
    private const float SidePanelHeight = 850, SignSize = 44, ListTop = 116, ListMargin = 24, CardHeight = 250;

    private static readonly Picture[] s_gold = [Icons.Gold], s_crystal = [Icons.Crystal];

    /// <summary>Adds a panel at the right side of the screen. It is hidden at first. All have the same upper edge, so that the close button is always at the same position.</summary>
    public static SceneObject SidePanel(this SceneObject parent, string name, Action<SceneObject> build) => parent.AddChild(name, o =>
    {
        o.Fitted().At(Side.TopRight, 20, ShopPageFrame.ContentTop, ShopPageFrame.Width, SidePanelHeight).Add(new Image { Box = Theme.Panel, CatchesPointer = true });
        build(o);
        o.Hidden();
    });

    /// <summary>Makes a side panel with a list no higher than its cards need.</summary>
    public static void FitSidePanel(SceneObject panel, int cards)
    {
        Area area = panel.Get<Area>()!;
        area.SizeDelta = area.SizeDelta with { Y = MathF.Min(SidePanelHeight, CardListHeight(Math.Max(cards, 1))) };
    }

    /// <summary>Adds a title and a close button with the Escape key.</summary>
    public static Label TitleBar(this SceneObject panel, string title, Action close)
    {
        panel.Button(Icons.Cross, close, inset: 18).At(Side.TopRight, 24, 24, 68, 68).Named("Close").WithKey(Key.Escape, isDisplayOnly: true);
        Label label = panel.Label(title, Theme.Title).Wide(Side.Top, 28, 60, Pad, 112);
        label.SmallestSize = 30;
        return label;
    }

    /// <summary>Adds a button whose text can show a price. <c>&lt;sprite=0&gt;</c> is the icon of the currency.</summary>
    public static (Button Button, Label Text) PriceButton(this EngineObject parent, CurrencyType currency = CurrencyType.Gold)
    {
        Button button = parent.Button("");
        Label text = button.Object.GetInChildren<Label>()!;
        text.SmallestSize = 18;
        text.SetCurrency(currency);
        return (button, text);
    }

    /// <summary>Makes a button look disabled while the player has less money than this.</summary>
    public static void SetPrice(this Button button, CurrencyType currency, int price) =>
        (button.Object.Get<PriceTag>() ?? button.Object.Add(new PriceTag { Button = button })).Price = new CurrencyAmount(currency, price);

    /// <summary>Enables or disables the button's key, because the same key can only belong to one of the visible buttons.</summary>
    public static void SetKeyActive(this Button button, bool isActive) => button.Object.GetInChildren<Shortcut>(withInactive: true)!.Object.SetActive(isActive);

    /// <summary>Adds a button for a locked item, with its price and the reason. The click handler can show the reason again.</summary>
    public static (Button Button, Label Price, Label Reason) LockedButton(this EngineObject parent)
    {
        Button button = parent.Button(Icons.Lock, buttonStyle: ButtonStyle.Locked).Named("Locked");
        button.Object.GetInChildren<Image>()!.At(Side.Left, 28, 0, 48, 48).Color = Theme.TextSoft;
        Label price = button.Label("", Theme.Strong with { Color = Theme.TextSoft }, Side.Right).Wide(Side.Middle, 0, 60, 100, 32);
        price.SetCurrency(CurrencyType.Gold);
        Label reason = button.Label("", Theme.Strong with { Color = ResourceColors.Energy }).Wide(Side.Middle, 0, 60, 96, 140);
        reason.SmallestSize = 18;
        return (button, price, reason);
    }

    /// <summary>Sets the currency whose icon replaces <c>&lt;sprite=0&gt;</c> in the text.</summary>
    public static void SetCurrency(this Label text, CurrencyType currency) =>
        text.Pictures = currency == CurrencyType.Gold ? s_gold : s_crystal;

    /// <summary>Registers a button for tutorials, with the position that they point at.</summary>
    public static Button WithTutorialTarget(this Button button, string key, string pointingKey)
    {
        button.Object.Add(new TutorialTarget(key));
        button.PointingPosition(pointingKey);
        return button;
    }

    /// <summary>Adds the position for the tutorials' hand, as large as its parent. The tutorials' dark layer has a hole of this size, and the hand points into its lower right part.</summary>
    public static SceneObject PointingPosition(this EngineObject parent, string key)
    {
        SceneObject position = parent.Group("Pointing position");
        position.Add(new TutorialTarget(key));
        return position;
    }

    /// <summary>Adds a row with the name of a stat, its value and the gain of the next level.</summary>
    /// <param name="parent">A column.</param>
    /// <param name="icon">Icon of the stat.</param>
    /// <param name="name">Name of the stat.</param>
    /// <param name="tint">Colour of a white icon. White for coloured icons.</param>
    public static StatDisplay StatRow(this EngineObject parent, Picture icon, string name, Color? tint = null) => parent.Group(name).BuildStatRow(icon, name, tint);

    /// <summary>Builds a stat row on an object.</summary>
    /// <inheritdoc cref="StatRow"/>
    public static StatDisplay BuildStatRow(this SceneObject o, Picture icon, string name, Color? tint = null)
    {
        o.Sized(height: 60).Add(new Image { Box = Theme.Inset });
        o.Picture(icon, tint ?? Theme.TextSoft).At(Side.Left, 18, 0, 30, 30);
        Label nameText = o.Label(name, Theme.Body).Fill(left: 66);
        Stack numbers = o.Row(10).Fill(right: 20);
        numbers.Justify = 1;
        Label value = numbers.Label("", Theme.Number with { Color = ValueColor }, Side.Right), gain = numbers.Label("", Theme.Strong with { Color = Theme.Growth }, Side.Right).Sized(width: 110);
        return o.Add(new StatDisplay { NameText = nameText, valueText = value, upgradeText = gain, upgradeBox = gain.Object });
    }

    /// <summary>Adds a scrolling list of cards in three columns.</summary>
    /// <returns>Parent of the cards.</returns>
    public static SceneObject CardList(this SceneObject panel)
    {
        ScrollView scroll = panel.Scroll(isVertical: true).Fill(ListMargin, ListTop, ListMargin, ListMargin);
        Grid grid = scroll.Content.Grid(new Vector2(260, CardHeight));
        grid.Columns = ListColumns;
        return grid.Object;
    }

    /// <summary>Returns the height of a panel that shows a number of cards without scrolling.</summary>
    public static float CardListHeight(int cards) => ListTop + ListMargin - Theme.Gap + ((cards + ListColumns - 1) / ListColumns * (CardHeight + Theme.Gap));

    /// <summary>Builds the card of an item on an object.</summary>
    public static ItemCard BuildCard(this SceneObject o, Action clicked)
    {
        Button button = o.Add(new Button { Card = Theme.Card, Action = clicked });
        o.Add(new ButtonOnClickSound());
        Image picture = o.Group("Picture").At(Side.Top, 0, 12, 170, 152).Add(new Image());
        Label name = o.Label("", Theme.Strong, Side.Middle).Wide(Side.Bottom, 42, 36, 10, 10);
        name.SmallestSize = 18;
        Label need = o.Label("", Theme.Caption, Side.Middle).Wide(Side.Bottom, 10, 30, 8, 8);
        need.SmallestSize = 16;
        return o.Add(new ItemCard
        {
            button = button,
            nameText = name,
            levelText = o.Label("", Theme.Caption, Side.Middle).Wide(Side.Bottom, 10, 30),
            NeedLabel = need,
            cannonImage = picture,
            arrow = o.Sign(Icons.Up, Side.TopLeft, Theme.Growth),
            checkIcon = o.Sign(Icons.Check, Side.TopRight, Theme.TextOff),
            buyIcon = o.Picture(Icons.Gold).At(Side.TopRight, 10, 10, SignSize, SignSize).Hidden().Object,
            lockIcon = o.Picture(Icons.Lock).At(Side.Top, 0, 56, 68, 68).Hidden().Object,
        });
    }

    /// <summary>Adds a round icon to a corner of a card. It is hidden at first.</summary>
    public static SceneObject Sign(this SceneObject card, Icon icon, Side corner, Color color)
    {
        Image sign = card.Panel(new BoxStyle(color, color, 99)).At(corner, 10, 10, SignSize, SignSize);
        sign.Picture(icon).Fill(8, 8, 8, 8);
        return sign.Hidden().Object;
    }
}
