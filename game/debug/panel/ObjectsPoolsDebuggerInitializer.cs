using Orvane.Pooling.IngameDebug;

namespace Orvane.IngameDebug;

/// <summary>Initialises the page of the object pools from the debug panel.</summary>
public sealed class ObjectsPoolsDebuggerInitializer : Component, IDebugPanelInitializable
{
    public void Initialize() => Object.Get<ObjectsPoolsDebugger>()!.Initialize();
}
