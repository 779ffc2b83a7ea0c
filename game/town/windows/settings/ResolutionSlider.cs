/// <summary>Applies the resolution when the slider is released or changed with the mouse wheel.</summary>
public sealed class ResolutionSlider : Component, IPointerUp, IWheel
{
    /// <inheritdoc cref="QualitySlider.slider"/>
    public required Slider slider { get; init; }

    public void OnPointerUp(PointerEvent pointer) => SettingsManager.Instance.RenderResolution = slider.Value / 10;

    public void OnWheel(PointerEvent pointer) => OnPointerUp(pointer);
}
