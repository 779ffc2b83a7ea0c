namespace Orvane.IngameDebug;

/// <summary>A page of the debug panel that works before it is first shown.</summary>
public interface IDebugPanelInitializable
{
    void Initialize();
}
