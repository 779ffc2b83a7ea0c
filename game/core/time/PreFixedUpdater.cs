namespace Orvane.Quellmark.Utils;

/// <summary>Calls queued actions in the next physics step.</summary>
public sealed class PreFixedUpdater : Component
{
    private readonly Queue<Action?> _actions = [];

    public void Enqueue(Action? action) => _actions.Enqueue(action);

    // Removed from the queue first, so that an action that throws neither repeats nor blocks the others.
    protected override void OnPhysicsStep()
    {
        while (_actions.TryDequeue(out Action? action))
            action?.Invoke();
    }
}
