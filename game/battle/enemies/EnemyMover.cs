/// <summary>Moves enemies straight to where they are sent, whatever else they have in mind.</summary>
public sealed class EnemyMover : SceneSingleton<EnemyMover>
{
    private const float Near = 0.1f;

    private readonly List<Enemy> _enemies = [];
    private readonly Dictionary<Enemy, (Vector3 Destination, float Speed)> _orders = [];

    /// <summary>One that is on its way already gets new orders.</summary>
    public void AddEnemy(Enemy enemy, Vector3 destination, float moveSpeed)
    {
        if (!_orders.ContainsKey(enemy))
            _enemies.Add(enemy);
        UpdateEnemy(enemy, destination, moveSpeed);
    }

    public void UpdateEnemy(Enemy enemy, Vector3 destination, float moveSpeed) => _orders[enemy] = (destination, moveSpeed);

    public void RemoveEnemy(Enemy enemy)
    {
        _enemies.Remove(enemy);
        _orders.Remove(enemy);
    }

    public bool DestinationReached(Enemy enemy) =>
        _orders.TryGetValue(enemy, out (Vector3 Destination, float) order) && Vector3.Distance(enemy.Position, order.Destination) < Near;

    protected override void OnPhysicsStep()
    {
        for (int i = 0; i < _enemies.Count; i++)
        {
            Enemy enemy = _enemies[i];
            if (!enemy.Exists())
            {
                RemoveEnemy(enemy);
                i--;
                continue;
            }
            (Vector3 destination, float speed) = _orders[enemy];
            Vector3 direction = destination - enemy.Position;
            float step = speed * Clock.Delta;
            enemy.Transform.Position = direction.Length() <= step ? destination : enemy.Position + (direction.Normalized() * step);
        }
    }
}
