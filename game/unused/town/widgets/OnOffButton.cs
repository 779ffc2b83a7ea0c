/// <summary>Switch with one image for on and one for off. The active image is larger and coloured.</summary>
public sealed class OnOffButton : Component
{
    public required Image OnButton { get; init; }
    public required Image OffButton { get; init; }
    public Vector2 bigSize { get; init; } = new(120, 72);
    public Vector2 smallSize { get; init; } = new(96, 56);
    public Color OnColor { get; init; } = Theme.Growth;
    public Color OffColor { get; init; } = Theme.Danger;
    public Color neutralColor { get; init; } = Theme.TextOff;

    /// <summary>True: the size of the images changes with the state.</summary>
    public bool updateSize { get; init; } = true;

    public void SetState(bool state)
    {
        if (updateSize)
        {
            OnButton.Area.SizeDelta = state ? bigSize : smallSize;
            OffButton.Area.SizeDelta = state ? smallSize : bigSize;
        }
        OnButton.Color = state ? OnColor : neutralColor;
        OffButton.Color = state ? neutralColor : OffColor;
        if (state)
            OffButton.Object.SetSiblingIndex(0);
        else
            OnButton.Object.SetSiblingIndex(int.MaxValue);
    }
}
