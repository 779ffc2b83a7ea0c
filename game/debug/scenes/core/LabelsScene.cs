using System.Globalization;

/// <summary>Amounts beside the short labels that the player reads.</summary>
public sealed class LabelsScene : DeveloperScene
{
    private static readonly (long Amount, string Label)[] s_rows =
    [
        (999, "999"), (1000, "1k"), (1005, "1.01k"), (999_994, "999.99k"), (999_999, "1000k"),
        (1_234_567, "1.23M"), (2_500_000_000, "2.5B"), (-1500, "-1500"),
    ];

    private static readonly NumberFormatInfo s_spaced = new() { NumberGroupSeparator = " " };

    private readonly List<Label> _labels = [];

    public override IEnumerator<Wait> Steps()
    {
        for (int i = 0; i < s_rows.Length; i++)
            Check(_labels[i].Text == s_rows[i].Label, $"{s_rows[i].Amount} reads {_labels[i].Text} instead of {s_rows[i].Label}.");
        yield break;
    }

    protected override void Build(Scene scene) => scene.Add("Labels", root =>
    {
        root.Add(new Canvas());
        root.Panel(Theme.Veil);
        Image panel = root.Panel(Theme.Panel).At(Side.Middle, 0, 0, 760, 820);
        panel.Label("What amounts read", Theme.Heading, Side.Middle).Wide(Side.Top, 32, 56);
        Stack rows = panel.Column(10).Fill(40, 112, 40, 40);
        _labels.Clear();
        foreach ((long amount, _) in s_rows)
        {
            Image row = rows.Panel(Theme.Inset).Sized(height: 74);
            row.Label(amount.ToString("N0", s_spaced), Theme.Body).Fill(left: 28);
            _labels.Add(row.Label(FormattingNumbers.FormatCompactExtended(amount).DisplayValue, Theme.Number, Side.Right).Fill(right: 28));
        }
    });
}
