namespace Orvane.Utils;

/// <summary>Formats amounts in short form, such as 1.23M, and calculates the rounded amount that such a text represents.</summary>
/// <remarks>Players pay the rounded amount, which is exactly the displayed one.</remarks>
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

    /// <summary>The unit is chosen before rounding, so 999 999 becomes 1000k. Negative amounts are not shortened.</summary>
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

        /// <summary>Amount that the text represents.</summary>
        public decimal RoundedValue => ShortValue * Scaler;

        /// <summary>Displayed text. Creates a new string each time, so use it only when the amount has changed.</summary>
        public string DisplayValue => $"{ShortValue:0.##}{Suffix}";

        /// <summary>Header for a table whose rows are <see cref="ToString"/>.</summary>
        public static string ToStringTitle => string.Format(null, Row,
            nameof(DisplayValue), nameof(RoundedValue), nameof(ShortValue), nameof(Scaler), nameof(Suffix), nameof(OriginalValue));

        public override string ToString() => string.Format(null, Row, DisplayValue, RoundedValue, ShortValue, Scaler, Suffix, OriginalValue);
    }
}
