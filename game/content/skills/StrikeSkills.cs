/// <summary>Skills that attack from the air.</summary>
public static class StrikeSkills
{
    private const float LaunchDelay = 0.5f;

    public static Template RocketStrike => Template.Of("skill/rocket-strike", o => o.Add(new Skill_ProjectileStrike
    {
        ProjectilePrefab = StrikeShots.Rocket,
        MarkerPrefab = StrikeMarks.Fire(StrikeShots.RocketBlast),
        AimingMarker = AimMarks.BlastArea(StrikeShots.RocketBlast),
        LaunchSfx = TurretSounds.Rocket,
        LaunchDelay = LaunchDelay,
    }));

    public static Template IceMissile => Template.Of("skill/ice-missile", o => o.Add(new Skill_IceMissile
    {
        ProjectilePrefab = StrikeShots.IceMissile,
        MarkerPrefab = StrikeMarks.Ice(StrikeShots.IceBlast),
        AimingMarker = AimMarks.BlastArea(StrikeShots.IceBlast),
        LaunchSfx = TurretSounds.Rocket,
        LaunchDelay = LaunchDelay,
    }));

    public static Template Meteor => Template.Of("skill/meteor", o => o.Add(new Skill_Meteor { MeteorPrefab = StrikeShots.Meteor, AimingMarker = AimMarks.BlastArea(StrikeShots.MeteorBlast) }));

    public static Template RocketStorm => Template.Of("skill/rocket-storm", o => o.Add(new Skill_MassiveRocketStrike { MeteorPrefab = StrikeShots.StormRocket, AimingMarker = AimMarks.BlastArea(StrikeShots.StormRadius) }));

    public static Template Bombardment => Template.Of("skill/bombardment", o => o.Add(new Skill_Bombardment { PlanePrefab = Planes.Bomber }));

    public static Template HeavyBomb => Template.Of("skill/heavy-bombardment", o => o.Add(new Skill_SingleBombardment { PlanePrefab = Planes.HeavyBomber }));

    public static Template MineField => Template.Of("skill/mine-field", o => o.Add(new Skill_MineDrop { PlanePrefab = Planes.MineLayer }));

    public static Template Napalm => Template.Of("skill/napalm", o => o.Add(new Skill_NapalmDrop { PlanePrefab = Planes.NapalmBomber }));
}
