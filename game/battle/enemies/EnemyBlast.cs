/// <summary>A blast among the enemies.</summary>
internal sealed class EnemyBlast : IBlast
{
    private const int MaxAtOnce = EnemyManager.MaxExplosionTargetsPerFrame;

    private static readonly Predicate<Collider> s_isBase = static collider => collider.Object.GetInParents<EnemyBase>() is not null;

    private readonly NonAllocList<Enemy> _toDamage = new();
    private readonly NonAllocList<Shield> _shields = new();
    private readonly HashSet<SceneObject> _skip = [];

    private Vector3 _position;
    private float _damage, _power, _duration;
    private float _reachOfBases;        // 0: it leaves enemy bases alone
    private EnemyManager.OnDamageHandler _onDamage = null!;
    private bool _isSilent;             // no numbers are shown
    private int _enemiesDone, _shieldsDone;

    /// <summary>Chooses whom it hurts. From here on nobody can get out of its way.</summary>
    public void Begin(Vector3 position, float damage, float power, float duration, EnemyManager.OnDamageHandler onDamage)
    {
        (_position, _damage, _power, _duration, _onDamage) = (position, damage, power, duration, onDamage);
        (_enemiesDone, _shieldsDone, _isSilent, _reachOfBases) = (0, 0, false, 0);
        _toDamage.ResetCount();
        _shields.ResetCount();
    }

    /// <summary>Everybody who can be seen, except those behind a shield: that is hit in their place.</summary>
    public void FindVisible(EnemyManager manager, float radius)
    {
        _reachOfBases = radius;
        TakeOverExceptions();
        NonAllocList<Enemy> inRange = manager.EnemyListsPool.GetOrCreate();
        manager.GetAllCloseEnemiesNonAlloc(_position, radius, inRange);
        for (int i = 0; i < inRange.Count; i++)
        {
            Enemy enemy = inRange[i];
            if (!_skip.Contains(enemy.Object) && IsInTheOpen(enemy))
                _toDamage.Add(enemy);
        }
        manager.EnemyListsPool.Release(inRange);
        _skip.Clear();
    }

    public void Add(Enemy enemy) => _toDamage.Add(enemy);

    public bool GoOn()
    {
        for (int rest = MaxAtOnce; _enemiesDone < _toDamage.Count; rest--)
        {
            if (rest == 0)
                return true;
            Hurt(_toDamage[_enemiesDone++]);
        }
        for (int rest = MaxAtOnce; _shieldsDone < _shields.Count; rest--)
        {
            if (rest == 0)
                return true;
            Shield shield = _shields[_shieldsDone++];
            if (shield.Exists())
                shield.TakeDamage(_damage);
        }
        if (_reachOfBases > 0 && EnemyBase.Instances.Count > 0)
            Explosion.Explode(new ExplosionArgs(_position, _damage, _reachOfBases, _power), Layers.Enemies, predicate: s_isBase);
        return false;
    }

    /// <summary>Those that are named before a blast count for this one only.</summary>
    private void TakeOverExceptions()
    {
        _skip.UnionWith(Explosion.Skip);
        _isSilent = Explosion.SkipDealedDamagePopupsFromDamageDealer.Count > 0;
        Explosion.Skip.Clear();
        Explosion.SkipDealedDamagePopupsFromDamageDealer.Clear();
    }

    /// <summary>A shield protects one. It is struck once, and whoever else is behind it is hit as well.</summary>
    private bool IsInTheOpen(Enemy enemy)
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

    private void Hurt(Enemy enemy)
    {
        if (!enemy.Exists())
            return;
        enemy.Stats.SkipDamagePopups = _isSilent;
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
