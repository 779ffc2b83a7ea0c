namespace Tests.Core;

public sealed class ActivationStackTests
{
    private readonly List<bool> _events = [];
    private readonly ActivationStack _stack;

    public ActivationStackTests() => _stack = new ActivationStack(_events.Add);

    [Fact]
    public void Goes_off_after_the_last_owner_has_let_go()
    {
        Assert.True(_stack.Activate("abc"));
        Assert.False(_stack.Activate(1099313834));          // the same owner
        Assert.False(_stack.Activate(2));
        Assert.False(_stack.TryDeactivate("abc"));
        Assert.False(_stack.TryDeactivate("abc"));
        Assert.True(_stack.TryDeactivate(2));

        Assert.Equal([true, false], _events);
    }

    [Fact]
    public void One_with_an_id_and_one_without_share_a_count()
    {
        _stack.Activate(5);
        Assert.True(_stack.TryDeactivate());
        Assert.False(_stack.TryDeactivate(5));              // finds nothing left to let go of

        Assert.Equal([true, false], _events);
        Assert.Equal(0, _stack.StackState);
    }

    [Fact]
    public void Nobody_switches_it_on_while_anyone_forbids_it()
    {
        _stack.Activate(1);
        _stack.DisallowActivation(7);
        _stack.DisallowActivation("eight");
        Assert.False(_stack.Activate(2));
        Assert.True(_stack.TryDeactivate(1));
        Assert.False(_stack.TryAllowActivation(7));
        Assert.False(_stack.Activate());
        Assert.True(_stack.TryAllowActivation("eight"));
        Assert.True(_stack.Activate(2));                    // the refused call was not remembered
    }

    [Fact]
    public void A_forced_restore_lifts_everything_and_always_says_off()
    {
        _stack.DisallowActivation(7);
        _stack.ForceRestoreAndDeactivate();

        Assert.True(_stack.Activate(1));
        Assert.Equal([false, true], _events);
    }

    [Fact]
    public void Tells_the_truth_when_a_handler_switches_it_on_again()
    {
        _stack.Activate(1);
        _stack.StateChanged += isOn => _ = isOn || _stack.Activate(2);

        Assert.False(_stack.TryDeactivate(1));
        Assert.True(_stack.IsActive);
    }
}
