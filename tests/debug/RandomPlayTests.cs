namespace Tests.Debug;

public class RandomPlayTests
{
    /// <summary>If it fails, <c>./run bench RandomPlay new --seed N</c> prints the input that led there. For a late save, write "late" instead of "new".</summary>
    [Theory]
    [InlineData(1, false, 15)]
    [InlineData(2, true, 5)]
    public void Random_input_finds_no_error_no_dead_end_and_no_wrong_reward(int seed, bool isLate, int minutes)
    {
        using var play = new RandomPlay(seed, isLate);
        play.Play(minutes);
        play.Finish();
    }
}
