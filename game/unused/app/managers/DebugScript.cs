/// <summary>Destroys its object in scenes without a <see cref="DebugManager"/>.</summary>
public sealed class DebugScript : Component
{
    protected override void OnFirstFrame()
    {
        if (DebugManager.Instance is null)
            Object.Destroy();
    }
}
