/// <summary>Applies the render scale when its slider is released, or turned with the wheel.</summary>
public sealed class QualitySlider : Component, IPointerUp, IWheel
{
    /// <summary>Slider in tenths.</summary>
    public required Slider slider { get; init; }

    public void OnPointerUp(PointerEvent pointer) => SettingsManager.Instance.RenderScale = slider.Value / 10;

    public void OnWheel(PointerEvent pointer) => OnPointerUp(pointer);
}
