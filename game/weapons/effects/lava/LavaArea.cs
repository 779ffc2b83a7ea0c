/// <summary>Burning ground. A few times a second it sets all enemies on fire who stand in it.</summary>
public sealed class LavaArea : Component
{
    private const int MaxAtOnce = 50;

    /// <summary>Seconds that it may still be seen when it no longer burns.</summary>
    private const float Afterglow = 1;

    /// <summary>What is seen of it, on a child: it fades by itself when the area has gone.</summary>
    public required Particles Particles { get; init; }

    /// <summary>Its shape: a sphere at each, as wide as that one's scale.</summary>
    public required SceneObject[] Positions { get; init; }

    /// <summary>Damage in each second of the fire that it lights.</summary>
    public float FireDps { get; set; } = 15;

    /// <summary>Seconds that whoever leaves it burns on.</summary>
    public float BurnDuration { get; set; } = 3;

    public LayerMask InteractedWith { get; set; } = Layers.Enemies;

    /// <summary>Seconds between two looks at who is there.</summary>
    public float DetectionRate { get; set; } = 0.25f;

    private readonly Collider[] _found = new Collider[MaxAtOnce];

    /// <summary>Ends it after so many seconds.</summary>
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
