/// <summary>Lays out the area on its object again, three frames after it is shown.</summary>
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
