/// <summary>Once in its life, as soon as its target is near enough, it throws a fireball.</summary>
public sealed class Boss_Hulk_Red : WalkingEnemy
{
    private const float ChargeBegins = 0.2f;

    private Vector3 _aim;
    private float _castTime;            // it stands still while it is frozen, shocked or held

    public required Template projectile { get; init; }
    public required AnimationClip shootAnimation { get; init; }

    /// <summary>Where the fireball leaves it.</summary>
    public SceneObject shootPoint { get; set; } = null!;

    /// <summary>The glow while it gathers.</summary>
    public Particles skillChargeVFX { get; set; } = null!;

    /// <summary>How far the clip is when the fireball leaves.</summary>
    public float fireballSpawnPercent { get; init; } = 78;

    public float projectileExplosionRadius { get; init; } = 10;

    /// <summary>How near its target has to be.</summary>
    public float skillTriggerRadius { get; init; } = 30;

    public bool castingAbility { get; private set; }
    public bool abilityCasted { get; private set; }

    protected override void OnPhysicsStep()
    {
        if (castingAbility)
            GoOnCasting();
        else if (!abilityCasted && IsFree && IsCurrentTargetValid && Vector3.Distance(CurrentTarget!.Position, Position) <= skillTriggerRadius)
            Cast();
        else
            base.OnPhysicsStep();
    }

    private void Cast()
    {
        castingAbility = true;
        _aim = CurrentTarget!.Position;
        Idle();
        ani?.SetTrigger("shoot");
    }

    private void GoOnCasting()
    {
        if (EventManager.IsGamePaused)
            return;
        float before = _castTime, thrown = shootAnimation.Length * fireballSpawnPercent / 100;
        _castTime += Clock.Delta;
        if (Passes(ChargeBegins))
            skillChargeVFX.Play();
        if (Passes(thrown) || !IsAlive)
        {
            skillChargeVFX.Stop();
            skillChargeVFX.Clear();
        }
        if (Passes(thrown) && IsAlive)
            projectile.Instantiate(shootPoint.Transform.Position, Quaternion.Identity).Get<EnemyFireball>()!.SetStats(_aim, Stats.Damage, projectileExplosionRadius);
        if (Passes(shootAnimation.Length))
            (castingAbility, abilityCasted) = (false, true);

        bool Passes(float time) => before < time && _castTime >= time;
    }
}
