/// <summary>Shield in front of an enemy, with health of its own. Breaks into pieces.</summary>
public abstract class Shield : Component, IDamageable_Health
{
    private readonly DamageValidationEventHandler _damageValidation = new();
    private float _health;
    private bool _active;                   // initialised and not broken

    /// <summary>Never raised.</summary>
    public event Action<DamageArgs>? DamageTaken { add { } remove { } }

    public event Action<DamageableKilledEventArgs>? Killed;

    public IOrderableEvent<DamageValidationEventArgs> DamageValidation => _damageValidation;

    public bool IsAlive => _health > 0;

    public virtual void InitShield(float health, Enemy holder)
    {
        _health = health;
        _active = true;
    }

    public bool IsActive() => _active;

    public void TakeDamage(DamageArgs args) => TakeDamage(args.Damage);

    public void TakeDamage(float damage)
    {
        if (!IsAlive || !ScreenManager.Instance!.IsOnScreen(Transform.Position))
            return;
        damage = _damageValidation.Validate(new DamageArgs(damage, default));
        MainCanvas.Instance?.DisplayDamage(Transform.Position, damage, false);
        _health = MathF.Max(0, _health - damage);
        if (_health == 0)
        {
            Log log = Game.Current.Log;
            log.Guard(Path, DestroyShield);
            log.Raise(nameof(Killed), Killed, new DamageableKilledEventArgs(this, new DamageArgs(damage, default)));
        }
    }

    public void Kill()
    {
        if (IsAlive)
            DestroyShield();
    }

    /// <summary>Breaks the shield. Does nothing if it is already broken.</summary>
    public abstract void DestroyShield();

    /// <summary>Throws the pieces, which stay on the ground, and destroys the shield.</summary>
    protected void BreakInto(SceneObject[] pieces)
    {
        _active = false;
        RandomNumbers random = Game.Current.Random;
        for (int i = 0; i < pieces.Length; i++)
        {
            SceneObject piece = pieces[i];
            piece.SetActive(true);
            piece.SetParent(null);
            Body body = piece.Get<Body>()!;
            int side = i % 2 == 0 ? 1 : -1;         // one to the right, the next to the left
            if (i == 0)
                body.AddForce(new Vector3(random.Range(1, 20), random.Range(1, 20), random.Range(1, 20)));
            var push = new Vector3(side * random.Range(1, 10), random.Range(1, 5), random.Range(1, 10));
            body.Push(push, piece.Transform.Position with { Y = body.Collider.Bounds.Max.Y } - new Vector3(side, 0, 0));
        }
        Object.Destroy();
    }
}
