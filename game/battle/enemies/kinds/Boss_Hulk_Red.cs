/// <summary>Melee boss that throws one fireball when it first comes near a target.</summary>
public sealed class Boss_Hulk_Red : WalkingEnemy
{
    private const float ChargeStart = 0.2f;       // seconds after the start of the cast

    private Vector3 _aim;
    private float _castTime;            // does not advance while frozen, shocked or paused

    public required Template projectile { get; init; }
    public required AnimationClip shootAnimation { get; init; }

    /// <summary>Start position of the fireball.</summary>
    public SceneObject shootPoint { get; set; } = null!;

    /// <summary>Effect while the fireball charges.</summary>
    public Particles skillChargeVFX { get; set; } = null!;

    /// <summary>Time of the throw, in percent of <see cref="shootAnimation"/>.</summary>
    public float fireballSpawnPercent { get; init; } = 78;

    public float projectileExplosionRadius { get; init; } = 10;

    /// <summary>Maximum distance to the target for the throw.</summary>
    public float skillTriggerRadius { get; init; } = 30;

    public bool castingAbility { get; private set; }
    public bool abilityCasted { get; private set; }

    protected override void OnPhysicsStep()
    {
        if (castingAbility)
            ContinueCasting();
        else if (!abilityCasted && CanAct && IsCurrentTargetValid && Vector3.Distance(CurrentTarget!.Position, Position) <= skillTriggerRadius)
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

    private void ContinueCasting()
    {
        if (EventManager.IsGamePaused)
            return;
        float before = _castTime, thrown = shootAnimation.Length * fireballSpawnPercent / 100;
        _castTime += Clock.Delta;
        if (Passes(ChargeStart))
            skillChargeVFX.Play();
        if (Passes(thrown) || !IsAlive)
        {
            skillChargeVFX.Stop();
            skillChargeVFX.Clear();
        }
        if (Passes(thrown) && IsAlive)
            projectile.Instantiate(shootPoint.Transform.Position, Quaternion.Identity).Get<EnemyFireball>()!.SetStats(_aim, Stats.Damage, projectileExplosionRadius);
        if (Passes(shootAnimation.Length))
        {
            castingAbility = false;
            abilityCasted = true;
        }

        bool Passes(float time) => before < time && _castTime >= time;
    }
}
