namespace Orvane.IngameDebug;

/// <summary>Hides the object that it is added to.</summary>
public sealed class DebugElement : Component
{
    protected override void OnCreated() => Object.SetActive(false);
}
