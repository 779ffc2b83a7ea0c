/// <summary>Shows the value of a slider.</summary>
public sealed class SliderLabel : Component
{
    public required Slider _slider { get; init; }
    public required Label _label { get; init; }
    public string _format { get; init; } = "##0.#";

    private float? _shown;

    protected override void OnUpdate()
    {
        if (_slider.Value == _shown)
            return;
        _shown = _slider.Value;
        _label.Text = _slider.Value.ToString(_format, null);
    }
}
