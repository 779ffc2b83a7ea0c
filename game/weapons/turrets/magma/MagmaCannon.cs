/// <summary>Lobs glowing lumps, in all its forms. Its skill is a long burst of them.</summary>
public sealed class MagmaCannon : Mortar1
{
    /// <summary>The burst comes down up to so far from the point.</summary>
    public float SkillRadius { get; init; } = 5;

    public int SkillProjectilesCountInBurst { get; init; } = 10;

    /// <summary>Seconds after each of them.</summary>
    public RangedFloat SkillBurstRate { get; init; } = (0.1f, 0.5f);

    public AbilityActivationType ActivationType { get; init; }

    public enum AbilityActivationType
    {
        /// <summary>The player aims it.</summary>
        Point,

        /// <summary>The tap fires it, straight ahead.</summary>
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
        skillSFX?.Play();
        skillVFX.Play();
        ani?.Charge = 1;
        timeToAttack = double.MaxValue;
        try
        {
            yield return Wait.NextFrame;
            for (int i = 0; i < SkillProjectilesCountInBurst; i++)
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
