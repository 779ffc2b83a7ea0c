/// <summary>Shared helpers for projectiles.</summary>
public static class ShotExtensions
{
    private const float EffectLength = 3;

    /// <summary>Shows a pooled effect, which returns to its pool by itself.</summary>
    public static SceneObject ShowAt(this Template effect, Vector3 position) =>
        ObjectPools.WithInit(effect).WithPosition(position).WithAutoReturn(EffectLength).GetOrCreate();

    /// <summary>Casts a sphere between two points, and then back, which finds colliders that contain the start.</summary>
    public static bool SweepBothWays(this Colliders colliders, Vector3 from, Vector3 to, float radius, LayerMask layers, out CastHit hit)
    {
        Vector3 direction = to - from;
        float length = direction.Length();
        return colliders.CastSphere(from, radius, direction, length, layers, out hit) || colliders.CastSphere(to, radius, -direction, length, layers, out hit);
    }

    /// <summary>Hides the model and detaches its particles, which fade out by themselves. Call it before the projectile is destroyed.</summary>
    /// <param name="look">Child object with the <see cref="Particles"/>. Its own children are hidden.</param>
    public static void DetachParticles(this SceneObject look)
    {
        if (look.Get<Particles>() is not { } tail)
            return;
        look.SetParent(null);
        foreach (SceneObject child in look.Children)
            child.SetActive(false);
        foreach (Visual visual in look.All<Visual>())
            visual.IsEnabled = visual == tail;
        tail.Stop();
        tail.DestroysObject = true;
    }
}
