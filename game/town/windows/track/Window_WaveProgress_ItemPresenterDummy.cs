/// <summary>Draws nothing: lets the last entry reach the middle of the window.</summary>
public sealed class Window_WaveProgress_ItemPresenterDummy : Window_WaveProgress_ItemPresenterBase
{
    protected override void PresentInternal(Window_WaveProgress.WaveItemData data) { }
}
