using Engine.Physics;

/// <summary>A dome with health of its own: shots hurt it instead of what stands below.</summary>
/// <remarks>Its owner raises it with <see cref="Activate"/>. It goes down when it breaks, when its time is over, or when the owner says so.</remarks>
public class EnergyShield : Component, IDurationImplementer
{
    /// <summary>Animation event that starts the sounds.</summary>
    public const string StartSound = "start-sfx";

    private const float HitEffectLength = 2, FallLength = 1;

    public required Damageable_Health Damageable { get; init; }

    /// <summary>The visible dome.</summary>
    public required SceneObject Fx { get; init; }

    /// <summary>Plays the two animations.</summary>
    public AnimatorEventsAdapter? AnimatorEvents { get; init; }

    /// <summary>State that raises the dome, with the event "start-sfx". Null: it appears at once.</summary>
    public string? ActivateAnimation { get; init; }

    /// <summary>State that lowers the dome. Null: it disappears at once.</summary>
    public string? DeactivateAnimation { get; init; }

    /// <summary>Shown at each hit. Up is back to where the hit came from.</summary>
    public Template? HitParticle { get; init; }

    public EnergyShieldHitEffect? HitEffect { get; init; }
    public AudioEvent? HitSfx { get; init; }
    public AudioEvent? ActivationSfx { get; init; }

    /// <summary>Loops as long as the dome stands.</summary>
    public AudioEvent? WorkLoopedSfx { get; init; }

    public AudioEvent? DeactivationSfx { get; init; }

    private Collider? _collider;
    private Voice _loopSound;

    public event Action<EnergyShield>? Activated;
    public event Action<EnergyShield>? Deactivated;

    public bool IsActive { get; private set; }

    /// <summary>Seconds that it stands at most.</summary>
    public OptionalField<float> Duration { get; set; } = new(5);

    /// <summary>A dome with a duration takes no damage.</summary>
    public bool InvulnerableWhenDurationActivated { get; set; } = true;

    public float ElapsedLifetime { get; private set; }

    /// <summary>Below 0 without a duration.</summary>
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

    /// <summary>Lowers the dome without raising an event.</summary>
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

    /// <summary>Shots pass from now on, though the dome may still be seen to fall.</summary>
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
        ActivationSfx?.Play();
        _loopSound = HeldSounds.Play(this, WorkLoopedSfx);
    }

    private void StopSfx()
    {
        _loopSound.Stop();
        _loopSound = default;
        DeactivationSfx?.Play();
    }

    private void ShowHit(DamageArgs hit)
    {
        HitSfx?.Play();
        HitEffect?.Hit(hit.HitPoint);
        if (HitParticle is not null)
        {
            ObjectPools.WithInit(HitParticle).WithPosition(hit.HitPoint).WithRotation(Rotations.FromTo(Vector3.UnitY, -hit.HitDirection.Normalized()))
                .WithAutoReturn(HitEffectLength).GetOrCreate();
        }
    }
}
