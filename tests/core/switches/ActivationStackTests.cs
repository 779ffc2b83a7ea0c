namespace Tests.Core;

public sealed class ActivationStackTests
{
    private readonly List<bool> _events = [];
    private readonly ActivationStack _stack;

    public ActivationStackTests() => _stack = new ActivationStack(_events.Add);

    [Fact]
    public void The_switch_is_off_after_its_last_owner_has_deactivated_it()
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
    public void Activations_with_and_without_an_id_share_one_count()
    {
        _stack.Activate(5);
        Assert.True(_stack.TryDeactivate());
        Assert.False(_stack.TryDeactivate(5));              // the count is already 0

        Assert.Equal([true, false], _events);
        Assert.Equal(0, _stack.StackState);
    }

    [Fact]
    public void The_switch_cannot_be_activated_while_an_owner_disallows_it()
    {
        _stack.Activate(1);
        _stack.DisallowActivation(7);
        _stack.DisallowActivation("eight");
        Assert.False(_stack.Activate(2));
        Assert.True(_stack.TryDeactivate(1));
        Assert.False(_stack.TryAllowActivation(7));
        Assert.False(_stack.Activate());
        Assert.True(_stack.TryAllowActivation("eight"));
        Assert.True(_stack.Activate(2));                    // the refused activation was not counted
    }

    [Fact]
    public void Forced_restore_removes_all_owners_and_raises_the_event()
    {
        _stack.Activate(1);
        _stack.DisallowActivation(7);
        _stack.ForceRestoreAndDeactivate();
        _stack.ForceRestoreAndDeactivate();                 // raises it again

        Assert.True(_stack.Activate(1));
        Assert.Equal([true, false, false, true], _events);
    }

    [Fact]
    public void State_is_correct_when_a_handler_switches_it_on_again()
    {
        _stack.Activate(1);
        _stack.StateChanged += isOn => _ = isOn || _stack.Activate(2);

        Assert.False(_stack.TryDeactivate(1));
        Assert.True(_stack.IsActive);
    }
}
