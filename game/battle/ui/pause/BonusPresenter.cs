/// <summary>Row that shows one bonus: green during a boost, otherwise yellow.</summary>
public sealed class BonusPresenter : Component
{
    private static readonly Color s_plain = Theme.Named("yellow")!.Value;

    public required Label Title { get; init; }
    public required Label Value { get; init; }

    public void Present(string title, string value, bool isBoosterActive)
    {
        Title.Text = title;
        Value.Text = value;
        Value.Color = isBoosterActive ? Theme.Growth : s_plain;
    }
}
