namespace Orvane.IngameDebug;

/// <summary>Its object is never shown.</summary>
public sealed class DebugElement : Component
{
    protected override void OnCreated() => Object.SetActive(false);
}
