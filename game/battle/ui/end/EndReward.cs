/// <summary>Row of the end panel that shows one currency. Its number counts up.</summary>
public sealed class EndReward : Component
{
    private const float CountTime = 1;

    public required Label Value { get; init; }

    /// <summary>Start position of the flying coins.</summary>
    public required Image Icon { get; init; }

    public required PopUpAnimation Pop { get; init; }

    /// <summary>Shown only in the row of a bonus.</summary>
    public required SceneObject bonus { get; init; }

    private int _currentValue;

    public void Init(int value, bool isBonus)
    {
        bonus.SetActive(isBonus);
        int from = _currentValue;
        Game.Current.Tweens.Start(this, CountTime, share => ShowValue(from + (int)((value - from) * (double)share)));
    }

    public void ShowValue(int value)
    {
        _currentValue = value;
        Value.Text = FormattingNumbers.FormatCompactExtended(value).DisplayValue;
    }
}
