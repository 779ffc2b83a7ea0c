/// <summary>Number of living enemies. Disabled: it destroys its object in the first frame.</summary>
public sealed class DebugEnemiesCounter : Component
{
    private Label _counter = null!;
    private EnemyManager? _manager;

    protected override void OnFirstFrame()
    {
        _counter = Object.Get<Label>()!;
        _manager = EnemyManager.Instance;
        Object.Destroy();
    }

    protected override void OnUpdate() => _counter.Text = $"Enemies:{_manager?.GetActiveCount()}";
}
