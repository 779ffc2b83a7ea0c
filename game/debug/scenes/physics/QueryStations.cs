/// <summary>One for each kind of query: it asks in every frame and draws the answer over the colliders.</summary>
public static class QueryStations
{
    private const float Length = 13;

    private static readonly Color s_cast = Color.Rgb(0x5AE8FF), s_ghost = s_cast.Fade(0.3f), s_hit = Color.Rgb(0xFFB040);
    private static readonly Vector3 s_extents = new(0.7f, 0.5f, 0.9f);
    private static readonly CastHit[] s_hits = new CastHit[8];
    private static readonly Collider[] s_found = new Collider[8];

    public static IReadOnlyList<(string Title, Action<Sketch, Vector3> Show)> All { get; } =
    [
        ("Ray: all that it meets", Ray),
        ("Sphere: the first that it touches", Sphere),
        ("Upright capsule: all that it touches", Capsule),
        ("Turned box: all that it touches", Box),
        ("What a sphere overlaps", Overlap),
        ("Closest points", Closest),
    ];

    private static Colliders Space => Game.Current.Colliders;

    private static void Ray(Sketch sketch, Vector3 middle)
    {
        (Vector3 from, Vector3 direction) = Aim(middle);
        int count = Space.CastRay(from, direction, Length, LayerMask.All, s_hits);
        sketch.Line(from, from + (direction * Length), s_cast);
        sketch.Ball(from, 0.2f, s_cast);
        Mark(sketch, s_hits.AsSpan(0, count));
    }

    private static void Sphere(Sketch sketch, Vector3 middle)
    {
        (Vector3 from, Vector3 direction) = Aim(middle);
        float length = Space.CastSphere(from, 0.7f, direction, Length, LayerMask.All, out CastHit hit) ? hit.Distance : Length;
        sketch.Line(from, from + (direction * length), s_cast);
        sketch.Ball(from, 0.7f, s_ghost);
        sketch.Ball(from + (direction * length), 0.7f, s_ghost);
        if (hit.Collider is not null)
            Mark(sketch, [hit]);
    }

    private static void Capsule(Sketch sketch, Vector3 middle)
    {
        (Vector3 from, Vector3 direction) = Aim(middle);
        int count = Space.CastCapsule(from, 0.5f, 2.6f, direction, Length, LayerMask.All, s_hits);
        sketch.Line(from, from + (direction * Length), s_cast);
        sketch.Capsule(from, 0.5f, 2.6f, s_ghost);
        foreach (CastHit hit in s_hits.AsSpan(0, count))
            sketch.Capsule(from + (direction * hit.Distance), 0.5f, 2.6f, s_ghost);
        Mark(sketch, s_hits.AsSpan(0, count));
    }

    private static void Box(Sketch sketch, Vector3 middle)
    {
        (Vector3 from, Vector3 direction) = Aim(middle);
        Quaternion rotation = Rotations.FromAngles(20, 40, 30);
        int count = Space.CastBox(from, s_extents, rotation, direction, Length, LayerMask.All, s_hits);
        sketch.Line(from, from + (direction * Length), s_cast);
        sketch.Box(from, s_extents, rotation, s_ghost);
        foreach (CastHit hit in s_hits.AsSpan(0, count))
            sketch.Box(from + (direction * hit.Distance), s_extents, rotation, s_ghost);
        Mark(sketch, s_hits.AsSpan(0, count));
    }

    private static void Overlap(Sketch sketch, Vector3 middle)
    {
        Vector3 center = middle + new Vector3(2.6f * MathF.Sin((float)Game.Current.Clock.Now * 0.7f), 1.5f, 0);
        sketch.Ball(center, 2.6f, s_ghost);
        int count = Space.OverlapSphere(center, 2.6f, LayerMask.All, s_found);
        foreach (Collider collider in s_found.AsSpan(0, count))
            sketch.Ball(collider.Bounds.Center + new Vector3(0, collider.Bounds.Extents.Y + 0.5f, 0), 0.3f, s_hit);
    }

    private static void Closest(Sketch sketch, Vector3 middle)
    {
        int count = Space.OverlapSphere(middle, 8, LayerMask.All, s_found);
        for (int i = 0; i < 12; i++)
        {
            (float sine, float cosine) = MathF.SinCos((i * MathF.Tau / 12) + ((float)Game.Current.Clock.Now * 0.3f));
            Vector3 point = middle + new Vector3(1 + (7 * cosine), 1.5f, 4 * sine), closest = default;
            float nearest = float.PositiveInfinity;
            foreach (Collider collider in s_found.AsSpan(0, count))
            {
                Vector3 candidate = collider.ClosestPoint(point);
                if (Vector3.Distance(candidate, point) < nearest)
                    (nearest, closest) = (Vector3.Distance(candidate, point), candidate);
            }
            sketch.Ball(point, 0.15f, s_cast);
            sketch.Line(point, closest, s_cast, 0.05f);
            sketch.Ball(closest, 0.2f, s_hit);
        }
    }

    /// <summary>From the left through all three, swinging a little.</summary>
    private static (Vector3 From, Vector3 Direction) Aim(Vector3 middle)
    {
        float angle = 0.08f * MathF.Sin((float)Game.Current.Clock.Now);
        return (middle + new Vector3(-6.5f, 1.6f, 0), new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)));
    }

    /// <summary>Each point, and the way that the surface looks there.</summary>
    private static void Mark(Sketch sketch, ReadOnlySpan<CastHit> hits)
    {
        foreach (CastHit hit in hits)
        {
            sketch.Ball(hit.Point, 0.22f, s_hit);
            sketch.Line(hit.Point, hit.Point + (hit.Normal * 1.2f), s_hit, 0.07f);
        }
    }
}
