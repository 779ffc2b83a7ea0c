using System.Runtime.InteropServices;

namespace Engine.Render.Models;

/// <summary>
/// Bakes soft contact shading into the colours of an assembled model: rays from every vertex tell how much of the sky
/// is hidden. Costs some milliseconds per model while loading, nothing later.
/// </summary>
internal static class Occlusion
{
    private const int Rays = 40;

    private static readonly Vector3[] s_directions = SpreadOverSky();

    [ThreadStatic] private static Obstacles? t_nearby;

    /// <summary>How a model is shaded.</summary>
    /// <param name="Reach">Surfaces farther away than this do not darken.</param>
    /// <param name="Strength">0 = not at all, 1 = fully.</param>
    /// <param name="Floor">The height of the ground, which hides light too.</param>
    public readonly record struct Setting(float Reach, float Strength, float Floor);

    /// <param name="parts">All solids in their places; one solid may stand in several.</param>
    /// <param name="shaded">How many of them, from the first on, are shaded. The others only throw shade.</param>
    /// <param name="setting">How.</param>
    public static void Bake(ReadOnlySpan<(MeshBuilder Solid, Matrix4x4 Place)> parts, int shaded, Setting setting)
    {
        for (int level = MeshBuilder.Near; level <= MeshBuilder.Far; level++)
        {
            Triangle[] all = Collect(parts, level);
            for (int i = 0; i < shaded; i++)
                Shade(parts[i].Solid.Levels[level], parts[i].Place, all, setting);
        }
    }

    private readonly record struct Triangle(Vector3 Corner, Vector3 EdgeB, Vector3 EdgeC, Vector3 Middle, float Radius);

    private static Triangle[] Collect(ReadOnlySpan<(MeshBuilder Solid, Matrix4x4 Place)> parts, int level)
    {
        var triangles = new List<Triangle>();
        foreach ((MeshBuilder solid, Matrix4x4 place) in parts)
        {
            solid.Levels[level].ComputeNormals();
            Span<Surface.Corner> corners = CollectionsMarshal.AsSpan(solid.Levels[level].Corners);
            for (int i = 0; i < corners.Length; i += 3)
            {
                Vector3 a = Vector3.Transform(corners[i].Position, place);
                Vector3 b = Vector3.Transform(corners[i + 1].Position, place);
                Vector3 c = Vector3.Transform(corners[i + 2].Position, place);
                Vector3 middle = (a + b + c) / 3;
                float radius = MathF.Max((a - middle).Length(), MathF.Max((b - middle).Length(), (c - middle).Length()));
                triangles.Add(new Triangle(a, b - a, c - a, middle, radius));
            }
        }
        return [.. triangles];
    }

    private static void Shade(Surface surface, Matrix4x4 place, Triangle[] all, Setting setting)
    {
        // Corners at one spot with one normal share their answer.
        Surface.Corner[] corners = [.. surface.Corners];
        var spots = new Dictionary<(Vector3, Vector3), int>(corners.Length);
        var unique = new List<int>();
        int[] answers = new int[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            ref int answer = ref CollectionsMarshal.GetValueRefOrAddDefault(spots, (corners[i].Position, corners[i].Normal), out bool isKnown);
            if (!isKnown)
            {
                answer = unique.Count;
                unique.Add(i);
            }
            answers[i] = answer;
        }

        float[] light = new float[unique.Count];
        Parallel.For(0, unique.Count, i =>
        {
            ref Surface.Corner corner = ref corners[unique[i]];
            Vector3 normal = Vector3.Normalize(Vector3.TransformNormal(corner.Normal, place));
            Vector3 from = Vector3.Transform(corner.Position, place) + (normal * 0.04f);
            light[i] = 1 - (setting.Strength * HiddenPart(all, from, normal, setting));
        });

        Span<Surface.Corner> target = CollectionsMarshal.AsSpan(surface.Corners);
        for (int i = 0; i < target.Length; i++)
            target[i].Light = float.Lerp(light[answers[i]], 1, target[i].Coat.Glow);
    }

