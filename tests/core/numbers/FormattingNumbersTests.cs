using System.Globalization;

namespace Tests.Core;

public sealed class FormattingNumbersTests
{
    [Theory]
    [InlineData("0", "0", "0")]
    [InlineData("999", "999", "999")]
    [InlineData("999.995", "1000", "1000")]
    [InlineData("1000", "1k", "1000")]
    [InlineData("1005", "1.01k", "1010")]
    [InlineData("1500", "1.5k", "1500")]
    [InlineData("999994", "999.99k", "999990")]
    [InlineData("999999", "1000k", "1000000")]
    [InlineData("1234567", "1.23M", "1230000")]
    [InlineData("2500000000", "2.5B", "2500000000")]
    [InlineData("1000000000000000", "1000T", "1000000000000000")]
    [InlineData("-1500", "-1500", "-1500")]
    public void A_label_and_the_amount_it_stands_for(string amount, string label, string rounded)
    {
        FormattingNumbers.FormattedValue value = FormattingNumbers.FormatCompactExtended(decimal.Parse(amount, CultureInfo.InvariantCulture));

        Assert.Equal(label, value.DisplayValue);
        Assert.Equal(decimal.Parse(rounded, CultureInfo.InvariantCulture), value.RoundedValue);
    }

    [Fact]
    public void A_float_is_rounded_to_seven_digits() =>
        Assert.Equal(16777220, FormattingNumbers.FormatCompactExtended(16777216f).OriginalValue);
}
