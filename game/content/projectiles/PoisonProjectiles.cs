/// <summary>Projectiles of the poison guns.</summary>
public static class PoisonProjectiles
{
    private const float PoolRadius = 9;
    private const float DrawnRadius = 4.3f;         // radius for which explosion and pool are authored

    public static Template Drop1 => Drop("poison-1", size: 1, blast: 7);

    public static Template Drop2 => Drop("poison-2", size: 1.15f, blast: 8, Pool);

    public static Template Drop3 => Drop("poison-3", size: 1.3f, blast: 9);

    public static Template GreatDrop1 => Drop("poison-1-skill", size: 1.9f, blast: 7, Pool);

    public static Template GreatDrop2 => Drop("poison-2-skill", size: 2.1f, blast: 8, Pool);

    public static Template Pool => Template.Of("shot/acid-pool", o =>
        o.Add(new PoisonPool { radius = PoolRadius, duration = 3, fx = AddEnlarged(o, PoisonShots.Pool, PoolRadius).Get<Particles>()! }));

    private static Template Drop(string name, float size, float blast, Template? pool = null) => Template.Of($"shot/{name}", o => o.Add(new PoisonGunProjectile
    {
        gfx = o.AddChild("Gfx", gfx =>
        {
            gfx.Transform.LocalScale = new Vector3(size);
            PoisonShots.AddDrop(gfx);
        }),
        moveSpeed = 170,
        explosionRadius = blast,
        explosionPrefab = Template.Of($"effect/acid-blast-{blast}", burst => AddEnlarged(burst, Blasts.Acid, blast)),
        explosionSound = BlastSounds.Acid,
        poolPrefab = pool,
    }));

    private static SceneObject AddEnlarged(SceneObject o, Template effect, float radius)
    {
        SceneObject copy = effect.Instantiate(o);
        copy.Transform.LocalScale = new Vector3(radius / DrawnRadius);
        return copy;
    }
}
