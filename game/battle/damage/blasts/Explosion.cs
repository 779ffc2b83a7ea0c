/// <summary>Creates explosions.</summary>
public static class Explosion
{
    public const int MaxExplosionTargetsPerFrame = 5;

    static Explosion() => Statics.ResetWith(() =>
    {
        Skip.Clear();
        SkipDealedDamagePopupsFromDamageDealer.Clear();
    });

    /// <summary>Objects that the next explosion among enemies does not damage.</summary>
    public static HashSet<SceneObject> Skip { get; } = [];

    /// <summary>Unless empty, the next explosion among enemies shows no damage numbers.</summary>
    public static HashSet<SceneObject> SkipDealedDamagePopupsFromDamageDealer { get; } = [];

    public static void Explode(in ExplosionArgs args, Targets targets)
    {
        if (targets.HasFlag(Targets.Enemies))
            EnemyManager.Instance?.Explosion(args.Power, args.Position, args.Radius, args.Damage);
        if (targets.HasFlag(Targets.PlayerTroops))
            Explode(args, LayerMask.Of(Layers.Ally));
        if (targets.HasFlag(Targets.PlayerStructures))
            StructureManager.Instance?.Explosion(args.Damage, args.Position, args.Radius);
    }

    /// <summary>Damages everything with health on the given layers, a few targets per physics step. A shield is hit instead of the first target behind it.</summary>
    /// <param name="args">Position, radius and damage.</param>
    /// <param name="layers">Layers to search.</param>
    /// <param name="onDetectedHit">Called for each target after it has been damaged.</param>
    /// <param name="predicate">Returns false for colliders that are not damaged. Null: all are.</param>
    public static void Explode(in ExplosionArgs args, LayerMask layers, Action<Collider>? onDetectedHit = null, Predicate<Collider>? predicate = null)
    {
        DebugManager.DrawExplosionGizmos(args.Position, args.Radius);
        if (Holder.Instance is null)
            Game.Current.Scenes.Active.Add("Explosions", o => o.Add(new Holder()));
        RunningBlasts<ColliderBlast> blasts = Holder.Instance!.Blasts;
        ColliderBlast blast = blasts.GetOrCreate();
        blast.Begin(args, layers, onDetectedHit, predicate);
        blasts.Start(blast);
    }

    /// <summary>Continues the running explosions of a scene.</summary>
    private sealed class Holder : SceneSingleton<Holder>
    {
        public RunningBlasts<ColliderBlast> Blasts { get; } = new();

        protected override void OnPhysicsStep() => Blasts.Continue();
    }
}
