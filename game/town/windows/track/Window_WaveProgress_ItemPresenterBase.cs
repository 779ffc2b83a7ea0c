using static Window_WaveProgress;

/// <summary>Shows entries of one style.</summary>
public abstract class Window_WaveProgress_ItemPresenterBase : Component
{
    /// <summary>Displayed entry.</summary>
    public WaveItemData Data { get; private set; }

    public void Present(WaveItemData data)
    {
        Data = data;
        PresentInternal(data);
    }

    protected abstract void PresentInternal(WaveItemData data);
}
