using System.Reflection;
using System.Runtime.InteropServices;
using Orvane.Pooling.IngameDebug;

namespace Orvane.IngameDebug;

/// <summary>Panel over the running game, in every scene, with its own pages and one page per category of commands.</summary>
public sealed partial class DebugPanel : Component
{
    /// <summary>Tab that is selected when the panel is opened for the first time.</summary>
    private const int FirstTab = 3;

    private readonly Dictionary<string, CommandsPage> _pages = [];
    private Container _container = null!;
    private bool _firstOpen;

    /// <summary>Toggle that opens the panel.</summary>
    public required Toggle _toggle { get; init; }

    public required Group _toggleCanvasGroup { get; init; }
    public required SceneObject _content { get; init; }

    /// <summary>Parent of the tabs, with a <see cref="ToggleGroup"/>.</summary>
    public required SceneObject _togglesParent { get; init; }

    public required SceneObject _pagesParent { get; init; }

    public static Template Template => Template.Of("debug-panel", o =>
    {
        o.SurvivesSceneChanges = true;
        o.Add(new Canvas { SortingLayer = "UI", SortingOrder = 7000 });

        Image corner = o.Panel(Theme.Plate).At(Side.TopLeft, -45, 0, 90, 90);
        corner.Area.AnchorMin = new Vector2(0.25f, 1);
        corner.Area.AnchorMax = new Vector2(0.25f, 1);
        Toggle toggle = corner.Tab("Debug\nF10");
        toggle.Object.GetInChildren<Label>(withInactive: true)!.Style = Theme.Strong with { Size = 22 };

        Image body = o.Panel(new BoxStyle(Color.Rgb(0x0B1220, 0.85f), Color.Rgb(0x0B1220, 0.85f), 16)).At(Side.Middle, 0, 0, 1500, 900);
        body.CatchesPointer = true;
        Stack tabs = body.Column(6).Tall(Side.Left, 16, 244, top: 16, bottom: 56);
        tabs.Object.Add(new ToggleGroup());
        SceneObject pages = body.Group("Pages").Fill(left: 292, top: 24, right: 24, bottom: 64);
        PrintConsoleToTmp.Build(pages);
        ObjectsPoolsDebugger.Build(pages);
        Label build = body.Label("", Theme.Caption).Wide(Side.Bottom, 12, 32, 24, 24);
        build.SmallestSize = 16;
        build.Object.Add(new BuildInfoLabel { _buildInfo = DescribeBuild() });

        o.Add(new DebugPanel
        {
            _toggle = toggle,
            _toggleCanvasGroup = corner.Object.Add(new Group()),
            _content = body.Object,
            _togglesParent = tabs.Object,
            _pagesParent = pages,
        });
    });

    [Inject]
    private void Construct(Container container)
    {
        _container = container;
        _toggle.Changed += Open;
        Open(_toggle.IsOn);
        foreach (IDebugPanelInitializable page in _pagesParent.AllInChildren<IDebugPanelInitializable>(withInactive: true))
            page.Initialize();

        _togglesParent.RemoveAllChildren();
        foreach (SceneObject page in _pagesParent.Children)
        {
            if (page.IsSwitchedOn)
                AddTab(page);
        }
        AddCommands(_container.Make<HideDebugPanel>(_toggle, _toggleCanvasGroup));
    }

    /// <summary>Adds each command to the page of its category.</summary>
    public void AddCommands(params IEnumerable<DebugCombandBase> commands)
    {
        foreach (IGrouping<string, DebugCombandBase> category in commands.GroupBy(command => command.GetCategory()))
        {
            if (!_pages.TryGetValue(category.Key, out CommandsPage? page))
                _pages[category.Key] = page = CreatePage(category.Key);
            page.AddCommands(category);
        }
    }

    /// <summary>The key also works if the toggle is covered, for example when the game no longer accepts clicks.</summary>
    protected override void OnUpdate()
    {
        if (Game.Current.Keyboard.IsPressed(Key.F10))
            _toggle.IsOn = !_toggle.IsOn;
    }

    private static string DescribeBuild()
    {
        Assembly game = typeof(DebugPanel).Assembly;
        string device = Game.Current is WindowGame ? WindowGame.GraphicsDevice : "no graphics device";
        return $"Version {game.GetName().Version!.ToString(3)}  ·  built {Directory.GetFiles(AppContext.BaseDirectory, "duskmere*").Max(File.GetLastWriteTime):yyyy-MM-dd HH:mm}  ·  {RuntimeInformation.OSDescription}  ·  {device}";
    }

    private void Open(bool isOpen)
    {
        _content.SetActive(isOpen);
        if (!isOpen || _firstOpen)
            return;
        _firstOpen = true;
        if (_togglesParent.Children.Count > FirstTab)
            _togglesParent.Children[FirstTab].Get<Toggle>()!.IsOn = true;
    }

    private CommandsPage CreatePage(string name)
    {
        SceneObject page = CommandsPage.Template.Instantiate(_pagesParent);
        page.Name = name;
        AddTab(page);
        return page.Get<CommandsPage>()!;
    }

    /// <summary>Shows the page while its tab is selected.</summary>
    private void AddTab(SceneObject page)
    {
        page.SetActive(false);
        _togglesParent.Tab(page.Name).Sized(height: 60).Changed += page.SetActive;
    }
}
