namespace Orvane.Utils;

/// <summary>Short labels for amounts, like 1.23M, and the amount that such a label stands for.</summary>
/// <remarks>What a player pays is the rounded amount: exactly what the label says.</remarks>
public static class FormattingNumbers
{
    private const int DefaultPrecision = 2;

    private static readonly (long Divider, string Suffix)[] s_units =
        [(1, ""), (1_000, "k"), (1_000_000, "M"), (1_000_000_000, "B"), (1_000_000_000_000, "T")];

    public static FormattedValue FormatCompactExtended(int number, int precision = DefaultPrecision) =>
        FormatCompactExtended((decimal)number, precision);

    public static FormattedValue FormatCompactExtended(long number, int precision = DefaultPrecision) =>
        FormatCompactExtended((decimal)number, precision);

    public static FormattedValue FormatCompactExtended(float number, int precision = DefaultPrecision) =>
        FormatCompactExtended((decimal)number, precision);

    public static FormattedValue FormatCompactExtended(double number, int precision = DefaultPrecision) =>
        FormatCompactExtended((decimal)number, precision);

    /// <summary>The unit is chosen before rounding: 999 999 reads 1000k. Negative amounts are never shortened.</summary>
    public static FormattedValue FormatCompactExtended(decimal number, int precision = DefaultPrecision)
    {
        int unit = 0;
        while (unit < s_units.Length - 1 && number >= s_units[unit + 1].Divider)
            unit++;
        return new FormattedValue(number, s_units[unit].Divider, s_units[unit].Suffix, precision);
    }

    public readonly struct FormattedValue(decimal originalValue, decimal scaler, string suffix, int precision)
    {
        private const string Row = "{0,13}, {1,18}, {2,11}, {3,15}, {4,6}, {5,15}";

        public decimal OriginalValue { get; } = originalValue;
        public decimal ShortValue { get; } = decimal.Round(originalValue / scaler, precision, MidpointRounding.AwayFromZero);
        public decimal Scaler { get; } = scaler;
        public string Suffix { get; } = suffix;
        public int Precision { get; } = precision;

        /// <summary>The amount that the label stands for.</summary>
        public decimal RoundedValue => ShortValue * Scaler;

        /// <summary>The label. It is written anew each time: ask only when the amount has changed.</summary>
        public string DisplayValue => $"{ShortValue:0.##}{Suffix}";

        /// <summary>The head of a table whose rows are <see cref="ToString"/>.</summary>
        public static string ToStringTitle => string.Format(null, Row,
            nameof(DisplayValue), nameof(RoundedValue), nameof(ShortValue), nameof(Scaler), nameof(Suffix), nameof(OriginalValue));

        public override string ToString() => string.Format(null, Row, DisplayValue, RoundedValue, ShortValue, Scaler, Suffix, OriginalValue);
    }
}
