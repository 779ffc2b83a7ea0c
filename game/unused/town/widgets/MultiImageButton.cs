/// <summary>Button that tints several graphics by its state.</summary>
public sealed class MultiImageButton : Button
{
    public Color NormalColor { get; init; } = Color.White;
    public Color HighlightedColor { get; init; } = Theme.Shine;
    public Color PressedColor { get; init; } = Theme.Accent;
    public Color DisabledColor { get; init; } = Theme.TextOff;

    private MultiImageTargetGraphics? _targets;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Press is mixed in last, over the hover result, so a full press shows PressedColor
        // whatever the hover. An unusable button ignores both.
        Color color = IsUsable ? Color.Mix(Color.Mix(NormalColor, HighlightedColor, Hover), PressedColor, Press) : DisabledColor;
        // Without a MultiImageTargetGraphics the loop runs over an empty array and tints nothing.
        foreach (Graphic graphic in this.GetCachedComponent(ref _targets)?.GetTargetGraphics ?? [])
        {
            if (graphic.Exists())
                graphic.Color = color;
        }
    }
}
