/// <summary>Explosion that damages enemies.</summary>
internal sealed class EnemyBlast : IBlast
{
    private const int MaxPerFrame = EnemyManager.MaxExplosionTargetsPerFrame;

    private static readonly Predicate<Collider> s_isBase = static collider => collider.Object.GetInParents<EnemyBase>() is not null;

    private readonly NonAllocList<Enemy> _toDamage = new();
    private readonly NonAllocList<Shield> _shields = new();
    private readonly HashSet<SceneObject> _skip = [];

    private Vector3 _position;
    private float _damage, _power, _duration;
    private float _baseRadius;          // for enemy bases; 0: they are not damaged
    private EnemyManager.OnDamageHandler _onDamage = null!;
    private bool _hidesPopups;          // shows no damage numbers
    private int _enemiesDone, _shieldsDone;

    /// <summary>Resets the explosion for a new use, without targets.</summary>
    public void Begin(Vector3 position, float damage, float power, float duration, EnemyManager.OnDamageHandler onDamage)
    {
        _position = position;
        _damage = damage;
        _power = power;
        _duration = duration;
        _onDamage = onDamage;
        _enemiesDone = 0;
        _shieldsDone = 0;
        _hidesPopups = false;
        _baseRadius = 0;
        _toDamage.ResetCount();
        _shields.ResetCount();
    }

    /// <summary>Adds all enemies on screen within the radius. A shield in between is hit instead of the enemy.</summary>
    public void AddVisibleEnemies(EnemyManager manager, float radius)
    {
        _baseRadius = radius;
        TakeSkippedObjects();
        NonAllocList<Enemy> inRange = manager.EnemyListsPool.GetOrCreate();
        manager.GetAllCloseEnemiesNonAlloc(_position, radius, inRange);
        for (int i = 0; i < inRange.Count; i++)
        {
            Enemy enemy = inRange[i];
            if (!_skip.Contains(enemy.Object) && IsUnshielded(enemy))
                _toDamage.Add(enemy);
        }
        manager.EnemyListsPool.Release(inRange);
        _skip.Clear();
    }

    public void Add(Enemy enemy) => _toDamage.Add(enemy);

    public bool Continue()
    {
        for (int remaining = MaxPerFrame; _enemiesDone < _toDamage.Count; remaining--)
        {
            if (remaining == 0)
                return true;
            DamageEnemy(_toDamage[_enemiesDone++]);
        }
        for (int remaining = MaxPerFrame; _shieldsDone < _shields.Count; remaining--)
        {
            if (remaining == 0)
                return true;
            Shield shield = _shields[_shieldsDone++];
            if (shield.Exists())
                shield.TakeDamage(_damage);
        }
        if (_baseRadius > 0 && EnemyBase.Instances.Count > 0)
            Explosion.Explode(new ExplosionArgs(_position, _damage, _baseRadius, _power), Layers.Enemies, predicate: s_isBase);
        return false;
    }

    /// <summary>Takes over the objects that this explosion skips, and clears the shared lists for the next one.</summary>
    private void TakeSkippedObjects()
    {
        _skip.UnionWith(Explosion.Skip);
        _hidesPopups = Explosion.SkipDealedDamagePopupsFromDamageDealer.Count > 0;
        Explosion.Skip.Clear();
        Explosion.SkipDealedDamagePopupsFromDamageDealer.Clear();
    }

    /// <summary>Returns false for the first enemy behind each shield, and adds the shield to the targets.</summary>
    private bool IsUnshielded(Enemy enemy)
    {
        Vector3 direction = enemy.Position - _position;
        if (!Game.Current.Colliders.CastRay(_position, direction, direction.Length(), LayerMask.Of(Layers.Shield), out CastHit hit))
            return true;
        SceneObject cover = hit.Collider!.Object;
        if (_skip.Contains(cover))
            return false;
        if (cover.Get<Shield>() is not { } shield || _shields.Contains(shield))
            return true;
        _shields.Add(shield);
        return false;
    }

    private void DamageEnemy(Enemy enemy)
    {
        if (!enemy.Exists())
            return;
        enemy.Stats.SkipDamagePopups = _hidesPopups;
        try
        {
            _onDamage(enemy, _position, _damage, _power, _duration);
        }
        finally
        {
            enemy.Stats.SkipDamagePopups = false;
        }
    }
}
