using Orvane.Utils;

namespace Tests.Unused;

public sealed class RandomizerConstraintTests
{
    [Fact]
    public void Every_series_has_the_given_number_of_successes()
    {
        using var game = new HeadlessGame();
        var rule = new RandomizerConstraint(3, 10);
        for (int series = 0; series < 50; series++)
            Assert.Equal(3, Enumerable.Range(0, 10).Count(_ => rule.DoExperiment()));
    }

    [Theory]
    [InlineData(3, 10, 0.5f, 3, 10)]
    [InlineData(3, 10, 0.45f, 4, 8)]
    [InlineData(0, 10, 0.25f, 2, 8)]
    public void A_probability_is_converted_to_the_nearest_ratio(int count, int of, float probability, int newCount, int newOf)
    {
        var rule = new RandomizerConstraint(count, of);
        rule.RemapProbability(probability);
        Assert.Equal((newCount, newOf), (rule.GuaranteedCount, rule.OfCount));
    }

    [Fact]
    public void One_of_the_successful_chances_is_applied()
    {
        using var game = new HeadlessGame();
        Action win = () => { };
        Action fail = () => { };
        ComplexRandomizerConstraint chances = new ComplexRandomizerConstraint()
            .AddConstraint(RandomizerConstraint.NewZero, fail)
            .AddConstraint(new RandomizerConstraint(0, 4, [true]), win)
            .SetFailedAction(fail);
        Assert.Same(win, chances.DoExperiment().RandomAction);
        Assert.Same(fail, chances.DoExperiment().RandomAction);
    }
}
