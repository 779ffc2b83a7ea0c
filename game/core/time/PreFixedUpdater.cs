namespace Orvane.Quellmark.Utils;

/// <summary>Calls what was handed to it in the next physics step.</summary>
public sealed class PreFixedUpdater : Component
{
    private readonly Queue<Action?> _actions = [];

    public void Enqueue(Action? action) => _actions.Enqueue(action);

    // Off the queue first: one that throws must not come again, nor keep the others waiting for ever.
    protected override void OnPhysicsStep()
    {
        while (_actions.TryDequeue(out Action? action))
            action?.Invoke();
    }
}
