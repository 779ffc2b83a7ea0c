/// <summary>Moves an enemy aside while it walks into another one that also has this component, so that both can be seen.</summary>
public sealed class EnemySpacing : Component
{
    /// <summary>Distance below which it moves aside.</summary>
    public required float Distance { get; init; }

    private Enemy _enemy = null!;
    private Vector3 _lastPosition;

    protected override void OnCreated() => _enemy = Object.Get<Enemy>()!;

    protected override void OnFirstFrame() => _lastPosition = Transform.Position;

    protected override void OnPhysicsStep()
    {
        Vector3 position = Transform.Position;
        float step = Vector3.Distance(position, _lastPosition);
        if (step > 0 && _enemy.IsAlive)
            Transform.Position = position += Transform.Right * (step * SideToClear(position));
        _lastPosition = position;
    }

    /// <summary>Returns 1 for the right, -1 for the left, and 0 if no other enemy is too close.</summary>
    private int SideToClear(Vector3 position)
    {
        IReadOnlyList<Enemy> enemies = EnemyManager.Instance!.ActiveEnemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            Enemy other = enemies[i];
            if (other != _enemy && Vector3.Distance(position, other.Position) < Distance && other.Object.Get<EnemySpacing>() is not null)
                return Vector3.Dot(position - other.Position, Transform.Right) < 0 ? -1 : 1;
        }
        return 0;
    }
}
