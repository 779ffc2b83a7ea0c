using static TurretTemplates;

/// <summary>Templates of the flamethrowers.</summary>
/// <remarks>The range is measured from the centre of the head, but the visible flame starts at the nozzle, so it is some units shorter.</remarks>
public static class FlameTurrets
{
    public static Template Base => Turret("flame-1", () => Turrets.FlameThrowers[0], radius: 24, turn: 3, delay: 0.1f,
        body => Arm(new FlameThrower1(), body, FlameShots.Flame(24, 25), reach: (28, 34), width: (70, 130)));

    public static Template Left => Turret("flame-2", () => Turrets.FlameThrowers[1], radius: 27, turn: 3, delay: 0.1f,
        body => Arm(new FlameThrower2(), body, FlameShots.Flame(27, 27), reach: (33, 40), width: (80, 150)));

    public static Template Right => Turret("flame-3", () => Turrets.FlameThrowers[2], radius: 26, turn: 3, delay: 0.1f,
        body => Arm(new FlameThrower3(), body, FlameShots.Flame(28, 13), reach: (32, 40), width: (140, 210), tick: 0.3f));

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
