/// <summary>Places rocks, plants and ruins on the ground. The same seed gives the same result.</summary>
public sealed class Landscape(ulong seed)
{
    private readonly RandomNumbers _random = new(seed);
    private readonly List<(Mesh, Matrix4x4)> _things = [];

    public IReadOnlyList<(Mesh Mesh, Matrix4x4 Place)> Things => _things;

    /// <param name="thing">Mesh to place.</param>
    /// <param name="x">Position to the right.</param>
    /// <param name="z">Position ahead.</param>
    /// <param name="yaw">Degrees.</param>
    /// <param name="size">Scale.</param>
    /// <param name="sink">Depth in the ground.</param>
    public Landscape Put(Mesh thing, float x, float z, float yaw, float size = 1, float sink = 0)
    {
        _things.Add((thing, Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(yaw * MathF.PI / 180) * Matrix4x4.CreateTranslation(x, -sink, z)));
        return this;
    }

    /// <summary>Places copies around the origin, facing outwards, at the given angles in degrees.</summary>
    public Landscape Ring(Mesh thing, float radius, params ReadOnlySpan<float> angles)
    {
        foreach (float angle in angles)
        {
            (float sin, float cos) = MathF.SinCos(angle * MathF.PI / 180);
            Put(thing, radius * sin, radius * cos, angle);
        }
        return this;
    }

    /// <summary>Places a rock with smaller rocks and plants around it.</summary>
    public Landscape Cluster(IReadOnlyList<Mesh> rocks, IReadOnlyList<Mesh> plants, float x, float z, float size)
    {
        Put(Any(rocks), x, z, AnyYaw(), size, 0.2f);
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(_random.Range(0, MathF.Tau));
            float away = size * _random.Range(1.8f, 3.4f);
            bool isRock = i < 2;
            Put(Any(isRock ? rocks : plants), x + (cos * away), z + (sin * away), AnyYaw(), isRock ? size * 0.45f : _random.Range(0.8f, 1.3f), 0.1f);
        }
        return this;
    }

    /// <summary>Scatters small meshes over a rectangle around the origin: smaller ones on roads, none in the clearing.</summary>
    public Landscape Scatter(IReadOnlyList<Mesh> things, int count, Vector2 half, Rect roads, Vector2 clearing, float clearingRadius)
    {
        for (int i = 0; i < count; i++)
        {
            var at = new Vector2(_random.Range(-half.X, half.X), _random.Range(-half.Y, half.Y));
            if (Vector2.Distance(at, clearing) > clearingRadius)
                Put(Any(things), at.X, at.Y, AnyYaw(), roads.Contains(at) ? _random.Range(0.35f, 0.55f) : _random.Range(0.5f, 1), 0.05f);
        }
        return this;
    }

    private Mesh Any(IReadOnlyList<Mesh> things) => things[_random.Range(0, things.Count)];

    private float AnyYaw() => _random.Range(0f, 360);
}
