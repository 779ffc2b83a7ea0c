/// <summary>Explosion that damages colliders on given layers.</summary>
internal sealed class ColliderBlast : IBlast
{
    private const int MaxTargets = 100;

    private NonAllocArray<Collider> _targets = null!;
    private ExplosionArgs _args;
    private Action<Collider>? _onDetectedHit;
    private Predicate<Collider>? _predicate;
    private int _done;

    /// <summary>Finds the targets. Later movement does not change them.</summary>
    public void Begin(in ExplosionArgs args, LayerMask layers, Action<Collider>? onDetectedHit, Predicate<Collider>? predicate)
    {
        (_args, _onDetectedHit, _predicate, _done) = (args, onDetectedHit, predicate, 0);
        _targets = PoolingUtils.CollidersListPool.GetOrCreate(MaxTargets);
        _targets.Count = Game.Current.Colliders.OverlapSphere(args.Position, args.Radius, layers, _targets.RawArray);
        for (int i = 0; i < _targets.Count; i++)
            _targets.RawArray[i] = FindShield(i) ?? _targets[i];
    }

    public bool Continue()
    {
        for (int remaining = Explosion.MaxExplosionTargetsPerFrame; remaining > 0 && _done < _targets.Count; remaining--)
        {
            Collider target = _targets[_done++];
            if (target.Exists() && _predicate?.Invoke(target) != false)
                Hurt(target);
        }
        if (_done < _targets.Count)
            return true;
        Array.Clear(_targets.RawArray, 0, _targets.Count);
        PoolingUtils.CollidersListPool.Release(_targets);
        return false;
    }

    /// <summary>Returns the shield between the explosion and a target; null if there is none or an earlier target was already replaced by it.</summary>
    private Collider? FindShield(int target)
    {
        Vector3 direction = _targets[target].Transform.Position - _args.Position;
        return Game.Current.Colliders.CastRay(_args.Position, direction, direction.Length(), LayerMask.Of(Layers.Shield), out CastHit hit)
            && hit.Collider!.Object.Get<Shield>() is not null && Array.IndexOf(_targets.RawArray, hit.Collider, 0, target) < 0 ? hit.Collider : null;
    }

    private void Hurt(Collider target)
    {
        Vector3 point = target.ClosestPoint(_args.Position);
        target.Object.GetInParents<IDamageable_Health>()?.TakeDamage(new DamageArgs(_args.Damage, point, point - _args.Position, _args.Power, true, null));
        Game.Current.Log.Raise("the hits of an explosion", _onDetectedHit, target);
    }
}
