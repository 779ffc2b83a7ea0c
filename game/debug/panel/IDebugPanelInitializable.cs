namespace Orvane.IngameDebug;

/// <summary>Page of the debug panel that must work before it is shown for the first time.</summary>
public interface IDebugPanelInitializable
{
    void Initialize();
}
