/// <summary>The player's own gun, on the main building. It fires only where and when the player says, in sprays of one bullet from each muzzle.</summary>
public class MainGun : Gun
{
    private const float Beyond = 10, Far = 300;
    private const float SpinUp = 2;

    /// <summary>One shell jumps out of each for a shot from the muzzle with the same number.</summary>
    public IReadOnlyList<Particles?> shellEmitters { get; init; } = [];

    public required SceneObject[] shootPoints { get; init; }

    /// <summary>Plays while it fires.</summary>
    public Particles? shootVFX { get; init; }

    /// <summary>For each bullet.</summary>
    public AudioEvent? shootSFX { get; set; }

    /// <summary>By how much a bullet may miss, in degrees.</summary>
    public float skillSpread { get; init; }

    /// <summary>Seconds between two sprays.</summary>
    public float sprayDelay { get; set; } = 0.1f;

    /// <summary>Turns about its own x axis while it fires.</summary>
    public SceneObject? barrel { get; set; }

    /// <summary>Degrees in a physics step, at most.</summary>
    public float gunRotateSpeed { get; init; } = 10;

    public float bulletSpeed { get; set; } = 100;

    private float _currentRotateSpeed;

    static MainGun() => Statics.ResetWith(() => (Instance, InstanceChanged) = (null, null));

    public static event Action? InstanceChanged;

    /// <summary>The latest one.</summary>
    public static MainGun? Instance { get; private set; }

    public void ShootReleased() => shooting = false;

    public void SetShootDelay(float delay) => shootDelay = sprayDelay = delay;

    public float ShootDelay() => shootDelay;

    public void SetBulletSpeed(float speed) => bulletSpeed = speed;

    public void SetSFXGroup(AudioEvent fx) => shootSFX = fx;

    /// <summary>Turns its head for one frame, and fires where that looks.</summary>
    /// <param name="vertical">Times <see cref="Gun.rotateSpeed"/>, it is degrees a second to the right.</param>
    public void ShootAndRotate(float vertical)
    {
        if (disabled)
            return;
        Transform head = turret.Transform;
        head.LocalRotation *= Rotations.FromAngles(0, rotateSpeed * vertical * Clock.Delta, 0);
        ShootWhenReady(head.Position + (head.Forward * Far));
    }

    protected override void OnCreated()
    {
        Instance = this;
        UntilRemoved(() => Instance = Instance == this ? null : Instance);
        InstanceChanged?.Invoke();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        StructureManager.Instance!.RemoveStructure(this);      // nobody attacks it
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

    /// <summary>With what the player has chosen.</summary>
    protected virtual void Load()
    {
        projectilePrefab = SettingsManager.Instance.GetChosenBulletPrefab();
        shootSFX = SettingsManager.Instance.GetChosenMainGunSFX();
    }

    /// <summary>Its barrel spins up, and down again after the last shot. The muzzle flashes meanwhile.</summary>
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
        Vector3 aim = target + ((target - turret.Transform.Position).WithY(0).Normalized() * Beyond);
        for (int i = 0; i < shootPoints.Length; i++)
        {
            Vector3 muzzle = shootPoints[i].Transform.Position;
            Vector3 direction = AddSpread((aim - muzzle).Normalized(), skillSpread);
            FireBullet(projectilePrefab!, muzzle, direction, damage, bulletSpeed);
            if (i < shellEmitters.Count)
                shellEmitters[i]?.Emit(1);
            shootSFX?.Play();
        }
    }

    /// <summary>Also up and down.</summary>
    protected override Vector3 AddSpread(Vector3 dir, float maxSpread)
    {
        Vector3 aside = base.AddSpread(dir, maxSpread);
        return Vector3.Transform(aside, Rotations.FromAngles(-Game.Current.Random.Range(-maxSpread, maxSpread), 0, 0));
    }

    // The player's skills do not change it.

    protected override IEnumerator<Wait> DamageBuff(float increase, float duration) { yield break; }

    protected override IEnumerator<Wait> RampageBuff(float duration) { yield break; }
}
