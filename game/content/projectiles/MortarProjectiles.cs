/// <summary>Projectiles of the mortars.</summary>
public static class MortarProjectiles
{
    public static Template Shell1 => Shell("mortar-1", blast: 9);
    public static Template Shell2 => Shell("mortar-2", blast: 10);
    public static Template Shell3 => Shell("mortar-3", blast: 7.5f);

    public static Template Cluster => SplittingShell("mortar-skill", blast: 12);
    public static Template SmallCluster => SplittingShell("mortar-3-skill", blast: 10);

    private static Template Bomblet => Template.Of("shot/mortar-bomblet", MortarShots.AddSmallBomb);

    private static Template Shell(string name, float blast) => Template.Of($"shot/{name}", o => o.Add(new Fireball
    {
        gfx = o.AddChild("Gfx", MortarShots.AddBomb),
        MoveSpeed = 170, maxHitOffset = 2.5f, flySound = TurretLoops.ShellWhistle,
        explosive = true, explosionRadius = blast, impactVfxPrefab = MortarShots.Blast(blast), hitSound = BlastSounds.Medium,
    }));

    private static Template SplittingShell(string name, float blast) => Template.Of($"shot/{name}", o => o.Add(new MortarSkillProjectile
    {
        gfx = o.AddChild("Gfx", MortarShots.AddLargeBomb),
        explosionRadius = blast, skillPart2Prefab = Ring(name, blast),
        explosionPrefab = MortarShots.Split, explosionSFX = TurretSounds.MortarSplit,
    }));

    private static Template Ring(string name, float blast) => Template.Of($"shot/{name}-stage-2", o =>
    {
        o.Add(MortarShots.LandingMark(blast));
        o.Add(new MortarSkillProjectile2 { objPrefab = Bomblet, explosionPrefab = MortarShots.RingBlast(blast), explosionSFX = BlastSounds.Large });
    });
}
