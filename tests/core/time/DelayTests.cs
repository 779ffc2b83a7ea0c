using CoroutineHolder = Orvane.Quellmark.Utils.CoroutineHolder;

namespace Tests.Core;

public sealed class DelayTests : IDisposable
{
    private sealed class Host : Component;

    private readonly HeadlessGame _game = new();
    private readonly List<string> _journal = [];
    private readonly Host _host = new();

    public DelayTests() => _game.Scenes.Active.Add("host", o => o.Add(_host));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Delayed_call_ends_with_its_owner()
    {
        Assert.NotNull(_host.InvokeDelayed(() => _journal.Add("never"), 0.1f));
        _host.InvokeNextFrame(() => _journal.Add("this frame"));
        _game.RunFrames();
        _host.Object.SetActive(false);
        Assert.Null(_host.InvokeDelayed(() => _journal.Add("never"), 0.1f));
        Assert.Null(((Host?)null).InvokeSkipOneFrame(() => _journal.Add("never")));
        _host.Object.SetActive(true);
        _game.Run(seconds: 1);
        Assert.Equal(["this frame"], _journal);
    }

    [Fact]
    public void InvokeNextFrame_waits_while_the_time_scale_is_0()
    {
        _game.Clock.Scale = 0;
        _host.InvokeNextFrame(() => _journal.Add("once"));
        _game.RunFrames(5);
        Assert.Empty(_journal);
        _game.Clock.Scale = 1;
        _game.RunFrames(5);
        Assert.Equal(["once"], _journal);
    }

    [Fact]
    public void A_second_persistent_CoroutineHolder_destroys_itself()
    {
        CoroutineHolder first = CoroutineHolder.Persistant, second = new();
        _game.Scenes.Active.Add("second", o => o.Add(second));
        _game.RunFrames();
        Assert.Equal((true, false), (first.Exists(), second.Exists()));
        Assert.Same(first, CoroutineHolder.Persistant);
    }

    [Fact]
    public void A_repeated_call_has_a_fixed_interval_until_it_is_stopped()
    {
        Routine? routine = _host.InvokeDelayedRepeating(() => _journal.Add($"{_game.Clock.Now:0.0}"), 0.5f, 0.2f);
        _game.Run(seconds: 1);
        _host.StopAndNullify(ref routine);
        _game.Run(seconds: 1);
        Assert.Equal(["0.5", "0.7", "0.9"], _journal);
    }

    [Fact]
    public void An_action_that_throws_delays_the_rest_of_its_queue_by_one_frame()
    {
        _host.Object.Add(new FromAsyncThread());
        var thread = new Thread(() =>
        {
            FromAsyncThread.RunInMainThread(() => _journal.Add("1"));
            FromAsyncThread.RunInMainThread(() => throw new InvalidOperationException("boom"));
            FromAsyncThread.RunInMainThread(() => _journal.Add("3"));
        });
        thread.Start();
        thread.Join();

        _game.RunFrame(0.02f);
        Assert.Single(_game.TakeErrors());
        Assert.Equal(["1"], _journal);
        _game.RunFrames();
        FromAsyncThread.RunInMainThread(() => _journal.Add("at once"));
        Assert.Equal(["1", "3", "at once"], _journal);
    }
}
