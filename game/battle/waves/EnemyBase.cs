/// <summary>Enemy structure that sends enemies until it is destroyed.</summary>
public sealed class EnemyBase : Component, ITarget
{
    public required CapsuleCollider BodyShape { get; init; }

    /// <summary>Ruin that is left after the base is destroyed.</summary>
    public required EnemyBaseKillParticles KillParticles { get; init; }

    public required StructureDamage DamageEffects { get; init; }

    private static readonly List<EnemyBase> s_instances = [];

    private Damageable_Health _damageable = null!;

    static EnemyBase() => Statics.ResetWith(s_instances.Clear);

    /// <summary>Enabled enemy bases, in the order in which they were enabled.</summary>
    public static IReadOnlyList<EnemyBase> Instances => s_instances;

    public Damageable_Health Damageable => _damageable;

    public Vector3 Position => Transform.Position;

    public float Radius => BodyShape.Radius;

    IDamageable_Health? ITarget.Damageable => _damageable;

    Collider? ITarget.Body => BodyShape;

    /// <summary>Returns the nearest enemy base within a range, or null.</summary>
    public static EnemyBase? Closest(Vector3 position, float range = float.MaxValue)
    {
        EnemyBase? closest = null;
        for (int i = 0; i < s_instances.Count; i++)
        {
            float distance = Vector3.Distance(s_instances[i].Position, position);
            if (distance < range)
                (closest, range) = (s_instances[i], distance);
        }
        return closest;
    }

    protected override void OnCreated()
    {
        KillParticles.Object.SetActive(false);
        _damageable = Object.Get<Damageable_Health>()!;
        _damageable.Killed += _ => Fall();
        _damageable.DamageTaken += args => MainCanvas.Instance?.DisplayDamage(Position, args.Damage, false);
        _damageable.HealthChanged += _ => DamageEffects.UpdateDamage(100 * _damageable.CurrentHealth / _damageable.MaxHealth);
    }

    protected override void OnShown() => s_instances.Add(this);

    protected override void OnHidden() => s_instances.Remove(this);

    private void Fall()
    {
        KillParticles.Object.SetParent(null);
        KillParticles.Object.SetActive(true);
        Object.Destroy();
    }
}
