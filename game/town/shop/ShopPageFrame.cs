/// <summary>Builds the shared parts of shop pages: back button, tab bar, and an object for each tab's content.</summary>
/// <example>
/// <code>
/// public static void Build(SceneObject o)
/// {
///     var frame = new ShopPageFrame(o);
///     Toggle building = frame.AddTab("Building", tab => new CocoUpgradeBuildingPanel { ItemInfo = tab.ItemInfo() });
///     frame.AddTab("Skills", tab => new CocSkillsShopUI { _slots = tab.SlotStrip(), AllGuns = tab.ItemList(), ItemInfo = tab.ItemInfo() });
///     o.Add(new CocShopUI { Frame = frame });
/// }
/// </code>
/// </example>
public sealed class ShopPageFrame
{
    public const float Width = 860;

    /// <summary>Distance between the upper edges of the screen and a tab's content.</summary>
    public const float ContentTop = Top + BarHeight + Gap;

    private const float Top = 114, Bottom = 36, BarHeight = 72, Gap = 12;

    private readonly List<Toggle> _toggles = [];
    private readonly List<ShopUITabRootBase> _panels = [];
    private readonly Stack _bar;
    private readonly SceneObject _content;

    public ShopPageFrame(SceneObject page)
    {
        Back = page.Button(Icons.Back).Named("Back").At(Side.TopLeft, Theme.Edge, 24, 72, 72);
        SceneObject frame = page.Group("Frame").Tall(Side.Right, 20, Width, Top, Bottom);
        Image plate = frame.Panel(Theme.Plate).Wide(Side.Top, 0, BarHeight);
        plate.CatchesPointer = true;
        _bar = plate.Row(6).Fill(6, 6, 6, 6);
        _bar.Object.Add(new ToggleGroup());
        _content = frame.Group("Tabs").Fill(top: BarHeight + Gap);
    }

    public Button Back { get; }

    public IReadOnlyList<Toggle> Toggles => _toggles;

    public IReadOnlyList<ShopUITabRootBase> Panels => _panels;

    /// <param name="name">Text of the toggle.</param>
    /// <param name="build">Adds the tab's content to an object, from top to bottom, and returns the tab's component.</param>
    /// <returns>Toggle in the tab bar.</returns>
    public Toggle AddTab(string name, Func<SceneObject, ShopUITabRootBase> build)
    {
        Toggle toggle = _bar.Tab(name).Sized(grow: 1);
        _toggles.Add(toggle);
        _content.AddChild(name, o =>
        {
            o.Add(new Area());
            o.Add(new Stack { IsColumn = true, Gap = Gap });
            _panels.Add(o.Add(build(o)));
            o.Hidden();
        });
        return toggle;
    }
}
