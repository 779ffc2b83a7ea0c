/// <summary>Acid on the ground that poisons enemies in it.</summary>
public sealed class PoisonPool : Component
{
    private const float FadeTime = 6;

    private static readonly Collider[] s_inside = new Collider[256];

    public required float radius { get; init; }

    /// <summary>Lifetime of the pool and duration of the poison, in seconds.</summary>
    public required float duration { get; init; }

    public required Particles fx { get; init; }

    private float _dps;
    private double _end;

    public bool poisoning { get; private set; }

    /// <param name="dps">Damage per second.</param>
    public void Init(float dps)
    {
        (_dps, _end, poisoning) = (dps, Clock.Now + duration, true);
        fx.Play();
        Object.Destroy(after: duration + FadeTime);
    }

    protected override void OnPhysicsStep()
    {
        if (!poisoning)
            return;
        if (Clock.HasReached(_end))
        {
            poisoning = false;
            fx.Stop();
            return;
        }
        Scan();
    }

    protected override void OnUpdate()
    {
        if (poisoning)
            WeaponGizmos.DrawCircle(Transform.Position, radius);
    }

    private void Scan()
    {
        int count = Game.Current.Colliders.OverlapSphere(Transform.Position, radius, Layers.Enemies, s_inside);
        foreach (Collider body in s_inside.AsSpan(0, count))
            body.Object.Get<Enemy>()?.Poison(duration, _dps);
        Array.Clear(s_inside, 0, count);
    }
}
