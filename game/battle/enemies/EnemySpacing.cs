/// <summary>Moves a large enemy aside while it walks into another one, so that both can be seen.</summary>
public sealed class EnemySpacing : Component
{
    /// <summary>Distance below which an enemy moves aside, as a factor on the sum of both radii.</summary>
    private const float DistanceFactor = 1.3f;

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

    /// <summary>Returns the side away from the other large enemy that is most in the way: 1 for the right, -1 for the left, and 0 if none is too close.</summary>
    private int SideToClear(Vector3 position)
    {
        IReadOnlyList<Enemy> enemies = EnemyManager.Instance!.ActiveEnemies;
        int side = 0;
        float most = 0;
        for (int i = 0; i < enemies.Count; i++)
        {
            Enemy other = enemies[i];
            float missing = (DistanceFactor * (_enemy.Radius + other.Radius)) - Vector3.Distance(position, other.Position);
            if (missing <= most || other == _enemy || other.Object.Get<EnemySpacing>() is null)
                continue;
            most = missing;
            side = Vector3.Dot(position - other.Position, Transform.Right) < 0 ? -1 : 1;
        }
        return side;
    }
}
