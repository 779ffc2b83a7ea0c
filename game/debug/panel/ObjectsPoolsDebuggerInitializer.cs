using Orvane.Pooling.IngameDebug;

namespace Orvane.IngameDebug;

/// <summary>Lets the debug panel start the page of the object pools.</summary>
public sealed class ObjectsPoolsDebuggerInitializer : Component, IDebugPanelInitializable
{
    public void Initialize() => Object.Get<ObjectsPoolsDebugger>()!.Initialize();
}
