/// <summary>All enemies of the battle, with queries by distance and explosions.</summary>
/// <remarks>Distance queries return only enemies on screen, so nothing is shot at before it comes into view.</remarks>
public sealed class EnemyManager : SceneSingleton<EnemyManager>
{
    public const int MaxExplosionTargetsPerFrame = 5;

    private const float BlastHeight = 10.6f;

    private static readonly OnDamageHandler s_hit = (enemy, at, damage, power, _) => enemy.TakeDamage(damage, at, Vector3.Zero, power, explosion: true);

    private static readonly OnDamageHandler s_poison = (enemy, at, damage, power, duration) =>
    {
        enemy.TakePoisonDamage(damage, at, power, explosion: true);
        enemy.Poison(duration, damage);
    };

    private static readonly OnDamageHandler s_shock = (enemy, at, damage, power, duration) =>
    {
        enemy.TakeDamage(damage, at, Vector3.Zero, power, explosion: false);
        enemy.Shock(duration);
    };

    private readonly List<Enemy> _activeEnemies = [];
    private readonly List<Enemy> _deadEnemies = [];
    private readonly RunningBlasts<EnemyBlast> _blasts = new();
    private double _playerKills;

    static EnemyManager() => Statics.ResetWith(() => EnemyAdded = EnemyRemoved = null);

    /// <summary>Applies an explosion to one enemy.</summary>
    public delegate void OnDamageHandler(Enemy enemy, Vector3 position, float damage, float power, float duration);

    public static event Action<Enemy>? EnemyAdded;
    public static event Action<Enemy>? EnemyRemoved;

    /// <summary>Living enemies in order of arrival.</summary>
    public IReadOnlyList<Enemy> ActiveEnemies => _activeEnemies;

    public NonAllocListPool<Enemy> EnemyListsPool { get; } = new();

    public NonAllocListPool<Shield> ShieldListsPool { get; } = new();

    public void AddEnemyAsActive(Enemy enemy)
    {
        _activeEnemies.Add(enemy);
        Game.Current.Log.Raise(nameof(EnemyAdded), EnemyAdded, enemy);
    }

    public void RemoveActiveEnemy(Enemy enemy)
    {
        _activeEnemies.Remove(enemy);
        Game.Current.Log.Raise(nameof(EnemyRemoved), EnemyRemoved, enemy);
    }

    public void AddEnemyAsDead(Enemy enemy)
    {
        _deadEnemies.Add(enemy);
        _playerKills++;
    }

    public void RemoveDeadEnemy(Enemy enemy) => _deadEnemies.Remove(enemy);

    public int GetActiveCount() => _activeEnemies.Count;

    public double GetPlayerKills() => _playerKills;

    public Enemy? ClosestEnemy(Vector3 pos, float radius, Predicate<Enemy>? predicate = null) => Closest(pos, radius, predicate, []);

    public Enemy? ClosestEnemy(Vector3 pos, float radius, Enemy? excluded) => Closest(pos, radius, null, [excluded]);

    public Enemy? ClosestEnemy(Vector3 pos, float radius, Enemy[] excluded) => Closest(pos, radius, null, excluded);

    /// <summary>Returns the enemy closest to <paramref name="closestTo"/> among those within <paramref name="radius"/> of <paramref name="zonePos"/>.</summary>
    public Enemy? ClosestEnemy(Vector3 closestTo, Vector3 zonePos, float radius)
    {
        Enemy? closest = null;
        float min = float.PositiveInfinity;
        for (int i = 0; i < _activeEnemies.Count; i++)
        {
            Enemy enemy = _activeEnemies[i];
            if (IsNearer(enemy, zonePos, radius, out _) && enemy.DistanceTo(closestTo) is var distance && distance < min)
            {
                closest = enemy;
                min = distance;
            }
        }
        return closest;
    }

    /// <summary>Replaces the list's content with the enemies within the radius, in order of arrival.</summary>
    public void GetAllCloseEnemiesNonAlloc(Vector3 pos, float radius, NonAllocList<Enemy> inRange)
    {
        inRange.ResetCount();
        for (int i = 0; i < _activeEnemies.Count; i++)
        {
            if (IsNearer(_activeEnemies[i], pos, radius, out _))
                inRange.Add(_activeEnemies[i]);
        }
    }

