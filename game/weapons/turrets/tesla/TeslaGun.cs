/// <summary>What all coils share: they charge before they strike, and their skill is a great ball of lightning.</summary>
public abstract class TeslaGun : AimedGun
{
    private const float DischargeTime = 0.25f;

    /// <summary>Carries a <see cref="TeslaSkillProjectile"/>.</summary>
    public Template skillProjectile { get; set; } = null!;

    /// <summary>Plays while a shot is charged.</summary>
    public Particles shootVFX { get; set; } = null!;

    /// <summary>Plays from the tap to the end of the skill, with its sound.</summary>
    public Particles chargeVFX { get; set; } = null!;

    /// <summary>When the charge is let go.</summary>
    public Particles releaseVFX { get; set; } = null!;

    public AudioEvent skillChargeSFX { get; set; } = null!;

    /// <summary>In seconds.</summary>
    public float skillShockDuration { get; set; } = 3;

    public float skillShockRadius { get; set; } = 40;

    private readonly List<Routine> _shots = [];     // in a rampage the next may begin before one is over
    private Voice _hum;                             // of the shot's charge or of the skill's

    protected override AimMarker Marker => AimMarker.InfiniteLine;

    /// <summary>Seconds from the beginning of a shot until it strikes.</summary>
    protected abstract float ChargeTime { get; }

    public override void Ability(Vector3 point)
    {
        PlayShotEffects(releaseVFX, skillSFX);
        Throw(skillProjectile, point, skillDamage, skillShockRadius, skillShockDuration);
    }

    /// <summary>Runs a shot that a tap on the turret breaks off.</summary>
    protected void StartShot(IEnumerator<Wait> shot)
    {
        _shots.RemoveAll(static routine => routine.IsDone);
        _shots.Add(StartRoutine(shot));
    }

    /// <summary>Takes the place of the hum before it, and ends with the turret.</summary>
    protected void Hum(AudioEvent sound, bool loop)
    {
        _hum.Stop();
        _hum = HeldSounds.Play(this, sound, loop);
    }

    /// <summary>Sends a <see cref="ShockShot"/> level towards a point.</summary>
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
        Hum(skillChargeSFX, loop: true);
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
