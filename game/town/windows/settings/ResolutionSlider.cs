/// <summary>Applies the resolution when its slider is released, or turned with the wheel.</summary>
public sealed class ResolutionSlider : Component, IPointerUp, IWheel
{
    /// <inheritdoc cref="QualitySlider.slider"/>
    public required Slider slider { get; init; }

    public void OnPointerUp(PointerEvent pointer) => SettingsManager.Instance.RenderResolution = slider.Value / 10;

    public void OnWheel(PointerEvent pointer) => OnPointerUp(pointer);
}
