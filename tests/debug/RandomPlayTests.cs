namespace Tests.Debug;

public class RandomPlayTests
{
    /// <summary>If it fails, <c>./run bench RandomPlay new --seed N</c> prints the input that led there.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void Random_input_finds_no_error_no_dead_end_and_no_wrong_reward(int seed, bool isLate)
    {
        using var play = new RandomPlay(seed, isLate);
        play.Play(minutes: 12);
    }
}
