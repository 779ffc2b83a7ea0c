using static TurretTemplates;

/// <summary>Templates of the flamethrowers.</summary>
/// <remarks>The range is measured from the centre of the head, but the visible flame starts at the nozzle, so it is some units shorter.</remarks>
public static class FlameTurrets
{
    public static Template Base => Turret("flame-1", () => Turrets.FlameThrowers[0], radius: 36, turn: 3, delay: 0.1f,
        body => Arm(new FlameThrower1(), body, FlameShots.Flame(36, 25), reach: (40, 47), width: (70, 130)));

    public static Template Left => Turret("flame-2", () => Turrets.FlameThrowers[1], radius: 42, turn: 3, delay: 0.1f,
        body => Arm(new FlameThrower2(), body, FlameShots.Flame(42, 27), reach: (48, 56), width: (80, 150)));

    public static Template Right => Turret("flame-3", () => Turrets.FlameThrowers[2], radius: 38, turn: 3, delay: 0.1f,
        body => Arm(new FlameThrower3(), body, FlameShots.Flame(40, 13), reach: (44, 53), width: (140, 210), tick: 0.3f));

    private static FlameThrower1 Arm(FlameThrower1 gun, GunBody body, Template flame, (float Normal, float Skill) reach, (float Normal, float Skill) width, float tick = 0.2f)
    {
        gun.flames = [.. body.Muzzles.Select(nozzle => nozzle.Attach(flame))];
        (gun.normalFlameRadius, gun.skillFlameRadius) = reach;
        (gun.normalFlameWidth, gun.skillFlameWidth) = width;
        (gun.tickSpeed, gun.timeTillFullFlame, gun.skillFlameSize) = (tick, 0.6f, 1.4f);
        (gun.shootSFX, gun.skillSFX) = (TurretLoops.Flame, TurretLoops.FlameSkill);
        return gun;
    }
}
