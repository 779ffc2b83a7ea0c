/// <summary>Moves a large enemy aside while it walks into another one, so that both can be seen.</summary>
public sealed class EnemySpacing : Component
{
    /// <summary>Distance below which an enemy moves aside, as a factor on the sum of both radii.</summary>
    private const float DistanceFactor = 1.3f;

    /// <summary>An enemy moves aside at full speed when a third of that distance is missing.</summary>
    private const float Sharpness = 3;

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

    /// <summary>Returns the side away from the other large enemies that are too close: up to 1 for the right, down to -1 for the left.</summary>
    private float SideToClear(Vector3 position)
    {
        IReadOnlyList<Enemy> enemies = EnemyManager.Instance!.ActiveEnemies;
        float side = 0;
        for (int i = 0; i < enemies.Count; i++)
        {
            Enemy other = enemies[i];
            float missing = 1 - (Vector3.Distance(position, other.Position) / (DistanceFactor * (_enemy.Radius + other.Radius)));
            if (missing > 0 && other != _enemy && other.Object.Get<EnemySpacing>() is not null)
                side += Vector3.Dot(position - other.Position, Transform.Right) < 0 ? -missing : missing;
        }
        return Math.Clamp(side * Sharpness, -1, 1);
    }
}
