/// <summary>Projectiles of the magma cannons, and the burning ground that they leave.</summary>
public static class MagmaProjectiles
{
    /// <summary>Radius that the effects are authored for.</summary>
    private const float Reach = 6;

    /// <summary>Radii of explosion and lava. The second one is for the volcano.</summary>
    private const float Blast = 8, VolcanoBlast = 9;

    private const float Gravity = 170, Spread = 2;
    private const float LavaSeconds = 4, BurnsOn = 1.5f;
    private const float RiftWidth = 8;

    /// <summary>Centres of the rift's parts.</summary>
    private static readonly float[] s_rift = [-11, -5.5f, 0, 5.5f, 11];

    private static readonly MagmaCannonFireball.BurnSettings s_cinderBurn = new(Duration: 4, SetDpsByBaseDamage: true);

    public static Template Lump1 => Lump("magma-1", Blast, TurretLoops.Lump);
    public static Template Lump3 => Lump("magma-3", VolcanoBlast, TurretLoops.Lump);

    public static Template Lump2 => Template.Of("shot/magma-2", o => Fill(o, Blast, (gfx, foot) => new MagmaCannonFireball_2
    {
        gfx = gfx, ImpactVfxPosition = foot, impactVfxPrefab = Burst, hitSound = BlastSounds.Lava, maxHitOffset = Spread, flySound = TurretLoops.Lump,
        SetOnFireWhenHit = new(s_cinderBurn), FragmentPrefab = Cinder, FragmentsCount = 10,
    }));

    // The projectiles of a burst have no flight sound, because there are too many.

    public static Template SkillLump1 => Lump("magma-1-skill", Blast, null);

    public static Template SkillLump2 => Template.Of("shot/magma-2-skill", o => Fill(o, Blast, (gfx, foot) => new MagmaCannonFireball_2_Skill
    {
        gfx = gfx, ImpactVfxPosition = foot, impactVfxPrefab = Rift, hitSound = BlastSounds.Lava, maxHitOffset = Spread,
        SetOnFireWhenHit = new(s_cinderBurn), FragmentPrefab = Cinder, FragmentsCount = 3,
    }));

    public static Template SkillLump3 => Template.Of("shot/magma-3-skill", o => Fill(o, VolcanoBlast, (gfx, foot) => new MagmaCannonFireball_3_Skill
    {
        gfx = gfx, ImpactVfxPosition = foot, impactVfxPrefab = Lava, hitSound = BlastSounds.Lava, LavaAreaDuration = LavaSeconds,
    }));

    public static Template Lava => Template.Of("shot/lava", o => BuildLava(o, 2 * Reach, [0], MagmaShots.Pool));

    private static Template Rift => Template.Of("shot/lava-rift", o => BuildLava(o, RiftWidth, s_rift, MagmaShots.Rift(s_rift, RiftWidth / 2)));

    /// <summary>Explosion that leaves no fire.</summary>
    private static Template Burst => Template.Of("shot/magma-burst", o => o.Add(MagmaShots.Splash).DestroysObject = true);

    private static Template Cinder => Template.Of("shot/cinder", o =>
    {
        o.AddBulletLook(MagmaShots.AddCinder);
        o.Add(new Bullet { Interactions = Layers.Hostile, MaxLifetime = 0.35f, SphereCastRadius = 0.5f, impactVfxPrefab = MagmaShots.CinderHit });
    });

    private static Template Lump(string name, float blast, AudioEvent? flySound) => Template.Of($"shot/{name}", o => Fill(o, blast, (gfx, foot) => new MagmaCannonFireball
    {
        gfx = gfx, ImpactVfxPosition = foot, impactVfxPrefab = Lava, hitSound = BlastSounds.Lava, maxHitOffset = Spread, flySound = flySound, LavaAreaDuration = LavaSeconds,
    }));

    private static void Fill(SceneObject o, float blast, Func<SceneObject, SceneObject, MagmaCannonFireball> make)
    {
        SceneObject foot = o.AddChild("Impact", impact => impact.Transform.LocalScale = new Vector3(blast / Reach, 1, blast / Reach));
        MagmaCannonFireball lump = o.Add(make(o.AddChild("Gfx", MagmaShots.AddLump), foot));
        (lump.Interactions, lump.MoveSpeed, lump.explosionRadius) = (Layers.Hostile, Gravity, blast);
    }

    private static void BuildLava(SceneObject o, float width, float[] middles, Template look)
    {
        var ground = new Vector3(0, GroundPlane.Height + 0.1f - MagmaCannonFireball.LavaHeight, 0);
        SceneObject surface = look.Instantiate(o);
        surface.Transform.LocalPosition = ground;
        MagmaShots.Blast.Instantiate(o).Transform.LocalPosition = ground;
        o.Add(new LavaArea
        {
            Particles = surface.Get<Particles>()!,
            BurnDuration = BurnsOn,
            Positions = [.. middles.Select(z => o.AddChild("Sphere", sphere => (sphere.Transform.LocalPosition, sphere.Transform.LocalScale) = (new(0, 0, z), new(width))))],
        });
    }
}
