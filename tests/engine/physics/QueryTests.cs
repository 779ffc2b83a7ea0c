namespace Engine.Tests.Physics;

/// <summary>Compares random casts and overlaps with a calculation that does not use the engine's queries.</summary>
public sealed class QueryTests : IDisposable
{
    private const int Front = 20, Back = 21;

    private static readonly LayerMask s_both = LayerMask.Of(Front, Back);

    private readonly HeadlessGame _game = new();
    private readonly RandomNumbers _random = new(7);
    private readonly (Collider Collider, Solid Solid)[] _things;

    public QueryTests() => _things = [.. Enumerable.Range(0, 40).Select(_ => AddThing())];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Casts_find_the_nearest_collider_and_where_it_is_hit()
    {
        int hits = 0;
        for (int i = 0; i < 1000; i++)
            hits += CompareCast($"Cast {i}") ? 1 : 0;
        Assert.InRange(hits, 200, 800);
    }

    [Fact]
    public void Overlaps_find_every_collider_that_they_touch()
    {
        var found = new Collider[_things.Length];
        for (int i = 0; i < 1000; i++)
        {
            Vector3 center = RandomPosition();
            Solid shape = _random.Range(0, 2) == 0 ? new Solid(center, default, Quaternion.Identity, _random.Range(0.5f, 8f)) : new Solid(center, new(_random.Range(0.5f, 5f)), RandomRotation(), 0);
            int count = shape.Radius > 0
                ? _game.Colliders.OverlapSphere(center, shape.Radius, s_both, found)
                : _game.Colliders.OverlapBox(center, shape.Extents, shape.Rotation, s_both, found);
            foreach ((Collider collider, Solid solid) in _things)
                Assert.True(found.AsSpan(0, count).Contains(collider) == (shape.GapTo(solid) <= 0), $"Overlap {i}: {collider.GetType().Name} at {solid.Center} with a gap of {shape.GapTo(solid)}.");
        }
    }

    private (Collider, Solid) AddThing()
    {
        Vector3 center = RandomPosition();
        Quaternion rotation = RandomRotation();
        float radius = _random.Range(0.3f, 2f), half = _random.Range(0f, 3f);
        Vector3 size = new(_random.Range(0.2f, 6f), _random.Range(0.2f, 6f), _random.Range(0.2f, 6f));
        (Collider, Solid) thing = _random.Range(0, 3) switch
        {
            0 => (new SphereCollider { Radius = radius }, new Solid(center, default, Quaternion.Identity, radius)),
            1 => (new CapsuleCollider { Radius = radius, Height = 2 * (half + radius) }, new Solid(center, new(0, half, 0), Quaternion.Identity, radius)),
            _ => (new BoxCollider { Size = size }, new Solid(center, size / 2, rotation, 0)),
        };
        _game.Scenes.Active.Add("thing", o =>
        {
            o.Layer = _random.Range(0, 2) == 0 ? Front : Back;
            o.Transform.Position = center;
            o.Transform.Rotation = rotation;
            o.Add(thing.Item1);
        });
        return thing;
    }

    private bool CompareCast(string name)
    {
        Vector3 from = RandomPosition(), direction = Vector3.Normalize(RandomPosition() - from + new Vector3(0.01f));
        float length = _random.Range(1f, 40f);
        LayerMask layers = _random.Range(0, 3) switch { 0 => LayerMask.Of(Front), 1 => LayerMask.Of(Back), _ => s_both };
        (string kind, Solid mover) = RandomShape(from);
        Colliders colliders = _game.Colliders;
        CastHit hit;
        bool isHit = kind switch
        {
            "ray" => colliders.CastRay(from, direction, length, layers, out hit),
            "sphere" => colliders.CastSphere(from, mover.Radius, direction, length, layers, out hit),
            "capsule" => colliders.CastCapsule(from, mover.Radius, 2 * (mover.Extents.Y + mover.Radius), direction, length, layers, out hit),
            _ => colliders.CastBox(from, mover.Extents, mover.Rotation, direction, length, layers, out hit),
        };

        float nearest = float.PositiveInfinity;
        foreach ((Collider collider, Solid solid) in _things)
        {
            if (layers.Has(collider.Object.Layer) && mover.GapTo(solid) > 0)
                nearest = MathF.Min(nearest, mover.DistanceTo(solid, direction, MathF.Min(length, nearest)));
        }
        Assert.True(isHit == float.IsFinite(nearest), $"{name}, {kind}: hit {isHit} at {hit.Distance}, calculated {nearest} of {length}.");
        if (!isHit)
            return false;
        Assert.True(MathF.Abs(hit.Distance - nearest) < 0.01f, $"{name}, {kind}: {hit.Distance} instead of {nearest}.");

        // The point lies on both surfaces, and the normal points from the collider to the cast shape.
        Solid target = _things.First(thing => thing.Collider == hit.Collider).Solid, there = mover with { Center = from + (direction * hit.Distance) };
        var point = new Solid(hit.Point, default, Quaternion.Identity, 1e-6f);
        Assert.True(point.GapTo(target) < 0.01f && point.GapTo(there) < 0.01f, $"{name}, {kind}: the point is {point.GapTo(target)} and {point.GapTo(there)} off.");
        Assert.True(Vector3.Dot(hit.Normal, direction) < 0.01f && MathF.Abs(hit.Normal.Length() - 1) < 0.001f, $"{name}, {kind}: the normal is {hit.Normal}.");
        return true;
    }

    private (string Kind, Solid Shape) RandomShape(Vector3 center) => _random.Range(0, 4) switch
    {
        0 => ("ray", new Solid(center, default, Quaternion.Identity, 1e-6f)),
        1 => ("sphere", new Solid(center, default, Quaternion.Identity, _random.Range(0.1f, 1.5f))),
        2 => ("capsule", new Solid(center, new(0, _random.Range(0f, 3f), 0), Quaternion.Identity, _random.Range(0.1f, 1.5f))),
        _ => ("box", new Solid(center, new(_random.Range(0.1f, 1.5f), _random.Range(0.1f, 1.5f), _random.Range(0.1f, 1.5f)), RandomRotation(), 0)),
    };

    private Vector3 RandomPosition() => new(_random.Range(-20f, 20f), _random.Range(-6f, 6f), _random.Range(-20f, 20f));

    private Quaternion RandomRotation() => Quaternion.CreateFromYawPitchRoll(_random.Range(-3f, 3f), _random.Range(-3f, 3f), _random.Range(-3f, 3f));
}
