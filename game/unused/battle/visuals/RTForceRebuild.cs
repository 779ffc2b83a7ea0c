/// <summary>Rebuilds the layout of its area three frames after it is enabled.</summary>
public sealed class RTForceRebuild : Component
{
    private const int FramesToWait = 3;

    public void Rebuild()
    {
        if (Object.Get<Area>() is { } area)
            area.ForceRebuildRect();
    }

    protected override void OnShown() => this.InvokeAfterFrames(FramesToWait, Rebuild);
}
