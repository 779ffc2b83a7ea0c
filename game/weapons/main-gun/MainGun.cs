/// <summary>Gun on the main building that the player aims and fires. Each shot fires one bullet per muzzle.</summary>
public class MainGun : Gun
{
    private const float DistanceBehindTarget = 10, AimDistance = 300;
    private const float SpinUp = 2;

    /// <summary>Emitters of bullet cases. Each belongs to the muzzle with the same index.</summary>
    public IReadOnlyList<Particles?> shellEmitters { get; init; } = [];

    public required SceneObject[] shootPoints { get; init; }

    /// <summary>Plays while the gun fires.</summary>
    public Particles? shootVFX { get; init; }

    /// <summary>Sound of each bullet.</summary>
    public AudioEvent? shootSFX { get; set; }

    /// <summary>Max deviation of a bullet, in degrees.</summary>
    public float skillSpread { get; init; }

    /// <summary>Seconds between two shots.</summary>
    public float sprayDelay { get; set; } = 0.1f;

    /// <summary>Rotates around its own x axis while the gun fires.</summary>
    public SceneObject? barrel { get; set; }

    /// <summary>Max rotation of the barrel per physics step, in degrees.</summary>
    public float gunRotateSpeed { get; init; } = 10;

    public float bulletSpeed { get; set; } = 100;

    private float _currentRotateSpeed;

    static MainGun() => Statics.ResetWith(() => (Instance, InstanceChanged) = (null, null));

    public static event Action? InstanceChanged;

    /// <summary>Gun that was created last, of those that are not destroyed.</summary>
    public static MainGun? Instance { get; private set; }

    public void ShootReleased() => shooting = false;

    public void SetShootDelay(float delay) => shootDelay = sprayDelay = delay;

    public float ShootDelay() => shootDelay;

    public void SetBulletSpeed(float speed) => bulletSpeed = speed;

    public void SetSFXGroup(AudioEvent fx) => shootSFX = fx;

    /// <summary>Rotates the head for one frame and fires in its direction.</summary>
    /// <param name="vertical">Rotation to the right. Multiplied by <see cref="Gun.rotateSpeed"/>, it gives degrees per second.</param>
    public void ShootAndRotate(float vertical)
    {
        if (disabled)
            return;
        Transform head = turret.Transform;
        head.LocalRotation *= Rotations.FromAngles(0, rotateSpeed * vertical * Clock.Delta, 0);
        ShootWhenReady(head.Position + (head.Forward * AimDistance));
    }

    protected override void OnCreated()
    {
        MainGun? previous = Instance;
        Instance = this;
        UntilRemoved(() => Instance = Instance != this ? Instance : previous.Exists() ? previous : null);
        InstanceChanged?.Invoke();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        StructureManager.Instance!.RemoveStructure(this);      // enemies must not attack it
        Load();
        DrawRangeGizmos = false;
        auto = false;
        holdToShoot = true;
    }

    protected override void InitStats()
    {
        level = ProgressManager.Instance.GetMainGunLevel();
        damage = ProgressManager.Instance.GetMainGun()!.WeaponDamage(level);
        shootDelay = CalculateShootDelay();
    }

    protected override float CalculateShootDelay() => sprayDelay;

    protected override void OnPhysicsStep()
    {
        if (disabled)
            shooting = false;
        ShowFire();
        base.OnPhysicsStep();
    }

    /// <summary>Loads the bullet and the sound that the player has chosen.</summary>
    protected virtual void Load()
    {
        projectilePrefab = SettingsManager.Instance.GetChosenBulletPrefab();
        shootSFX = SettingsManager.Instance.GetChosenMainGunSFX();
    }

    /// <summary>Rotates the barrel, which accelerates and slows down, and shows the muzzle flash.</summary>
    protected virtual void ShowFire()
    {
        if (!shooting && _currentRotateSpeed == 0)
            return;
        barrel?.Transform.LocalRotation *= Rotations.FromAngles(_currentRotateSpeed, 0, 0);
        _currentRotateSpeed = Math.Clamp(_currentRotateSpeed + (shooting ? SpinUp : -SpinUp), 0, gunRotateSpeed);
        if (shootVFX is null || shootVFX.IsPlaying == shooting)
            return;
        if (shooting)
            shootVFX.Play();
        else
            shootVFX.Stop();
    }

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        shooting = true;
        Vector3 aim = target + ((target - turret.Transform.Position).WithY(0).Normalized() * DistanceBehindTarget);
        for (int i = 0; i < shootPoints.Length; i++)
        {
            Vector3 muzzle = shootPoints[i].Transform.Position;
            Vector3 direction = AddSpread((aim - muzzle).Normalized(), skillSpread);
            FireBullet(projectilePrefab!, muzzle, direction, damage, bulletSpeed);
            if (i < shellEmitters.Count)
                shellEmitters[i]?.Emit();
            shootSFX?.PlayAt(Transform.Position);
        }
    }

    /// <summary>Deviates the direction horizontally and vertically.</summary>
    protected override Vector3 AddSpread(Vector3 dir, float maxSpread)
    {
        Vector3 aside = base.AddSpread(dir, maxSpread);
        return Vector3.Transform(aside, Rotations.FromAngles(-Game.Current.Random.Range(-maxSpread, maxSpread), 0, 0));
    }

    // Buffs from the player's skills do not apply to the main gun.

    protected override IEnumerator<Wait> DamageBuff(float increase, float duration) { yield break; }

    protected override IEnumerator<Wait> RampageBuff(float duration) { yield break; }
}
