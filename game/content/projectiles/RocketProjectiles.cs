/// <summary>Projectiles of the rocket launchers.</summary>
public static class RocketProjectiles
{
    private const float BlastRadius = 7;

    public static Template Rocket => Template.Of("shot/rocket", o => o.Add(new Missle
    {
        gfx = Look(o, RocketShots.AddRocket),
        moveSpeed = 45,
        rotateSpeed = 10,
        maxHitOffset = 3,
        explosionRadius = BlastRadius,
        explosionPrefab = Blasts.Fire(BlastRadius),
        flySound = TurretLoops.Rocket,
    }));

    public static Template Splitting1 => Splitting("rocket-split-1", Small1, size: 1.5f);

    public static Template Splitting2 => Splitting("rocket-split-2", Small2, size: 1.15f);

    public static Template Small1 => Small("rocket-small-1", blast: 6);

    public static Template Small2 => Small("rocket-small-2", blast: BlastRadius);

    public static Template Lobbed => Arc("rocket-arc", spread: 3, TurretLoops.Rocket);

    /// <summary>Rocket of a large salvo. Has no flight sound, because there are too many at once.</summary>
    public static Template Barrage => Arc("rocket-arc-skill", spread: 8, flySound: null);

    private static Template Splitting(string name, Template small, float size) => Template.Of($"shot/{name}", o =>
    {
        o.Transform.LocalScale = new Vector3(size);
        o.Add(new RocketSkillMissile
        {
            gfx = Look(o, RocketShots.AddRocket),
            moveSpeed = 40,
            rotateSpeed = 15,
            missilePrefab = small,
            explosionPrefab = RocketShots.Split,
            explosionSound = TurretSounds.MortarSplit,
            flySound = TurretLoops.Rocket,
        });
    });

    private static Template Small(string name, float blast) => Template.Of($"shot/{name}", o => o.Add(new SmallMissile
    {
        gfx = Look(o, RocketShots.AddSmallRocket),
        explosionRadius = blast,
        explosionPrefab = Blasts.Fire(blast),
    }));

    private static Template Arc(string name, float spread, AudioEvent? flySound) => Template.Of($"shot/{name}", o => o.Add(new Fireball
    {
        gfx = o.AddChild("Gfx", RocketShots.AddRocket),
        parabolaAngle = 45,
        MoveSpeed = 100,
        maxHitOffset = spread,
        explosive = true,
        explosionRadius = BlastRadius,
        impactVfxPrefab = Blasts.Fire(BlastRadius),
        flySound = flySound,
    }));

    private static SceneObject Look(SceneObject o, Action<SceneObject> add)
    {
        o.Transform.IsInterpolated = true;
        return o.AddChild("Gfx", add);
    }
}
