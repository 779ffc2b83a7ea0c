/// <summary>Row that shows one bonus: green during a boost, otherwise yellow.</summary>
public sealed class BonusPresenter : Component
{
    private static readonly Color s_boosted = new(0, 1, 0), s_plain = Color.Rgb(0xFFEB04);

    public required Label Title { get; init; }
    public required Label Value { get; init; }

    public void Present(string title, string value, bool isBoosterActive)
    {
        Title.Text = title;
        Value.Text = value;
        Value.Color = isBoosterActive ? s_boosted : s_plain;
    }
}
