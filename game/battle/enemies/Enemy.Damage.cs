/// <content>Damage and death.</content>
public abstract partial class Enemy : IDamageable_Health
{
    private const float PushPerPower = 10;        // impulse
    private const float FadeTime = 0.4f;            // the last part of destroyTime

    private readonly DamageValidationEventHandler _damageValidation = new();
    private Action<DamageableKilledEventArgs>? _killed;
    private (DamageArgs Hit, long Frame) _lastDamage;       // valid in its own frame only
    private bool _dead;                 // killed, perhaps not yet removed from the active enemies
    private bool _removing;             // no longer an active enemy

    static Enemy() => Statics.ResetWith(() => AnyKilled = null);

    public event Action<DamageArgs>? DamageTaken;
    public event Action<Enemy>? Killed;

    /// <summary>Raised when the dead body is destroyed.</summary>
    public event Action<Enemy>? RemovedFromScene;

    event Action<DamageableKilledEventArgs>? IKillable.Killed
    {
        add => _killed += value;
        remove => _killed -= value;
    }

    public static event Action<Enemy>? AnyKilled;

    // Set by the template.

    /// <summary>Seconds from death until the body is destroyed.</summary>
    public float destroyTime { get; set; } = 2.5f;

    public Appearance deadColorMat { get; set; } = Appearance.Plain;
    public AudioEvent? deathSounds { get; set; }

    public IOrderableEvent<DamageValidationEventArgs> DamageValidation => _damageValidation;

    public bool IsAlive => !_dead && !_removing;

    /// <summary>True from the removal from the active enemies until the object is destroyed.</summary>
    public bool IsBeingRemoved => _removing;

    public void TakeDamage(DamageArgs args) => TakeDamage(args.Damage, args.HitPoint, args.HitDirection, args.Power, args.IsExplosionDamage);

    public virtual void TakeDamage(float damage, Vector3 hitPos, Vector3 dir, float power, bool explosion)
    {
        if (_dead || damage == 0 || float.IsSubnormal(damage))
            return;
        // Validators change only the reported damage; health loses the raw amount, and only on screen.
        var hit = new DamageArgs(damage, hitPos, dir, power, explosion, null);
        hit = hit with { Damage = _damageValidation.Validate(hit) };
        _lastDamage = (hit, Clock.Frame);
        if (ScreenManager.Instance!.IsOnScreen(Position))
            Stats.TakeDamage(damage * Effects.DamageFactor);
        DamageTaken?.Invoke(hit);
        if (Stats.Health != 0 || _dead)
            return;
        _dead = true;
        LethalHit(hitPos, dir, power, explosion);
    }

    public void Kill()
    {
        if (!IsAlive)
            return;
        Stats.TakeDamage(float.PositiveInfinity);
        _dead = true;
        LethalHit(Position, -Transform.Forward, 1, explosion: false);
    }

    /// <summary>Destroys the dead body at once, without raising <see cref="RemovedFromScene"/>.</summary>
    public void RemoveDead()
    {
        if (!_removing)
            return;
        Effects.EndBurning();
        Manager.RemoveDeadEnemy(this);
        Object.Destroy();
    }

    public void SetDeadColor() => MaterialsStack.SetMaterial(MaterialsStack.MaterialsStackKey.Shock, deadColorMat);

    protected virtual void LethalHit(Vector3 hitPos, Vector3 dir, float power, bool explosion)
    {
        deathSounds?.PlayAt(Transform.Position);
        DeathRegdoll(hitPos, dir, power, explosion);
        ResourceManager.Instance?.AddGoldReward(Stats.GoldReward());
        StartRoutine(RemoveObject(destroyTime));

        DamageArgs? lastDamage = _lastDamage.Frame == Clock.Frame ? _lastDamage.Hit : null;
        Log log = Game.Current.Log;
        log.Raise(nameof(Killed), Killed, this);
        log.Raise(nameof(IKillable.Killed), _killed, new DamageableKilledEventArgs(this, lastDamage));
        log.Raise(nameof(AnyKilled), AnyKilled, this);
    }

    protected virtual void DeathRegdoll(Vector3 hitPos, Vector3 dir, float power, bool explosion)
    {
        ani?.IsEnabled = false;
        thisCol.IsEnabled = false;
        Vector3 push;
        if (explosion)
        {
            push = (Position - (hitPos with { Y = GroundPlane.Height })).Normalized();
        }
        else
        {
            Vector3 away = HorizontalOffsetTo(hitPos).Normalized();
            push = (dir - away).Normalized() * away.Length();
        }
        Object.Get<Ragdoll>()?.Enable(push * (power * PushPerPower));
    }

    /// <summary>Removes the enemy from the active ones, and later destroys its body.</summary>
    /// <param name="timeToWait">Seconds until the body is destroyed.</param>
    protected virtual IEnumerator<Wait> RemoveObject(float timeToWait)
    {
        if (_removing)
            yield break;
        _removing = true;
        Manager.RemoveActiveEnemy(this);
        Manager.AddEnemyAsDead(this);
        SetDeadColor();
        yield return Wait.Seconds(timeToWait - FadeTime);
        if (timeToWait > FadeTime)
        {
            Game.Current.Tweens.Start(this, FadeTime, opacity => mesh?.Appearance = deadColorMat with { Opacity = opacity }, from: 1, to: 0);
            yield return Wait.Seconds(FadeTime);
        }

        Effects.EndBurning();
        Manager.RemoveDeadEnemy(this);
        Game.Current.Log.Raise(nameof(RemovedFromScene), RemovedFromScene, this);
        Object.Destroy();
    }

    /// <summary>Also covers enemies that are destroyed without being killed.</summary>
    protected override void OnRemoved()
    {
        _removing = true;
        EnemyManager.Instance?.Unregister(this);
    }
}
