namespace Tests.Core;

public sealed class TickTimerTests : IDisposable
{
    private readonly HeadlessGame _game = new();
    private readonly List<string> _journal = [];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_long_frame_raises_all_its_ticks_and_the_remaining_time_counts_for_the_next()
    {
        TickTimer timer = Listen(new TickTimer(10, 0.25f));
        timer.Start();
        timer.Update(0.6f);
        timer.Update(0.15f);
        Assert.Equal(["first", "tick 1", "tick 2", "tick 3"], _journal);
    }

    [Fact]
    public void A_looped_timer_continues_its_tick_count()
    {
        TickTimer timer = Listen(new TickTimer(1, 1) { IsLooped = true });
        timer.Start();
        for (int i = 0; i < 4; i++)
            timer.Update(0.5f);
        timer.Stop();
        timer.Stop();
        Assert.Equal(["first", "tick 1", "ends", "first", "tick 2", "ends", "canceled", "stopped"], _journal);
    }

    [Theory]
    [InlineData(0.25f, 1, 40)]
    [InlineData(0.25f, 0.5f, 40)]
    [InlineData(1, 1, 10)]
    [InlineData(0, 1, 501)]         // once per frame
    public void Ten_seconds_have_the_expected_number_of_ticks(float rate, float scaler, int ticks)
    {
        int count = 0;
        TickTimer.StartNew(10, rate, timeScaler: () => scaler, onTick: _ => count++, onComplete: () => _journal.Add("ends"));
        _game.Run(seconds: 11 / scaler);
        Assert.Equal((ticks, 1), (count, _journal.Count));
    }

    [Fact]
    public void Only_a_timer_on_game_time_follows_the_time_scale()
    {
        _game.Clock.Scale = 0.1f;
        TickTimer scaled = TickTimer.StartNew(4, 1), unscaled = TickTimer.StartNew(4, 1);
        unscaled.UseUnscaledTime = true;
        _game.Run(seconds: 2);
        Assert.Equal(0.2f, scaled.ElapsedDuration, 1e-3f);
        Assert.Equal(2, unscaled.ElapsedDuration, 1e-3f);
    }

    [Fact]
    public void Exception_in_one_timer_does_not_stop_the_others()
    {
        TickTimer.StartNew(1, 0, isLooped: true, onTick: _ => throw new InvalidOperationException("boom"));
        TickTimer behind = TickTimer.StartNew(1, 1);
        _game.RunFrame(0.1f);
        Assert.Equal(0.1f, behind.ElapsedDuration);
        Assert.Single(_game.TakeErrors());
    }

    [Fact]
    public void Timers_end_with_their_scene()
    {
        var scene = new SceneTemplate("Scene", _ => { });
        _game.Scenes.Load(scene);
        _game.RunFrames();
        TickTimer old = Listen(TickTimer.StartNew(0.1f, 1));
        _game.Scenes.Load(scene);
        _game.RunFrames();
        TickTimer fresh = TickTimer.StartNew(0.1f, 1);
        _game.Run(seconds: 1);
        Assert.Equal((true, false), (old.IsAlive, fresh.IsAlive));
        Assert.Empty(_journal);
    }

    private TickTimer Listen(TickTimer timer)
    {
        timer.FirstTick += () => _journal.Add("first");
        timer.Tick += tick => _journal.Add($"tick {tick.tickNumber}");
        timer.Ends += () => _journal.Add("ends");
        timer.Canceled += () => _journal.Add("canceled");
        timer.Stopped += () => _journal.Add("stopped");
        return timer;
    }
}
