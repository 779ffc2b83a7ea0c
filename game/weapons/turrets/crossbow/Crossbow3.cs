/// <summary>The Triple Crossbow: piercing bolts side by side. Its skill gathers light for a moment, then lets it go as a beam.</summary>
public sealed class Crossbow3 : BulletGun
{
    private const float FadeTime = 0.12f;

    /// <summary>Its own, switched off between two discharges.</summary>
    public required Piercingbeam beam { get; init; }

    public required Particles chargeVFX { get; init; }
    public required AudioEvent chargeSFX { get; init; }

    /// <summary>Seconds that it charges, that its beam stands, and that it rests afterwards.</summary>
    public required (float Charge, float Beam, float Pause) sequence { get; init; }

    private Vector3 _targetPos;
    private Voice _skillCharger;

    protected override bool EndsAfterShot => false;

    public override void Ability(Vector3 point)
    {
        _targetPos = point;
        StartRoutine(Discharge());
    }

    public override void Tapped() => ReleaseForward();

    private IEnumerator<Wait> Discharge()
    {
        chargeVFX.Play();
        _skillCharger = HeldSounds.Play(this, chargeSFX, loop: false);
        yield return Wait.Seconds(sequence.Charge);
        Signal_InitSkillProjectile();
        yield return Wait.Seconds(sequence.Beam - FadeTime);
        beam.Fade(FadeTime);
        yield return Wait.Seconds(FadeTime);
        beam.Object.SetActive(false);
        yield return Wait.Seconds(sequence.Pause);
        Signal_SkillEnded();
    }

    private void Signal_InitSkillProjectile()
    {
        _skillCharger.Stop();
        chargeVFX.Stop();
        chargeVFX.Clear();
        Vector3 muzzle = firePoints[0].Transform.Position;
        beam.Object.SetActive(true);
        beam.damage = skillDamage;
        beam.Init(muzzle, muzzle + (HorizontalDirectionTo(_targetPos) * Beam.SkillRange));
        PlayShotEffects(skillVFX, skillSFX);
    }

    private void Signal_SkillEnded() => EndSkill();
}
