/// <summary>The Plasma Projector, whose shots are short beams. Its skill needs no aiming: it charges and then holds a beam on the nearest enemy.</summary>
public sealed class Plasma3 : Gun
{
    private const float ShotDelay = 0.2f, ChargeTime = 2, SoundFade = 0.3f;

    /// <summary>Must have a <see cref="PiercingDurationbeam"/>.</summary>
    public required Template skillProjectile { get; init; }

    public required Particles chargeVFX { get; init; }
    public required Particles skillVFX { get; init; }
    public required AudioEvent shootSFX { get; init; }
    public required AudioEvent skillChargeSFX { get; init; }

    /// <summary>Loops during the skill.</summary>
    public required AudioEvent skillSFX { get; init; }

    private PiercingDurationbeam? _beam;
    private Voice _source;                  // sound of the beam

    public override IEnumerator<Wait> OnClickSkill()
    {
        if (!TryBeginInstantSkill())
            yield break;
        disabled = true;
        chargeVFX.Play();
        HeldSounds.Play(this, skillChargeSFX, loop: false);
        yield return Glow(ChargeTime);

        Ability(turret.Transform.Position + (turret.Transform.Forward * Beam.SkillRange));
        rotateSpeed /= 2;
        yield return SkillEnd();
        rotateSpeed *= 2;
        EndSkill();
    }

    public override void Ability(Vector3 point)
    {
        chargeVFX.Stop();
        PlayShotEffects(skillVFX, null);
        _source = HeldSounds.Play(this, skillSFX);
        Vector3 muzzle = firePoints[0].Transform.Position;
        _beam = skillProjectile.Instantiate().Get<PiercingDurationbeam>()!;
        _beam.SetStats(skillDamage, skillDuration);
        _beam.Init(muzzle, muzzle + (HorizontalDirectionTo(point) * Beam.SkillRange));
    }

    protected override void Shoot(Vector3 target, Enemy? enemy) => StartRoutine(ShootAt(enemy));

    protected override void OnUpdate()
    {
        if (!_beam.Exists())
            return;
        RotateToTargets();
        Transform muzzle = firePoints[0].Transform;
        _beam.UpdatePos(muzzle.Position, muzzle.Forward);
    }

    protected override void OnRemoved()
    {
        base.OnRemoved();
        if (_beam.Exists())
            _beam.DestroyBeam();
    }

    private void RotateToTargets()
    {
        if (EnemyManager.Instance?.ClosestEnemy(Position, CurrentShootRadius) is { } enemy && !IsLookingAtEnemy(enemy))
            LookAtEnemy(enemy);
    }

    private IEnumerator<Wait> ShootAt(Enemy? enemy)
    {
        shootSFX.PlayAt(Transform.Position);
        yield return Glow(ShotDelay);
        ani?.Charge = 0;
        if (!enemy.Exists())
            yield break;
        ani?.Fire();
        SingleTargetBeam beam = projectilePrefab!.Instantiate().Get<SingleTargetBeam>()!;
        beam.damage = damage;
        beam.Init(firePoints[0].Transform.Position, enemy);
    }

    /// <summary>Increases the glow of the charge.</summary>
    private Wait Glow(float seconds) => Wait.For(Game.Current.Tweens.Start(this, seconds, charge => ani?.Charge = charge).Eased(Ease.InQuad));

    private void EndSkill()
    {
        _source.TweenVolume(this, 0, SoundFade).Then(_source.Stop);
        skillVFX.Stop();
        skillVFX.Clear();
        ani?.Charge = 0;
        if (_beam.Exists())
            _beam.FadeOut();
        (_beam, disabled) = (null, false);
        EndInstantSkill();
    }
}
