/// <summary>Label that shows an amount and counts to new ones.</summary>
public sealed class TextValue : Component
{
    public required Label valueText { get; init; }
    public float duration { get; init; } = 1;

    private bool _round;
    private Tween? _count;

    /// <summary>Displayed amount.</summary>
    public decimal CurrentValue { get; private set; }

    /// <summary>Shows an amount immediately, and stops a running count.</summary>
    /// <param name="value">The amount.</param>
    /// <param name="round">True: short form, such as 1.23k. False: whole number.</param>
    public void SetStartValue(decimal value, bool round)
    {
        _count?.Kill();
        _round = round;
        Show(value);
    }

    /// <summary>Counts from the displayed amount to a new one, in real time.</summary>
    public void UpdateValue(decimal value)
    {
        _count?.Kill();
        decimal from = CurrentValue;
        _count = Game.Current.Tweens.Start(this, duration, share => Show(decimal.Round(from + ((value - from) * (decimal)share)))).OnRealTime();
    }

    private void Show(decimal value)
    {
        CurrentValue = value;
        valueText.Text = _round ? FormattingNumbers.FormatCompactExtended(value).DisplayValue : $"{value:F0}";
    }
}
