/// <summary>Base class of Tesla coils. They charge before each shot, and their skill is a large ball lightning.</summary>
public abstract class TeslaGun : AimedGun
{
    private const float DischargeTime = 0.25f;

    /// <summary>Must have a <see cref="TeslaSkillProjectile"/>.</summary>
    public Template skillProjectile { get; set; } = null!;

    /// <summary>Plays while a shot is charged.</summary>
    public Particles shootVFX { get; set; } = null!;

    /// <summary>Plays with its sound from the click to the end of the skill.</summary>
    public Particles chargeVFX { get; set; } = null!;

    /// <summary>Plays when a shot or the skill is fired.</summary>
    public Particles releaseVFX { get; set; } = null!;

    public AudioEvent skillChargeSFX { get; set; } = null!;

    /// <summary>Duration in seconds.</summary>
    public float skillShockDuration { get; set; } = 3;

    public float skillShockRadius { get; set; } = 40;

    private readonly List<Routine> _shots = [];     // several at once with a doubled rate of fire
    private Voice _hum;                             // sound of the charge or of the skill

    protected override AimMarker Marker => AimMarker.InfiniteLine;

    /// <summary>Seconds of charging before a shot is fired.</summary>
    protected abstract float ChargeTime { get; }

    public override void Ability(Vector3 point)
    {
        PlayShotEffects(releaseVFX, skillSFX);
        Throw(skillProjectile, point, skillDamage, skillShockRadius, skillShockDuration);
    }

    /// <summary>Runs a shot. A click on the turret cancels it.</summary>
    protected void StartShot(IEnumerator<Wait> shot)
    {
        _shots.RemoveAll(static routine => routine.IsDone);
        _shots.Add(StartRoutine(shot));
    }

    /// <summary>Replaces the current sound. It also ends when the turret is destroyed.</summary>
    protected void PlayChargeSound(AudioEvent sound, bool loop)
    {
        _hum.Stop();
        _hum = HeldSounds.Play(this, sound, loop);
    }

    /// <summary>Fires a <see cref="ShockShot"/> horizontally towards a point.</summary>
    protected void Throw(Template ball, Vector3 point, float damage, float shockRadius, float shockDuration)
    {
        Vector3 top = firePoints[0].Transform.Position;
        ball.Instantiate(top, turret.Transform.Rotation).Get<ShockShot>()!.SetStats(HorizontalDirectionTo(point), damage, shockRadius, shockDuration);
    }

    protected override void InternalOnClickSkill()
    {
        foreach (Routine shot in _shots)
            shot.Stop();
        shootVFX.Stop();
        shooting = false;
        timeToAttack = Clock.Now + shootDelay;
        PlayChargeSound(skillChargeSFX, loop: true);
        chargeVFX.Play();
        base.InternalOnClickSkill();
    }

    protected override void InternalOnSkillCleanUp()
    {
        _hum.Stop();
        chargeVFX.Stop();
        base.InternalOnSkillCleanUp();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        float change = Clock.Delta / (shootVFX.IsPlaying ? ChargeTime : -DischargeTime);
        ani?.Charge = chargeVFX.IsPlaying ? 1 : Math.Clamp(ani.Charge + change, 0, 1);
    }
}
