using static Window_WaveProgress;

/// <summary>Draws entries of one style.</summary>
public abstract class Window_WaveProgress_ItemPresenterBase : Component
{
    /// <summary>Entry that is shown.</summary>
    public WaveItemData Data { get; private set; }

    public void Present(WaveItemData data)
    {
        Data = data;
        PresentInternal(data);
    }

    protected abstract void PresentInternal(WaveItemData data);
}
