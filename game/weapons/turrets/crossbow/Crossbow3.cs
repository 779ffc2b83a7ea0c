/// <summary>The Triple Crossbow, which fires parallel piercing bolts. Its skill charges and then fires a beam.</summary>
public sealed class Crossbow3 : BulletGun
{
    private const float FadeTime = 0.12f;

    /// <summary>Beam of this turret, disabled between two uses.</summary>
    public required Piercingbeam beam { get; init; }

    public required Particles chargeVFX { get; init; }
    public required AudioEvent chargeSFX { get; init; }

    /// <summary>Seconds of charging, of the beam, and of the pause after it.</summary>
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
