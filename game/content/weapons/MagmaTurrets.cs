using static MagmaCannon.AbilityActivationType;
using static TurretTemplates;

/// <summary>Templates of the magma cannons.</summary>
public static class MagmaTurrets
{
    public static Template Base => Turret("magma-1", () => Turrets.MagmaCannons[0], radius: 70, turn: 2.5f, delay: 2.2f,
        body => Make(body, MagmaProjectiles.Lump1, MagmaProjectiles.SkillLump1, burst: 10, Point));

    public static Template Left => Turret("magma-2", () => Turrets.MagmaCannons[1], radius: 72, turn: 2.5f, delay: 2.2f,
        body => Make(body, MagmaProjectiles.Lump2, MagmaProjectiles.SkillLump2, burst: 12, Point));

    public static Template Right => Turret("magma-3", () => Turrets.MagmaCannons[2], radius: 75, turn: 2.5f, delay: 2.7f,
        body => Make(body, MagmaProjectiles.Lump3, MagmaProjectiles.SkillLump3, burst: 14, Click));

    private static MagmaCannon Make(GunBody body, Template lump, Template skillLump, int burst, MagmaCannon.AbilityActivationType activation)
    {
        SceneObject mouth = body.Muzzle(0);
        if (activation == Click)
            mouth.Transform.LocalRotation = TurretKit.Raised(90);       // the volcano fires straight up
        return new MagmaCannon
        {
            projectilePrefab = lump, skillProjectile = skillLump, ActivationType = activation,
            SkillRadius = 8, SkillProjectilesCountInBurst = burst, SkillBurstRate = (0.1f, 0.3f),
            shootVFX = mouth.Attach(MagmaShots.Muzzle), skillVFX = mouth.Attach(MagmaShots.Eruption),
            shootSFX = TurretSounds.Magma, skillSFX = TurretSounds.MagmaSkill,
        };
    }
}
