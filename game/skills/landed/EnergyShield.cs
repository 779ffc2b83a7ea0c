/// <summary>Dome with its own health that takes the hits for everything inside.</summary>
/// <remarks>Starts with <see cref="Activate"/>. Ends when its health or time is used up, or when its owner deactivates it.</remarks>
public class EnergyShield : Component, IDurationImplementer
{
    /// <summary>Animation event that starts the sounds.</summary>
    public const string StartSound = "start-sfx";

    private const float HitEffectLength = 2, FallLength = 1;

    public required Damageable_Health Damageable { get; init; }

    /// <summary>Visible model of the dome.</summary>
    public required SceneObject Fx { get; init; }

    /// <summary>Animator of the dome. Null: the dome has no animations.</summary>
    public AnimatorEventsAdapter? AnimatorEvents { get; init; }

    /// <summary>Animator state for the start, with the event "start-sfx". Null: the dome appears immediately.</summary>
    public string? ActivateAnimation { get; init; }

    /// <summary>Animator state for the end. Null: the dome disappears immediately.</summary>
    public string? DeactivateAnimation { get; init; }

    /// <summary>Effect of each hit. Its up direction is where the hit came from.</summary>
    public Template? HitParticle { get; init; }

    public EnergyShieldHitEffect? HitEffect { get; init; }
    public AudioEvent? HitSfx { get; init; }
    public AudioEvent? ActivationSfx { get; init; }

    /// <summary>Loops while the dome is active.</summary>
    public AudioEvent? WorkLoopedSfx { get; init; }

    public AudioEvent? DeactivationSfx { get; init; }

    private Collider? _collider;
    private Voice _loopSound;

    public event Action<EnergyShield>? Activated;
    public event Action<EnergyShield>? Deactivated;

    public bool IsActive { get; private set; }

    /// <summary>Max duration in seconds. Disabled: no time limit.</summary>
    public OptionalField<float> Duration { get; set; } = new(5);

    /// <summary>True: a dome with a duration takes no damage.</summary>
    public bool InvulnerableWhenDurationActivated { get; set; } = true;

    public float ElapsedLifetime { get; private set; }

    /// <summary>Remaining seconds. Negative without a duration.</summary>
    public float RemainingLifetime => Duration.Value - ElapsedLifetime;

    public void Activate()
    {
        if (IsActive)
            return;
        (IsActive, ElapsedLifetime) = (true, 0);
        Damageable.Restore();
        if (Duration.IsEnabled && InvulnerableWhenDurationActivated)
            Damageable.InvulnerabilityActivator.Activate(InstanceId);
        InternalActivate();
        Activated?.Invoke(this);
    }

    public void Deactivate()
    {
        if (!IsActive)
            return;
        IsActive = false;
        if (!this.Exists())
            return;
        InternalDeactivate();
        Deactivated?.Invoke(this);
    }

    /// <summary>Shows the object, and activates the shield with a given health.</summary>
    public void ActivateWithHealth(float health)
    {
        Object.SetActive(true);
        Damageable.SetRawMaxHealth(health);
        Activate();
    }

    /// <summary>Deactivates the shield, and destroys its object after the animation. Its parent may be destroyed earlier.</summary>
    public void DeactivateAndDestroy()
    {
        Deactivate();
        Object.SetParent(null);
        Object.Destroy(FallLength);
    }

    /// <summary>Deactivates the dome without raising an event.</summary>
    public virtual void Initialize() => InternalDeactivate();

    protected virtual void InternalActivate()
    {
        _collider?.IsEnabled = true;
        if (Play(ActivateAnimation))
            return;
        Fx.SetActive(true);
        Fx.Transform.LocalScale = Vector3.One;
        StartSfx();
    }

    /// <summary>Stops blocking hits immediately, even while the end animation still plays.</summary>
    protected virtual void InternalDeactivate()
    {
        _collider?.IsEnabled = false;
        StopSfx();
        if (Play(DeactivateAnimation))
            return;
        Fx.Transform.LocalScale = Vector3.Zero;
        Fx.SetActive(false);
    }

    protected override void OnCreated()
    {
        _collider = Object.Get<Collider>();
        Damageable.DamageTaken += ShowHit;
        Damageable.DamageValidation.AddHandler(0, ValidateDamage);
        Damageable.Killed += _ => Deactivate();
        AnimatorEvents?.EventFired += key =>
        {
            if (key == StartSound)
                StartSfx();
        };
    }

    protected override void OnUpdate()
    {
        if (!IsActive)
            return;
        ElapsedLifetime += Clock.Delta;
        if (Duration.IsEnabled && ElapsedLifetime >= Duration.Value)
            Deactivate();
    }

    /// <summary>Adds the explosion damage of an explosive shot, which does not explode on the dome.</summary>
    private static void ValidateDamage(DamageValidationEventArgs args)
    {
        if (args.OriginArgs.Damager is Projectile && args.OriginArgs.TryGetComponentOnDamager(out IExplosiveProjectile? explosive))
            args.Damage += explosive.Damage;
    }

    private bool Play(string? animation)
    {
        if (animation is null || AnimatorEvents?.Animator is not { } animator)
            return false;
        animator.Play(animation);
        return true;
    }

    private void StartSfx()
    {
        ActivationSfx?.PlayAt(Transform.Position);
        _loopSound = HeldSounds.Play(this, WorkLoopedSfx);
    }

    private void StopSfx()
    {
        _loopSound.Stop();
        _loopSound = default;
        DeactivationSfx?.PlayAt(Transform.Position);
    }

    private void ShowHit(DamageArgs hit)
    {
        HitSfx?.PlayAt(Transform.Position);
        HitEffect?.Hit(hit.HitPoint);
        if (HitParticle is not null)
        {
            ObjectPools.WithInit(HitParticle).WithPosition(hit.HitPoint).WithRotation(Rotations.FromTo(Vector3.UnitY, -hit.HitDirection.Normalized()))
                .WithAutoReturn(HitEffectLength).GetOrCreate();
        }
    }
}
