/// <summary>Amounts beside the short labels that the player reads.</summary>
public sealed class LabelsScene : DeveloperScene
{
    private static readonly (long Amount, string Label)[] s_rows =
    [
        (999, "999"), (1000, "1k"), (1005, "1.01k"), (999_994, "999.99k"), (999_999, "1000k"),
        (1_234_567, "1.23M"), (2_500_000_000, "2.5B"), (-1500, "-1500"),
    ];

    public override IEnumerator<Wait> Steps()
    {
        foreach ((long amount, string label) in s_rows)
        {
            string shown = Show(amount);
            Check(shown == label, $"{amount} reads {shown} instead of {label}.");
        }
        yield break;
    }

    protected override void Build(Scene scene)
    {
    }

    private static string Show(long amount) => FormattingNumbers.FormatCompactExtended(amount).DisplayValue;
}
