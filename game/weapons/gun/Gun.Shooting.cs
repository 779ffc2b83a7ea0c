/// <content>Targeting and firing.</content>
public abstract partial class Gun
{
    private const float AimHeight = GroundPlane.Height;
    private const float PreviewDistance = 20, PreviewLength = 1.5f;

    private Predicate<Enemy>? _isValid;
    private bool _preview;

    /// <summary>Seconds between two shots, with buffs.</summary>
    public float shootDelay { get; protected set; }

    /// <summary>True while firing. Subclasses use it for effects and sounds.</summary>
    public bool shooting { get; protected set; }

    /// <summary>Game time of the next possible shot.</summary>
    protected double timeToAttack { get; set; }

    protected bool auto { get; set; } = true;
    protected bool holdToShoot { get; set; }

    public virtual void AutoFire(bool auto) => this.auto = auto;

    public virtual bool HoldToShoot() => holdToShoot;

    /// <summary>Fires at the nearest enemy in range, or turns towards it.</summary>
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

    /// <summary>Returns whether the head faces a position, ignoring height. True for the gun's own position.</summary>
    public bool IsLookingAtPos(Vector3 position) =>
        (position - turret.Transform.Position).WithY(0).Normalized() is var direction && (direction == default || Vector3.Dot(direction, turret.Transform.Forward) > shootAngle);

    public void LookAtEnemy(Enemy enemy) => LookAtPos(enemy.Position);

    /// <summary>Turns the head towards a position by one step or frame.</summary>
    public void LookAtPos(Vector3 position) => turret.Transform.TurnTowards((position - turret.Transform.Position).WithY(0), rotateSpeed * Clock.Delta);

    /// <summary>Turns to the player's target at once, and fires if the gun is ready.</summary>
    public virtual void ShootManual(Vector3 touchPos)
    {
        if (disabled)
            return;
        turret.Transform.LookAt(touchPos with { Y = turret.Transform.Position.Y });
        ShootWhenReady(touchPos);
    }

    /// <summary>Fires in the current direction if the gun is ready.</summary>
    public virtual void ShootManualForward(float dist)
    {
        if (!disabled)
            ShootWhenReady((turret.Transform.Position + (turret.Transform.Forward * dist)).WithY(AimHeight));
    }

    /// <summary>Fires one shot at once, whatever the head's direction and the last shot's time.</summary>
    public virtual void Fire(Vector3 target)
    {
        if (!disabled)
            Shoot(target, null);
    }

    /// <summary>Fires one shot as a demonstration in the town.</summary>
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

    /// <summary>Fires one shot.</summary>
    /// <param name="target">Target position.</param>
    /// <param name="enemy">Target enemy; null if the player aims.</param>
    protected abstract void Shoot(Vector3 target, Enemy? enemy);

    /// <summary>Fires a pooled bullet.</summary>
    /// <param name="template">Must have a <see cref="Bullet"/>.</param>
    /// <param name="from">Start position. Enemies between it and the gun are hit at once.</param>
    /// <param name="direction">Unit vector.</param>
    /// <param name="damage">Damage per hit.</param>
    /// <param name="speed">Null: the template's speed.</param>
    protected Bullet FireBullet(Template template, Vector3 from, Vector3 direction, float damage, float? speed = null)
    {
        var bullet = (Bullet)ProjectileFactory.GetProjectile(template, from, Quaternion.Identity);
        bullet.Init(Position, direction, damage, speed ?? bullet.MoveSpeed);
        return bullet;
    }

    /// <summary>Plays recoil, flash, smoke and sound of a shot.</summary>
    /// <param name="flash">Muzzle flash.</param>
    /// <param name="sound">Sound of the shot.</param>
    /// <param name="muzzle">Index of the barrel that recoils. Null: all barrels.</param>
    /// <param name="reload">Seconds that the barrel is shown empty.</param>
    protected void PlayShotEffects(Particles? flash, AudioEvent? sound, int? muzzle = null, float reload = 0.5f)
    {
        for (int i = 0; i < firePoints.Length; i++)
        {
            if (muzzle is null || muzzle == i)
                ani?.Fire(i, reload);
        }
        flash?.Play();
        smokeVFX?.Play();
        sound?.PlayAt(Transform.Position);
    }

    /// <summary>Unit vector to a point, without height. Starts at the gun's centre: a very near point would lie behind the muzzle.</summary>
    protected Vector3 HorizontalDirectionTo(Vector3 point) => (point - Position).WithY(0).Normalized() is var direction && direction != default ? direction : turret.Transform.Forward;

    protected virtual bool ValidateTarget(Enemy enemy) => true;

    /// <summary>Rotates a direction by a random horizontal angle.</summary>
    /// <param name="dir">Aiming direction.</param>
    /// <param name="maxSpread">Maximum to each side, in degrees.</param>
    protected virtual Vector3 AddSpread(Vector3 dir, float maxSpread) =>
        Vector3.Transform(dir, Rotations.FromAngles(0, Game.Current.Random.Range(-maxSpread, maxSpread), 0));

    protected virtual IEnumerator<Wait> EndPreview()
    {
        yield return Wait.Seconds(PreviewLength);
        _preview = false;
        shooting = false;
    }

    protected override void OnPhysicsStep()
    {
        if (disabled || shopGun)
            return;
        if (auto && Clock.HasReached(timeToAttack))
            ScanAndShoot();
        UpdateCooldown();
    }

    protected void ShootWhenReady(Vector3 target)
    {
        if (!Clock.HasReached(timeToAttack))
            return;
        Shoot(target, null);
        timeToAttack = Clock.Now + shootDelay;
    }
}
