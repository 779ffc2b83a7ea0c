namespace Engine.Tests;

public class RandomNumberTests
{
    [Fact]
    public void The_same_state_repeats_the_same_numbers()
    {
        var numbers = new RandomNumbers(7);
        ulong state = numbers.State;
        int[] first = [.. Enumerable.Range(0, 50).Select(_ => numbers.Range(-5, 5))];
        numbers.State = state;

        Assert.Equal(first, Enumerable.Range(0, 50).Select(_ => numbers.Range(-5, 5)));
        Assert.Equal(Enumerable.Range(-5, 10), first.Concat(Enumerable.Range(0, 500).Select(_ => numbers.Range(-5, 5))).Distinct().Order());
        Assert.Equal(3, numbers.Range(3, 3));
    }

    [Fact]
    public void Random_fractions_are_evenly_distributed()
    {
        var numbers = new RandomNumbers(1);
        float[] drawn = [.. Enumerable.Range(0, 10_000).Select(_ => numbers.Range(10f, 20f))];

        Assert.All(drawn, number => Assert.InRange(number, 10, 20));
        Assert.InRange(drawn.Average(), 14.8f, 15.2f);
        Assert.InRange(drawn.Count(number => number < 11), 900, 1100);
    }
}
