namespace Engine.Tests.Platform;

public sealed class FramePaceTests
{
    /// <summary>VSync waits for the next refresh of the screen, so the limit must lie above a whole share of the screen's rate and below the next one.</summary>
    [Theory]
    [InlineData(60, 60, 30)]
    [InlineData(75, 75, 25)]
    [InlineData(144, 144, 28)]
    [InlineData(360, 180, 30)]
    [InlineData(24, 24, 24)]
    public void Every_frame_is_shown_for_the_same_number_of_refreshes(int screen, int running, int slowed)
    {
        Assert.InRange(FramePace.Limit(screen, isSlowed: false), running + 1, running * 1.1);
        Assert.InRange(FramePace.Limit(screen, isSlowed: true), slowed + 1, slowed * 1.1);
    }

    [Fact]
    public void Screen_without_a_known_rate_gets_60_frames_per_second() => Assert.Equal(60, FramePace.Limit(0, isSlowed: false));
}
