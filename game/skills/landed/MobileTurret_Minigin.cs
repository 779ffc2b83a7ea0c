/// <summary>Minigun that accelerates, fires one long burst, overheats and cools down.</summary>
public sealed class MobileTurret_Minigin : MachineGun1
{
    private const float SpinTime = 0.5f;

    /// <summary>Rotates around its x axis.</summary>
    public required SceneObject Barrel { get; init; }

    /// <summary>Full speed of the barrel, in degrees per physics step.</summary>
    public float GunRotateSpeed { get; init; } = 10;

    public required Particles OverloadSmokeVfx { get; init; }
    public AudioEvent? StartShootingSfx { get; init; }
    public AudioEvent? OverloadedSfx { get; init; }

    private Predicate<Enemy>? _isValid;
    private float _currentRotateSpeed;
    private Tween? _spin;

    /// <param name="length">Number of salvos.</param>
    /// <param name="rate">Seconds between two salvos.</param>
    /// <param name="cooldown">Seconds from the end of a burst to the next.</param>
    public void SetBursts(int length, float rate, float cooldown)
    {
        minBulletsPerBurst = maxBulletsPerBurst = length;
        BurstRate = rate;
        baseShootDelay = shootDelay = cooldown;
    }

    public override void ScanAndShoot()
    {
        OverloadSmokeVfx.Stop();
        base.ScanAndShoot();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        shootVFX.ForEach(effect => effect.Stop());
        OverloadSmokeVfx.Stop();
    }

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        Barrel.Transform.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(_currentRotateSpeed));
    }

    /// <summary>All stats are set by the skill.</summary>
    protected override void InitStats() { }

    protected override bool ValidateTarget(Enemy enemy) => enemy.IsAlive;

    protected override IEnumerator<Wait> Burst(Vector3 target, Enemy? enemy)
    {
        OverloadSmokeVfx.Stop();
        yield return Wait.NextFrame;                // the caller sets the time of the next shot after this line

        timeToAttack = double.PositiveInfinity;
        StartShootingSfx?.PlayAt(Transform.Position);
        yield return Wait.For(RotateBarrel(GunRotateSpeed));

        Routine aim = StartRoutine(UpdateTarget());
        yield return Wait.For(StartRoutine(base.Burst(target, enemy)));

        aim.Stop();
        OverloadedSfx?.PlayAt(Transform.Position);
        OverloadSmokeVfx.Play();
        yield return Wait.For(RotateBarrel(0));
        timeToAttack = Clock.Now + shootDelay;
    }

    private Tween RotateBarrel(float targetSpeed)
    {
        _spin?.Kill();
        return _spin = Game.Current.Tweens.Start(
            this, targetSpeed, SpinTime, static gun => gun._currentRotateSpeed, static (gun, speed) => gun._currentRotateSpeed = speed, float.Lerp);
    }

    /// <summary>Follows the nearest enemy during a burst.</summary>
    private IEnumerator<Wait> UpdateTarget()
    {
        while (true)
        {
            if (EnemyManager.Instance?.ClosestEnemy(Transform.Position, CurrentShootRadius, _isValid ??= ValidateTarget) is { } enemy)
                LookAtEnemy(enemy);
            yield return Wait.NextFrame;
        }
    }
}
