/// <summary>Base class of skills that attack a point or line on the battlefield from the air.</summary>
public abstract class StrikeSkill : Skill
{
    /// <summary>Marker of the target area while the player aims. Null: the default marker.</summary>
    public Template? AimingMarker { get; init; }

    public CastingSkillArgs CastingArgs { get; set; }

    public float Damage { get; private set; }

    protected float ScaledDamage => Damage * DamageScaler.Multiplier;

    protected override IEnumerable<SkillParameter> Parameters =>
        [.. base.Parameters, new(nameof(Damage), UpgradeMetaType.Damage, value => Damage = value)];

    public override CastingSkillArgs BeginCast() => new() { SpotTemplate = AimingMarker };

    public override void Cast(CastingSkillArgs args) => CastingArgs = args;

    /// <summary>Returns a start position for falling objects: high above the far edge of the field, with a random x.</summary>
    protected static Vector3 RandomStart() => new(Game.Current.Random.Range(-100, 100), 80, 80);

    protected override void InternalDeactivate() { }
}
