namespace Orvane.IngameDebug;

/// <summary>Page of the debug panel with one row per command of a category.</summary>
public sealed class CommandsPage : Component
{
    private static readonly Vector2 s_row = new(580, 70);

    private readonly List<DebugCombandBase> _commands = [];

    public required SceneObject _contentHolder { get; init; }

    internal static Template Template => Template.Of("debug-panel/commands", o =>
    {
        o.Add(new Area());
        o.Add(new CommandsPage { _contentHolder = o.Grid(s_row).Fill().Object });
    });

    /// <summary>Removes all rows.</summary>
    public void Init()
    {
        foreach (SceneObject row in _contentHolder.Children)
            row.Get<DebugCommandPresenter>()?.Present(null);
        _contentHolder.RemoveAllChildren();
    }

    public void AddCommands(IEnumerable<DebugCombandBase> commands)
    {
        _commands.AddRange(commands);
        Init();
        foreach (DebugCombandBase command in _commands)
            DebugCommandPresenter.Template.Instantiate(_contentHolder).Get<DebugCommandPresenter>()!.Present(command);
    }
}
