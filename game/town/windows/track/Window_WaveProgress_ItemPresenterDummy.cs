/// <summary>Later wave that adds to the reward at the end of the track. Allows the last real entry to be scrolled to the centre.</summary>
public sealed class Window_WaveProgress_ItemPresenterDummy : Window_WaveProgress_ItemPresenterBase
{
    public required Label WaveLabel { get; init; }

    protected override void PresentInternal(Window_WaveProgress.WaveItemData data) => WaveLabel.Set(data.WaveToUnlock);
}
