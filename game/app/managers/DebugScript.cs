/// <summary>Removes its object from scenes without a <see cref="DebugManager"/>.</summary>
public sealed class DebugScript : Component
{
    protected override void OnFirstFrame()
    {
        if (DebugManager.Instance is null)
            Object.Destroy();
    }
}
