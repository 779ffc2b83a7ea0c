/// <summary>Applies the render scale when the slider is released or changed with the mouse wheel.</summary>
public sealed class QualitySlider : Component, IPointerUp, IWheel
{
    /// <summary>Slider whose unit is a tenth.</summary>
    public required Slider slider { get; init; }

    public void OnPointerUp(PointerEvent pointer) => SettingsManager.Instance.RenderScale = slider.Value / 10;

    public void OnWheel(PointerEvent pointer) => OnPointerUp(pointer);
}
