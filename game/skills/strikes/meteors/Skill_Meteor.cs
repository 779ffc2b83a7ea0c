/// <summary>Drops a meteor at a point.</summary>
public class Skill_Meteor : StrikeSkill
{
    public required Template MeteorPrefab { get; init; }

    public override SkillCastType CastType => SkillCastType.Position;

    protected override void InternalActivate()
    {
        Meteor meteor = MeteorPrefab.Instantiate(RandomStart(), Quaternion.Identity).Get<Meteor>()!;
        InitMeteor(meteor);
        meteor.Init(CastingArgs.SpotPosition, ScaledDamage);
    }

    /// <summary>Called for each new meteor before <see cref="Meteor.Init"/>.</summary>
    protected virtual void InitMeteor(Meteor meteor) { }
}
