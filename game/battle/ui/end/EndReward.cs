/// <summary>The row of one currency at the end of a battle. Its number counts up.</summary>
public sealed class EndReward : Component
{
    private const float CountTime = 1;

    public required Label Value { get; init; }

    /// <summary>The coins fly from here.</summary>
    public required Image Icon { get; init; }

    public required PopUpAnimation Pop { get; init; }

    /// <summary>What makes it the row of an offer.</summary>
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
