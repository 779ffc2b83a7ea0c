/// <summary>Moves enemies in a straight line to a destination, in addition to their own movement.</summary>
public sealed class EnemyMover : SceneSingleton<EnemyMover>
{
    private const float ArrivalDistance = 0.1f;

    /// <summary>
    /// Lets the physics step loop by index and remove enemies on the way. Each enemy in it also has
    /// an entry in the dictionary.
    /// </summary>
    private readonly List<Enemy> _enemies = [];
    private readonly Dictionary<Enemy, (Vector3 Destination, float Speed)> _moves = [];

    /// <summary>Starts moving an enemy, or changes its destination if it is already moving.</summary>
    public void AddEnemy(Enemy enemy, Vector3 destination, float moveSpeed)
    {
        // A second entry in the list would move the enemy twice per step.
        if (!_moves.ContainsKey(enemy))
            _enemies.Add(enemy);
        UpdateEnemy(enemy, destination, moveSpeed);
    }

    public void UpdateEnemy(Enemy enemy, Vector3 destination, float moveSpeed) => _moves[enemy] = (destination, moveSpeed);

    public void RemoveEnemy(Enemy enemy)
    {
        _enemies.Remove(enemy);
        _moves.Remove(enemy);
    }

    /// <summary>
    /// False for an enemy without a move. Arrival doesn't end the move, so the enemy is held at its
    /// destination until RemoveEnemy is called.
    /// </summary>
    public bool DestinationReached(Enemy enemy) =>
        _moves.TryGetValue(enemy, out (Vector3 Destination, float) move) && Vector3.Distance(enemy.Position, move.Destination) < ArrivalDistance;

    protected override void OnPhysicsStep()
    {
        for (int i = 0; i < _enemies.Count; i++)
        {
            Enemy enemy = _enemies[i];
            if (!enemy.Exists())
            {
                RemoveEnemy(enemy);
                // Removal shifts the next enemy into this index. Without the step back, removing
                // index 2 would skip the enemy that was at 3.
                i--;
                continue;
            }
            (Vector3 destination, float speed) = _moves[enemy];
            enemy.Transform.Position = enemy.Position.MoveTowards(destination, speed * Clock.Delta);
        }
    }
}
