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

    /// <summary>Places the marker of the player's current wave on the bar of an entry, or hides it.</summary>
    protected static void ShowCurrentWave(Area marker, Label text, WaveItemData data, bool isShown)
    {
        text.Text = data.CurrentWaveDisplaySting ?? "";
        marker.Object.SetActive(isShown);
        marker.AnchorMin = marker.AnchorMin with { X = data.Progress };
        marker.AnchorMax = marker.AnchorMax with { X = data.Progress };
        marker.AnchoredPosition = marker.AnchoredPosition with { X = 0 };
    }

    protected abstract void PresentInternal(WaveItemData data);
}
