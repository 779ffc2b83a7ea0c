/// <summary>Bar with its value as text and an optional title.</summary>
public sealed class ProgressSlider : Component
{
    public required Meter Bar { get; init; }
    public required Label Label { get; init; }
    public Label? TitleLabel { get; init; }

    private float _maxValue = 1;

    /// <summary>True: rounds the displayed value down.</summary>
    public bool LabelFloorToInt { get; set; }

    /// <summary>Limited to the range. The label shows the original value.</summary>
    public float Value { get; private set; }

    public string Title
    {
        get => TitleLabel?.Text ?? "";
        set => TitleLabel?.Text = value;
    }

    public bool LabelVisibility
    {
        get => Label.Object.IsSwitchedOn;
        set => Label.Object.SetActive(value);
    }

    public void SetValues(float value, float maxValue)
    {
        _maxValue = maxValue;
        SetValue(value);
    }

    public void SetValue(float value)
    {
        Value = MathF.Max(0, MathF.Min(value, _maxValue));
        Bar.Set(value, _maxValue);
        Label.Set((long)(LabelFloorToInt ? MathF.Floor(value) : MathF.Round(value, MidpointRounding.AwayFromZero)));
    }
}
