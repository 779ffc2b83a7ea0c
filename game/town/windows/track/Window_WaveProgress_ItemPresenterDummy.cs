/// <summary>Empty entry. Allows the last real entry to be scrolled to the centre.</summary>
public sealed class Window_WaveProgress_ItemPresenterDummy : Window_WaveProgress_ItemPresenterBase
{
    protected override void PresentInternal(Window_WaveProgress.WaveItemData data) { }
}
