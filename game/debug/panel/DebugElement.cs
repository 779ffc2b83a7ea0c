namespace Orvane.IngameDebug;

/// <summary>Hides its object.</summary>
public sealed class DebugElement : Component
{
    protected override void OnCreated() => Object.SetActive(false);
}
