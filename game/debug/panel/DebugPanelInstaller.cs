using Orvane.Duskmere.IngameDebug;
using Orvane.IngameDebug;

/// <summary>Adds the debug panel and its commands. Without this, none of them exist.</summary>
public static class DebugPanelInstaller
{
    public static void Install(Container container)
    {
        container.Bind(_ => DebugPanel.Template.Instantiate().Get<DebugPanel>()!).Eager();
        container.Bind<CommandsCreator, CommandsCreator>().Eager();
    }
}
