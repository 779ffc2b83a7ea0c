/// <content>How it is hurt, and how it dies.</content>
public abstract partial class Enemy
{
    private readonly DamageValidationEventHandler _damageValidation = new();
    private bool _dead;                 // it has taken its last hit
    private bool _removing;             // it no longer counts

    static Enemy() => Statics.ResetWith(() => AnyKilled = null);

    public event Action<DamageArgs>? DamageTaken;
    public event Action<Enemy>? Killed;

    /// <summary>Its body is gone, too.</summary>
    public event Action<Enemy>? RemovedFromScene;

    event Action<DamageableKilledEventArgs>? IKillable.Killed
    {
        add => _killed += value;
        remove => _killed -= value;
    }

    public static event Action<Enemy>? AnyKilled;

    private event Action<DamageableKilledEventArgs>? _killed;

    public IOrderableEvent<DamageValidationEventArgs> DamageValidation => _damageValidation;

    public bool IsAlive => !_dead && !_removing;

    public void TakeDamage(DamageArgs args) => TakeDamage(args.Damage, args.HitPoint, args.HitDirection, args.Power, args.IsExplosionDamage);

    public void TakeDamage(float damage, Vector3 hitPos, Vector3 dir, float power, bool explosion)
    {
        if (_dead || damage == 0)
            return;
        var hit = new DamageArgs(damage, hitPos, dir, power, explosion, null);
        var validation = new DamageValidationEventArgs(damage, hit);
        _damageValidation.Execute(validation);
        hit = hit with { Damage = MathF.Max(0, validation.Damage) };
        if (ScreenManager.Instance!.IsOnScreen(Position))
            Stats.TakeDamage(damage);
        DamageTaken?.Invoke(hit);
        if (Stats.Health > 0)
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

    /// <summary>Makes an end of a body that lies about.</summary>
    public void RemoveDead()
    {
        if (!_removing)
            return;
        Manager.RemoveDeadEnemy(this);
        Object.Destroy();
    }

    protected virtual void LethalHit(Vector3 hitPos, Vector3 dir, float power, bool explosion)
    {
        StartRoutine(RemoveObject(2.5f));
        Log log = Game.Current.Log;
        log.Raise(nameof(Killed), Killed, this);
        log.Raise(nameof(Killed), _killed, new DamageableKilledEventArgs(this, null));
        log.Raise(nameof(AnyKilled), AnyKilled, this);
    }

    protected virtual IEnumerator<Wait> RemoveObject(float timeToWait)
    {
        if (_removing)
            yield break;
        _removing = true;
        Manager.RemoveActiveEnemy(this);
        Manager.AddEnemyAsDead(this);
        yield return Wait.Seconds(timeToWait);
        Manager.RemoveDeadEnemy(this);
        Game.Current.Log.Raise(nameof(RemovedFromScene), RemovedFromScene, this);
        Object.Destroy();
    }
}
