using System.Globalization;

/// <summary>Value of a stat and the gain of the next level.</summary>
public sealed class StatDisplay : Component
{
    private const float RelativeTolerance = 1e-6f;

    public required Label NameText { get; init; }
    public required Label valueText { get; init; }
    public required Label upgradeText { get; init; }

    /// <summary>Shown while there is a gain.</summary>
    public required SceneObject upgradeBox { get; init; }

    public void SetValues(float value, float upgradeValue)
    {
        SetValue(value);
        upgradeText.Text = $"+{(upgradeValue - value).ToString("0.##", CultureInfo.InvariantCulture)}";
        float tolerance = MathF.Max(RelativeTolerance * MathF.Max(MathF.Abs(value), MathF.Abs(upgradeValue)), 8 * float.Epsilon);
        upgradeBox.SetActive(MathF.Abs(upgradeValue - value) >= tolerance);
    }

    public void SetValue(float value)
    {
        valueText.Text = value.ToString("0.#", CultureInfo.InvariantCulture);
        HideBonus();
    }

    /// <summary>Adds a unit to the value.</summary>
    /// <param name="abbr">Unit.</param>
    /// <param name="withBonus">True: also adds the unit to the gain.</param>
    public void AddStatAbbreviation(string abbr, bool withBonus)
    {
        valueText.Text += abbr;
        if (withBonus)
            upgradeText.Text += abbr;
    }

    public void SetStringValue(string text) => valueText.Text = text;

    public void SetBonusStringValue(string text)
    {
        upgradeText.Text = text;
        upgradeBox.SetActive(true);
    }

    /// <summary>Sets the colour of the value. Colours within the text do not change.</summary>
    public void SetTextColor(Color color) => valueText.Style = valueText.Style with { Color = color };

    public void HideBonus() => upgradeBox.SetActive(false);
}