    public Enemy[] GetAllCloseEnemies(Vector3 pos, float radius) => [.. _activeEnemies.Where(enemy => IsNearer(enemy, pos, radius, out _))];

    /// <summary>Returns any living enemy, also one off screen; null if there is none.</summary>
    public Enemy? RandomEnemy() => _activeEnemies.Count == 0 ? null : _activeEnemies[Game.Current.Random.Range(0, _activeEnemies.Count)];

    public void KillAllEnemies()
    {
        foreach (Enemy enemy in _activeEnemies.ToArray())
            enemy.Kill();
    }

    public void RemoveAllDeadEnemies()
    {
        foreach (Enemy enemy in _deadEnemies.ToArray())
            enemy.RemoveDead();
    }

    /// <summary>Deals full damage to every enemy on screen within the radius.</summary>
    public void Explosion(float power, Vector3 pos, float radius, float damage) => DoExplosion(power, pos, radius, damage, 0, s_hit);

    /// <summary>Like <see cref="Explosion"/>, and poisons with the same damage per second.</summary>
    public void AcidExplosion(float power, Vector3 pos, float radius, float damage, float duration) => DoExplosion(power, pos, radius, damage, duration, s_poison);

    public void DoExplosion(float power, Vector3 pos, float radius, float damage, float duration, OnDamageHandler onDamage)
    {
        pos.Y = BlastHeight;
        DebugManager.Instance?.ShowExplosion(pos, radius);
        EnemyBlast blast = CreateBlast(pos, damage, power, duration, onDamage);
        blast.AddVisibleEnemies(this, radius);
        _blasts.Start(blast);
    }

    /// <summary>Shocks every enemy within the radius, also those off screen. Only those on screen lose health.</summary>
    public void ShockExplosion(Vector3 pos, float radius, float damage, float duration)
    {
        pos.Y = BlastHeight;
        DebugManager.Instance?.ShowExplosion(pos, radius);
        EnemyBlast blast = CreateBlast(pos, damage, 1, duration, s_shock);
        for (int i = 0; i < _activeEnemies.Count; i++)
        {
            if (_activeEnemies[i].DistanceTo(pos) <= radius)
                blast.Add(_activeEnemies[i]);
        }
        _blasts.Start(blast);
    }

    /// <summary>Drops a destroyed enemy from all lists, without raising events.</summary>
    internal void Unregister(Enemy enemy)
    {
        _activeEnemies.Remove(enemy);
        _deadEnemies.Remove(enemy);
    }

    protected override void OnPhysicsStep() => _blasts.Continue();

    private EnemyBlast CreateBlast(Vector3 pos, float damage, float power, float duration, OnDamageHandler onDamage)
    {
        EnemyBlast blast = _blasts.GetOrCreate();
        blast.Begin(pos, damage, power, duration, onDamage);
        return blast;
    }

    private Enemy? Closest(Vector3 pos, float radius, Predicate<Enemy>? predicate, ReadOnlySpan<Enemy?> excluded)
    {
        Enemy? closest = null;
        for (int i = 0; i < _activeEnemies.Count; i++)
        {
            Enemy enemy = _activeEnemies[i];
            if (IsNearer(enemy, pos, radius, out float distance) && !excluded.Contains(enemy) && predicate?.Invoke(enemy) != false)
            {
                closest = enemy;
                radius = distance;
            }
        }
        return closest;
    }

    private static bool IsNearer(Enemy enemy, Vector3 pos, float radius, out float distance)
    {
        distance = radius;
        Vector3 way = (enemy.Position - pos) with { Y = 0 };
        float reach = radius + enemy.Radius;            // cheaper than the closest point, which only the near ones need
        if (way.LengthSquared() >= reach * reach || !ScreenManager.Instance!.IsOnScreen(enemy.Position))
            return false;
        distance = enemy.DistanceTo(pos);
        return distance < radius;
    }
}
