/// <summary>Lets something burst among whoever stands there.</summary>
public static class Explosion
{
    public const int MaxExplosionTargetsPerFrame = 5;

    private const int MostTargets = 100;

    private static readonly NonAllocArrayPool<Collider> s_colliders = new();
    private static Holder? s_holder;

    static Explosion() => Statics.ResetWith(() =>
    {
        Skip.Clear();
        SkipDealedDamagePopupsFromDamageDealer.Clear();
        s_holder = null;
    });

    /// <summary>The next blast among the enemies spares them.</summary>
    public static HashSet<SceneObject> Skip { get; } = [];

    /// <summary>The next blast among the enemies shows no numbers of what they deal.</summary>
    public static HashSet<SceneObject> SkipDealedDamagePopupsFromDamageDealer { get; } = [];

    /// <summary>Routines need somebody who stays.</summary>
    private sealed class Holder : Component;

    public static void Explode(in ExplosionArgs args, Targets targets)
    {
        if (targets.HasFlag(Targets.Enemies))
            EnemyManager.Instance?.Explosion(args.Power, args.Position, args.Radius, args.Damage);
        if (targets.HasFlag(Targets.PlayerTroops))
            Explode(args, LayerMask.Of(Layers.Ally));
        if (targets.HasFlag(Targets.PlayerStructures))
            StructureManager.Instance?.Explosion(args.Damage, args.Position, args.Radius);
    }

    /// <summary>Hurts the health of everything on these layers, a few in each frame. A shield is hit in place of the first one behind it.</summary>
    /// <param name="args">The blast.</param>
    /// <param name="layers">Where it looks.</param>
    /// <param name="onDetectedHit">Is told of each.</param>
    /// <param name="predicate">False: that one is spared.</param>
    public static void Explode(in ExplosionArgs args, LayerMask layers, Action<Collider>? onDetectedHit = null, Predicate<Collider>? predicate = null)
    {
        if (!s_holder.Exists())
        {
            s_holder = new Holder();
            Game.Current.Scenes.Active.Add("Explosions", o => o.Add(s_holder));
        }
        s_holder.StartRoutine(Explode(args, layers, onDetectedHit, predicate));
    }

    private static IEnumerator<Wait> Explode(ExplosionArgs args, LayerMask layers, Action<Collider>? onDetectedHit, Predicate<Collider>? predicate)
    {
        NonAllocArray<Collider> inRange = s_colliders.GetOrCreate(MostTargets), toDamage = s_colliders.GetOrCreate(MostTargets);
        inRange.Count = Game.Current.Colliders.OverlapSphere(args.Position, args.Radius, layers, inRange.RawArray.AsSpan(0, MostTargets));
        for (int i = 0; i < inRange.Count; i++)
            toDamage.Add(FindCover(args.Position, inRange[i], toDamage) ?? inRange[i]);

        for (int i = 0; i < toDamage.Count; i++)
        {
            if (i > 0 && i % MaxExplosionTargetsPerFrame == 0)
                yield return Wait.NextFrame;
            if (toDamage[i].Exists() && predicate?.Invoke(toDamage[i]) != false)
                Hurt(toDamage[i], args, onDetectedHit);
        }
        s_colliders.Release(inRange);
        s_colliders.Release(toDamage);
    }

    /// <summary>The shield between the blast and somebody, unless it has taken the place of another one already.</summary>
    private static Collider? FindCover(Vector3 from, Collider target, NonAllocArray<Collider> taken)
    {
        Vector3 way = target.Transform.Position - from;
        return Game.Current.Colliders.CastRay(from, way, way.Length(), LayerMask.Of(Layers.Shield), out CastHit hit)
            && hit.Collider!.Object.Get<Shield>() is not null && !taken.Contains(hit.Collider) ? hit.Collider : null;
    }

    private static void Hurt(Collider target, in ExplosionArgs args, Action<Collider>? onDetectedHit)
    {
        Vector3 point = target.ClosestPoint(args.Position);
        target.Object.GetInParents<IDamageable_Health>()?.TakeDamage(new DamageArgs(args.Damage, point, point - args.Position, args.Power, true, null));
        if (onDetectedHit is not null)
            Game.Current.Log.Raise(nameof(onDetectedHit), onDetectedHit, target);
    }
}
