/// <summary>What shots of all kinds need.</summary>
public static class ShotExtensions
{
    private const float EffectLength = 3;

    /// <summary>Plays an effect once. It comes from its pool, and goes back by itself.</summary>
    public static SceneObject ShowAt(this Template effect, Vector3 position) =>
        ObjectPools.WithInit(effect).WithPosition(position).WithAutoReturn(EffectLength).GetOrCreate();

    /// <summary>The first thing that a sphere meets between two points. The way back finds what it was in already when it set out.</summary>
    public static bool SweepBothWays(this Colliders colliders, Vector3 from, Vector3 to, float radius, LayerMask layers, out CastHit hit)
    {
        Vector3 direction = to - from;
        float length = direction.Length();
        return colliders.CastSphere(from, radius, direction, length, layers, out hit) || colliders.CastSphere(to, radius, -direction, length, layers, out hit);
    }

    /// <summary>Before a shot is destroyed: its body goes at once, what it has left in the air fades by itself.</summary>
    /// <param name="look">The child of the shot that carries its <see cref="Particles"/>, and its body below.</param>
    public static void LeaveTail(this SceneObject look)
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
