/// <content>How it finds a target, turns to it and fires.</content>
public abstract partial class Gun
{
    private const float AimHeight = GroundPlane.Height;
    private const float PreviewDistance = 20, PreviewLength = 1.5f;

    private Predicate<Enemy>? _isValid;
    private bool _preview;

    /// <summary>Seconds from one shot to the next.</summary>
    public float shootDelay { get; protected set; }

    /// <summary>It fires. Kinds of guns show and sound by it.</summary>
    public bool shooting { get; protected set; }

    /// <summary>Game time from which it may fire again.</summary>
    protected double timeToAttack { get; set; }

    protected bool auto { get; set; } = true;
    protected bool holdToShoot { get; set; }

    public virtual void AutoFire(bool auto) => this.auto = auto;

    public virtual bool HoldToShoot() => holdToShoot;

    /// <summary>One step of its own watch: it fires at the nearest enemy, or turns towards him.</summary>
    public virtual void ScanAndShoot()
    {
        Enemy? enemy = EnemyManager.Instance!.ClosestEnemy(Transform.Position, CurrentShootRadius, _isValid ??= ValidateTarget);
        if (enemy is null)
        {
            shooting = false;
        }
        else if (IsLookingAtEnemy(enemy))
        {
            Shoot(enemy.Position with { Y = firePoints[0].Transform.Position.Y }, enemy);
            timeToAttack = Clock.Now + shootDelay;
        }
        else
        {
            LookAtEnemy(enemy);
        }
    }

    public bool IsLookingAtEnemy(Enemy? enemy) => !enemy.Exists() || IsLookingAtPos(enemy.Position);

    /// <summary>Seen from above. There is no turning towards its own place, so it faces that always.</summary>
    public bool IsLookingAtPos(Vector3 position) =>
        (position - turret.Transform.Position).WithY(0).Normalized() is var direction && (direction == default || Vector3.Dot(direction, turret.Transform.Forward) > shootAngle);

    public void LookAtEnemy(Enemy enemy) => LookAtPos(enemy.Position);

    /// <summary>Turns its head as far as it can in this step or frame.</summary>
    public void LookAtPos(Vector3 position) => turret.Transform.TurnTowards((position - turret.Transform.Position).WithY(0), rotateSpeed * Clock.Delta);

    /// <summary>The player fires it at a point. It turns there at once, and fires as soon as it may.</summary>
    public virtual void ShootManual(Vector3 touchPos)
    {
        if (disabled)
            return;
        turret.Transform.LookAt(touchPos with { Y = turret.Transform.Position.Y });
        ShootWhenReady(touchPos);
    }

    /// <summary>The player fires it straight ahead.</summary>
    public virtual void ShootManualForward(float dist)
    {
        if (!disabled)
            ShootWhenReady((turret.Transform.Position + (turret.Transform.Forward * dist)).WithY(AimHeight));
    }

    /// <summary>One shot at once, wherever it looks and whenever it fired last.</summary>
    public virtual void Fire(Vector3 target)
    {
        if (!disabled)
            Shoot(target, null);
    }

    /// <summary>Shows in the town how it fires.</summary>
    public virtual void PreviewShot(Enemy enemy)
    {
        if (_preview)
            return;
        _preview = true;
        Transform muzzle = firePoints[0].Transform;
        Shoot(muzzle.Position + (muzzle.Forward * PreviewDistance), enemy);
        shooting = true;
        StartRoutine(EndPreview());
    }

    /// <summary>One shot.</summary>
    /// <param name="target">Where to.</param>
    /// <param name="enemy">At whom, if the gun has chosen one itself.</param>
    protected abstract void Shoot(Vector3 target, Enemy? enemy);

    /// <summary>Launches a bullet from its pool.</summary>
    /// <param name="template">Carries a <see cref="Bullet"/>.</param>
    /// <param name="from">Whoever stands between the gun and there is hit at once.</param>
    /// <param name="direction">Of length 1.</param>
    /// <param name="damage">Of the hit.</param>
    /// <param name="speed">Left out: that of the template.</param>
    protected Bullet FireBullet(Template template, Vector3 from, Vector3 direction, float damage, float? speed = null)
    {
        var bullet = (Bullet)ProjectileFactory.GetProjectile(template, from, Quaternion.Identity);
        bullet.Init(Position, direction, damage, speed ?? bullet.MoveSpeed);
        return bullet;
    }

    /// <summary>Recoil, flash, smoke and sound.</summary>
    /// <param name="flash">At the muzzle.</param>
    /// <param name="sound">Played once.</param>
    /// <param name="muzzle">The one that is thrown back. Left out: all of them.</param>
    /// <param name="reload">Seconds that its tube is seen empty.</param>
    protected void ShowShot(Particles? flash, AudioEvent? sound, int? muzzle = null, float reload = 0.5f)
    {
        for (int i = 0; i < firePoints.Length; i++)
        {
            if (muzzle is null || muzzle == i)
                ani?.Fire(i, reload);
        }
        flash?.Play();
        smokeVFX?.Play();
        sound?.Play();
    }

    /// <summary>From its middle, as its marker runs: seen from the muzzle, a very near point would lie behind.</summary>
    protected Vector3 LevelWayTo(Vector3 point) => (point - Position).WithY(0).Normalized() is var direction && direction != default ? direction : turret.Transform.Forward;

    protected virtual bool ValidateTarget(Enemy enemy) => true;

    /// <summary>Turns a direction to the left or right by chance.</summary>
    /// <param name="dir">Where it aims.</param>
    /// <param name="maxSpread">In degrees.</param>
    protected virtual Vector3 AddSpread(Vector3 dir, float maxSpread) =>
        Vector3.Transform(dir, Rotations.FromAngles(0, Game.Current.Random.Range(-maxSpread, maxSpread), 0));

    protected virtual IEnumerator<Wait> EndPreview()
    {
        yield return Wait.Seconds(PreviewLength);
        _preview = shooting = false;
    }

    protected override void OnPhysicsStep()
    {
        if (disabled || shopGun)
            return;
        if (auto && timeToAttack < Clock.Now)
            ScanAndShoot();
        WatchCooldown();
    }

    protected void ShootWhenReady(Vector3 target)
    {
        if (timeToAttack > Clock.Now)
            return;
        Shoot(target, null);
        timeToAttack = Clock.Now + shootDelay;
    }
}
