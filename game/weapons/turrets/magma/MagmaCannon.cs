/// <summary>Base of all magma cannons, which fire magma in an arc. The skill is a long burst.</summary>
public sealed class MagmaCannon : Mortar1
{
    /// <summary>Max distance between the target point and the hits of a burst.</summary>
    public float SkillRadius { get; init; } = 5;

    public int SkillProjectilesCountInBurst { get; init; } = 10;

    /// <summary>Seconds between two shots of a burst.</summary>
    public RangedFloat SkillBurstRate { get; init; } = (0.1f, 0.5f);

    public AbilityActivationType ActivationType { get; init; }

    public enum AbilityActivationType
    {
        /// <summary>The player aims the skill.</summary>
        Point,

        /// <summary>A click fires the skill straight ahead.</summary>
        Click,
    }

    public override void Ability(Vector3 point) => StartRoutine(AbilityBurst(point));

    protected override void InternalOnClickSkill()
    {
        if (ActivationType == AbilityActivationType.Point)
        {
            base.InternalOnClickSkill();
            return;
        }
        InternalOnClickSkillSetUp();
        Tapped();
    }

    private IEnumerator<Wait> AbilityBurst(Vector3 point)
    {
        skillSFX?.PlayAt(Transform.Position);
        skillVFX.Play();
        ani?.Charge = 1;
        timeToAttack = double.MaxValue;
        try
        {
            yield return Wait.NextFrame;
            for (int i = 0; i < SkillProjectilesCountInBurst && !IsBattleOver; i++)
            {
                Load<MagmaCannonFireball>(skillProjectile).Init(point + (Game.Current.Random.InsideUnitSphere().WithY(0) * SkillRadius), skillDamage);
                PlayShotEffects(shootVFX, null);
                yield return Wait.Seconds(SkillBurstRate.Random);
            }
        }
        finally
        {
            timeToAttack = Clock.Now + shootDelay;
            skillVFX.Stop();
            ani?.Charge = 0;
        }
    }
}
