/// <summary>An amount that can count towards another.</summary>
public sealed class TextValue : Component
{
    public required Label valueText { get; init; }
    public float duration { get; init; } = 1;

    private decimal _currentValue;
    private bool _round;
    private Tween? _count;

    /// <param name="value">Shown at once. A count that still runs would end on an old amount, so it stops.</param>
    /// <param name="round">Short, like 1.23k.</param>
    public void SetStartValue(decimal value, bool round)
    {
        _count?.Kill();
        _round = round;
        Show(value);
    }

    public void UpdateValue(decimal value)
    {
        _count?.Kill();
        decimal from = _currentValue;
        _count = Game.Current.Tweens.Start(this, duration, share => Show(from + ((value - from) * (decimal)share)));
    }

    private void Show(decimal value)
    {
        _currentValue = value;
        valueText.Text = _round ? FormattingNumbers.FormatCompactExtended(value).DisplayValue : $"{value:F0}";
    }
}
