/// <summary>Lets something burst among whoever stands there.</summary>
public static class Explosion
{
    public const int MaxExplosionTargetsPerFrame = 5;

    static Explosion() => Statics.ResetWith(() =>
    {
        Skip.Clear();
        SkipDealedDamagePopupsFromDamageDealer.Clear();
    });

    /// <summary>The next blast among the enemies spares them.</summary>
    public static HashSet<SceneObject> Skip { get; } = [];

    /// <summary>The next blast among the enemies shows no numbers of what they deal.</summary>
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

    /// <summary>Hurts the health of everything on these layers, a few in each frame. A shield is hit in place of the first one behind it.</summary>
    /// <param name="args">The blast.</param>
    /// <param name="layers">Where it looks.</param>
    /// <param name="onDetectedHit">Is told of each.</param>
    /// <param name="predicate">False: that one is spared.</param>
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

    /// <summary>Carries the blasts of a scene on from frame to frame.</summary>
    private sealed class Holder : SceneSingleton<Holder>
    {
        public RunningBlasts<ColliderBlast> Blasts { get; } = new();

        protected override void OnUpdate() => Blasts.Continue();
    }
}
