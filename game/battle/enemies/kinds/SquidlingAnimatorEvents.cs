/// <summary>Sets the animator parameter "isMoving" while a squidling is in the air.</summary>
public sealed class SquidlingAnimatorEvents : Component
{
    private Animator _ani = null!;

    /// <summary>True while in the air.</summary>
    public bool moving { get; private set; }

    public void Moving() => SetMoving(true);

    public void NotMoving() => SetMoving(false);

    protected override void OnCreated()
    {
        _ani = Object.Get<Animator>()!;
        _ani.EventFired += OnAnimatorEvent;
        UntilRemoved(() => _ani.EventFired -= OnAnimatorEvent);
    }

    private void OnAnimatorEvent(string name)
    {
        if (name == nameof(Moving))
            Moving();
        else if (name == nameof(NotMoving))
            NotMoving();
    }

    private void SetMoving(bool isMoving)
    {
        moving = isMoving;
        _ani.SetBool("isMoving", isMoving);
    }
}
