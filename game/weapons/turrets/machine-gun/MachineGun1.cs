/// <summary>The basic machine gun, which fires bursts. Its skill needs no aiming and fires continuously across the field.</summary>
public class MachineGun1 : Gun
{
    private const float SkillRadius = 200, SkillTurn = 2.5f, UsualTurn = 5;

    /// <summary>Min length of a burst in salvos. A salvo is one bullet from each barrel.</summary>
    public int minBulletsPerBurst { get; set; } = 6;

    public int maxBulletsPerBurst { get; set; } = 8;

    /// <summary>Seconds between the salvos of a burst.</summary>
    public float BurstRate { get; set; } = 0.04f;

    /// <summary>Max deviation to either side, in degrees.</summary>
    public float shootSpread { get; set; }

    public float skillSpread { get; set; }
    public float skillShootDelay { get; init; } = 0.1f;

    // Either empty or one per fire point.
    public Particles[] shootVFX { get; set; } = [];
    public Particles[] skillVFX { get; set; } = [];
    public Particles[] shellEmitters { get; set; } = [];

    public AudioEvent? skillSounds { get; set; }

    /// <summary>Projectile of the skill. Null: the normal projectile.</summary>
    public Template? skillProjectile { get; set; }

    private AudioEvent? _shootSounds;
    private double _timeToSpray;

    /// <summary>Raised for each bullet of a burst.</summary>
    public event Action<MachineGun1, Bullet>? Shot;

    /// <summary>Number of salvos in the current burst.</summary>
    public int CurrentBurstLength { get; set; }

    /// <param name="id">Id of a machine gun sound in the settings.</param>
    public void SetSFXGroup(int id) => _shootSounds = SettingsManager.Instance.GetMachineGunSFX(id);

    public override IEnumerator<Wait> OnClickSkill()
    {
        if (!TryBeginInstantSkill())
            yield break;
        float prevRadius = shootRadius;
        (shootRadius, rotateSpeed, shootDelay) = (SkillRadius, SkillTurn, CalculateShootDelay());
        timeToAttack = 0;
        skillVFX.ForEach(effect => effect.Play());

        yield return SkillEnd();

        skillVFX.ForEach(effect => effect.Stop());
        EndInstantSkill();
        (shootRadius, rotateSpeed, shootDelay) = (prevRadius, UsualTurn, CalculateShootDelay());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        _shootSounds = SettingsManager.Instance.GetChosenMachineGunSFX();
    }

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        if (!skillActive || !Clock.HasReached(_timeToSpray))
            return;
        for (int barrel = 0; barrel < firePoints.Length; barrel++)
            FireBarrel(barrel, skillProjectile ?? projectilePrefab!, skillDamage, null, skillSounds);
        _timeToSpray = Clock.Now + shootDelay;
    }

    protected override float CalculateShootDelay() => (skillActive ? skillShootDelay : baseShootDelay) * (rampage ? 0.5f : 1);

    /// <summary>Fires a burst. During the skill, automatic targeting only turns the head.</summary>
    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        shooting = true;
        if (!skillActive)
            StartRoutine(Burst(target, enemy));
    }

    /// <summary>Fires a burst in the direction of the barrels, wherever the target is.</summary>
    protected virtual IEnumerator<Wait> Burst(Vector3 target, Enemy? enemy)
    {
        int salvos = CurrentBurstLength = Game.Current.Random.Range(minBulletsPerBurst, maxBulletsPerBurst + 1);
        for (int salvo = 0; salvo < salvos && !IsBattleOver; salvo++)
        {
            for (int barrel = 0; barrel < firePoints.Length; barrel++)
                Tell(FireBarrel(barrel, projectilePrefab!, damage, barrel < shootVFX.Length ? shootVFX[barrel] : null, _shootSounds));
            yield return Wait.Seconds(BurstRate);
        }
    }

    private Bullet FireBarrel(int barrel, Template kind, float damage, Particles? flash, AudioEvent? sound)
    {
        Transform muzzle = firePoints[barrel].Transform;
        Bullet bullet = FireBullet(kind, muzzle.Position, AddSpread(muzzle.Forward, skillActive ? skillSpread : shootSpread), damage);
        PlayShotEffects(flash, sound, barrel);
        if (barrel < shellEmitters.Length)
            shellEmitters[barrel].Emit();
        return bullet;
    }

    private void Tell(Bullet bullet)
    {
        try
        {
            Shot?.Invoke(this, bullet);
        }
        catch (Exception exception)
        {
            Game.Current.Log.Error($"A handler of {Path}", exception);
        }
    }
}
