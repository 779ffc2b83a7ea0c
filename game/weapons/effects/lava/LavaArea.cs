/// <summary>Burning ground that sets enemies in it on fire.</summary>
public sealed class LavaArea : Component
{
    private const int MaxAtOnce = 50;

    /// <summary>Seconds that the last particles stay visible after the area has ended.</summary>
    private const float Afterglow = 1;

    /// <summary>Effect on a child object. It is detached and fades out after the area has ended.</summary>
    public required Particles Particles { get; init; }

    /// <summary>Spheres that form the area. The scale of each object is its diameter.</summary>
    public required SceneObject[] Positions { get; init; }

    /// <summary>Damage per second of the fire.</summary>
    public float FireDps { get; set; } = 15;

    /// <summary>Seconds that an enemy continues to burn after leaving the area.</summary>
    public float BurnDuration { get; set; } = 3;

    public LayerMask InteractedWith { get; set; } = Layers.Enemies;

    /// <summary>Seconds between two searches for enemies.</summary>
    public float DetectionRate { get; set; } = 0.25f;

    private readonly Collider[] _found = new Collider[MaxAtOnce];

    /// <summary>Starts the area. It ends after the given number of seconds.</summary>
    public void Initialize(float lavaAreaDuration)
    {
        Object.Destroy(lavaAreaDuration);
        Particles.Object.SetParent(null);
        Particles.DestroysObject = true;
        Particles.InvokeDelayed(Particles.Stop, lavaAreaDuration - (Particles.LongestLife - Afterglow));
    }

    protected override void OnShown()
    {
        Routine slowUpdate = StartRoutine(SlowUpdate());
        UntilHidden(slowUpdate.Stop);
    }

    private IEnumerator<Wait> SlowUpdate()
    {
        while (true)
        {
            yield return Wait.Seconds(DetectionRate);
            foreach (SceneObject sphere in Positions)
            {
                DetectCollisions(sphere.Transform);
                yield return Wait.NextFrame;
            }
        }
    }

    private void DetectCollisions(Transform sphere)
    {
        Vector3 size = sphere.Scale;
        float radius = MathF.Max(size.X, MathF.Max(size.Y, size.Z)) / 2;
        DebugManager.DrawExplosionGizmos(sphere.Position, radius);
        int count = Game.Current.Colliders.OverlapSphere(sphere.Position, radius, InteractedWith, _found);
        for (int i = 0; i < count; i++)
            _found[i].Object.Get<Enemy>()?.Burn(BurnDuration, FireDps);
    }
}
