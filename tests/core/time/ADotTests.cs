namespace Tests.Core;

public sealed class ADotTests : IDisposable
{
    private sealed class Burn(Action<ADot.TickArgs> onDamageTick, DotMultipleActivationType type) : ADot(onDamageTick, type);

    private readonly HeadlessGame _game = new();
    private readonly List<float> _hits = [];
    private readonly List<string> _journal = [];

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(DotMultipleActivationType.AddDuration, 2, 4)]
    [InlineData(DotMultipleActivationType.NewDuration, 10, 7)]
    [InlineData(DotMultipleActivationType.MaxDuration, 2, -1)]      // ends in the next frame
    [InlineData(DotMultipleActivationType.Ignore, 2, 2)]
    public void Applied_again_after_3_of_5_seconds(DotMultipleActivationType type, float duration, float remaining)
    {
        Burn burn = Make(type);
        Assert.True(burn.TryStart(5, 10, 5));
        _game.Run(seconds: 3);
        _hits.Clear();

        Assert.Equal(type != DotMultipleActivationType.Ignore, burn.TryStart(duration, 20, 7));

        Assert.Equal(remaining, burn.RemaningDuration, 1e-3f);
        Assert.Equal(type == DotMultipleActivationType.Ignore ? [] : [7], _hits);
        _game.Run(seconds: 0.26f);
        Assert.Equal(remaining > 0, burn.IsActive);
        Assert.Equal(type == DotMultipleActivationType.Ignore ? 10 : 20, burn.DamagePerSecond);
    }

    [Fact]
    public void Three_seconds_have_an_initial_hit_and_twelve_ticks()
    {
        Make(DotMultipleActivationType.NewDuration).TryStart(3, 10, 5);
        _game.Run(seconds: 5);
        Assert.Equal([5, .. Enumerable.Repeat(2.5f, 12)], _hits);
    }

    [Fact]
    public void Stopping_ends_the_damage_once_and_a_start_can_be_refused()
    {
        Burn burn = Make(DotMultipleActivationType.Ignore);
        burn.TryStart(5, 10, 0);
        burn.Stop();
        burn.Stop();
        _game.Run(seconds: 1);
        burn.Validate += application => application.canStart = false;
        Assert.False(burn.TryStart(5, 10, 0));
        Assert.Equal(["starts 5", "ends, cancelled: True"], _journal);
        Assert.Equal([0], _hits);
    }

    private Burn Make(DotMultipleActivationType type)
    {
        var burn = new Burn(tick => _hits.Add(tick.damage), type);
        burn.Starts += start => _journal.Add($"starts {start.duration}");
        burn.Ends += end => _journal.Add($"ends, cancelled: {end.isCancelled}");
        return burn;
    }
}
