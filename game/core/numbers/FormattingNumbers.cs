namespace Orvane.Utils;

/// <summary>Short labels for amounts, like 1.23M, and the amount that such a label stands for.</summary>
/// <remarks>What a player pays is the rounded amount: exactly what the label says.</remarks>
public static class FormattingNumbers
{
    public const long Plain = 1, K = 1_000, M = 1_000_000, B = 1_000_000_000, T = 1_000_000_000_000;

    private const int DefaultPrecision = 2;

    public static IReadOnlyList<long> Dividers { get; } = [Plain, K, M, B, T];

    /// <summary>Suffixes of the <see cref="Dividers"/>, in the same order.</summary>
    public static IReadOnlyList<string> Suffixes { get; } = ["", "k", "M", "B", "T"];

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
        while (unit < Dividers.Count - 1 && number >= Dividers[unit + 1])
            unit++;
        return new FormattedValue(number, Dividers[unit], Suffixes[unit], precision);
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