    private static float HiddenPart(Triangle[] all, Vector3 from, Vector3 normal, Setting setting)
    {
        Obstacles nearby = t_nearby ??= new Obstacles();
        nearby.Clear();
        foreach (ref readonly Triangle triangle in all.AsSpan())
        {
            float limit = setting.Reach + triangle.Radius;
            Vector3 away = triangle.Middle - from;
            if (away.LengthSquared() < limit * limit && Vector3.Dot(away, normal) > -triangle.Radius)      // no ray goes behind the surface
                nearby.Add(triangle.Corner - from, triangle.EdgeB, triangle.EdgeC);
        }
        nearby.Close();

        Vector3 side = Vector3.Normalize(Vector3.Cross(normal, MathF.Abs(normal.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY));
        Vector3 other = Vector3.Cross(normal, side);
        float hidden = 0;
        foreach (Vector3 direction in s_directions)
        {
            Vector3 ray = (side * direction.X) + (other * direction.Y) + (normal * direction.Z);
            float reach = setting.Reach;
            if (ray.Y < -0.01f)
                reach = MathF.Min(reach, MathF.Max(0, (setting.Floor - from.Y) / ray.Y));
            (float distance, float weight) = nearby.Hit(ray, reach);
            hidden += weight * (1 - (distance / setting.Reach));
        }
        return hidden / Rays;
    }

    private static Vector3[] SpreadOverSky()
    {
        var directions = new Vector3[Rays];
        for (int i = 0; i < Rays; i++)
        {
            float radius = MathF.Sqrt((i + 0.5f) / Rays);
            (float sine, float cosine) = MathF.SinCos(i * 2.3999632f);       // like the seeds of a sunflower, denser upwards
            directions[i] = new Vector3(radius * cosine, radius * sine, MathF.Sqrt(1 - (radius * radius)));
        }
        return directions;
    }

    /// <summary>Triangles around one point, laid out so that several are tested at once.</summary>
    private sealed class Obstacles
    {
        private readonly List<float>[] _columns = [.. Enumerable.Range(0, 9).Select(_ => new List<float>())];

        public void Clear()
        {
            foreach (List<float> column in _columns)
                column.Clear();
        }

        public void Add(Vector3 corner, Vector3 edgeB, Vector3 edgeC)
        {
            _columns[0].Add(corner.X);
            _columns[1].Add(corner.Y);
            _columns[2].Add(corner.Z);
            _columns[3].Add(edgeB.X);
            _columns[4].Add(edgeB.Y);
            _columns[5].Add(edgeB.Z);
            _columns[6].Add(edgeC.X);
            _columns[7].Add(edgeC.Y);
            _columns[8].Add(edgeC.Z);
        }

        /// <summary>Fills up the last group with triangles that nothing hits.</summary>
        public void Close()
        {
            while (_columns[0].Count % Vector<float>.Count != 0)
                Add(default, default, default);
        }

        /// <summary>The nearest hit, and its weight.</summary>
        /// <remarks>Hitting a surface from behind means that the point sits inside another part: that counts half.</remarks>
        public (float Distance, float Weight) Hit(Vector3 ray, float reach)
        {
            Vector<float> rx = new(ray.X), ry = new(ray.Y), rz = new(ray.Z);
            var best = new Vector<float>(reach);
            Vector<float> weight = Vector<float>.One, behind = new(0.55f), little = new(1e-8f), start = new(0.001f);
            Span<Vector<float>> ax = Column(0), ay = Column(1), az = Column(2), bx = Column(3), by = Column(4), bz = Column(5), cx = Column(6), cy = Column(7), cz = Column(8);
            for (int i = 0; i < ax.Length; i++)
            {
                Vector<float> px = (ry * cz[i]) - (rz * cy[i]), py = (rz * cx[i]) - (rx * cz[i]), pz = (rx * cy[i]) - (ry * cx[i]);
                Vector<float> determinant = (bx[i] * px) + (by[i] * py) + (bz[i] * pz);
                Vector<float> inverse = Vector<float>.One / determinant;
                // The ray begins at the origin, so the way from the corner to it is the corner's place, negated.
                Vector<float> u = -((ax[i] * px) + (ay[i] * py) + (az[i] * pz)) * inverse;
                Vector<float> qx = (az[i] * by[i]) - (ay[i] * bz[i]), qy = (ax[i] * bz[i]) - (az[i] * bx[i]), qz = (ay[i] * bx[i]) - (ax[i] * by[i]);
                Vector<float> v = ((rx * qx) + (ry * qy) + (rz * qz)) * inverse;
                Vector<float> distance = ((cx[i] * qx) + (cy[i] * qy) + (cz[i] * qz)) * inverse;
                Vector<int> isHit = Vector.GreaterThan(Vector.Abs(determinant), little)
                    & Vector.GreaterThanOrEqual(u, Vector<float>.Zero) & Vector.GreaterThanOrEqual(v, Vector<float>.Zero) & Vector.LessThanOrEqual(u + v, Vector<float>.One)
                    & Vector.GreaterThan(distance, start) & Vector.LessThan(distance, best);
                best = Vector.ConditionalSelect(isHit, distance, best);
                weight = Vector.ConditionalSelect(isHit, Vector.ConditionalSelect(Vector.LessThan(determinant, Vector<float>.Zero), Vector<float>.One, behind), weight);
            }

            (float Distance, float Weight) nearest = (reach, 1);
            for (int i = 0; i < Vector<float>.Count; i++)
            {
                if (best[i] < nearest.Distance)
                    nearest = (best[i], weight[i]);
            }
            return nearest;
        }

        private Span<Vector<float>> Column(int index) => MemoryMarshal.Cast<float, Vector<float>>(CollectionsMarshal.AsSpan(_columns[index]));
    }
}
