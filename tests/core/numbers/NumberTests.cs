namespace Tests.Core;

public sealed class NumberTests
{
    [Fact]
    public void A_range_has_its_minimum_first_after_every_operation()
    {
        Assert.Equal(new RangedFloat(2, 5), (RangedFloat)(5, 2));
        Assert.Equal(new RangedFloat(-5, -2), new RangedFloat(2, 5) * -1);

        var range = new RangedFloat(-1.7f, 10);
        range.Clamp(3, -1.5f);
        Assert.Equal(new RangedFloat(-1.5f, 3), range);
        range.ClampToInt();
        Assert.Equal(new RangedFloat(-1, 3), range);

        Assert.Equal(0, new RangedFloat(4).InverseLerp(4));
        Assert.Equal(10, new RangedFloat(0, 10).Lerp(2));
    }

    [Fact]
    public void A_disabled_optional_value_reads_as_the_default()
    {
        OptionalField<int> limit = 7;
        Assert.Equal((false, 0, null), (limit.IsEnabled, limit.Value, limit.AsNullable()));
        limit.IsEnabled = true;
        Assert.Equal((7, 7), (limit.Value, limit.AsNullable()));
        Assert.Equal(7, new OptionalField<int>(7).Value);
    }

    [Fact]
    public void A_chance_of_0_or_1_uses_no_random_number()
    {
        using var game = new HeadlessGame();
        ulong state = game.Random.State;

        Assert.False(Extensions.DoExperiment(0));
        Assert.False(Extensions.DoExperiment(-0.5f));
        Assert.True(Extensions.DoExperiment(1));
        Assert.True(Extensions.DoExperiment(7));
        Assert.Equal(state, game.Random.State);

        int successes = Enumerable.Range(0, 1000).Count(_ => Extensions.DoExperiment(0.25f));
        Assert.InRange(successes, 200, 300);
    }

    [Theory]
    [InlineData(4705, new[] { 4, 7, 0, 5 })]
    [InlineData(0, new[] { 0 })]
    [InlineData(-42, new[] { 0, -4, -2 })]
    public void Digits(int number, int[] digits) => Assert.Equal(digits, Extensions.GetDigits(number));
}
