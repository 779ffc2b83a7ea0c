/// <summary>Every kind of query, drawn, and compared with plain arithmetic.</summary>
public sealed class QueriesScene : DeveloperScene
{
    private const int Front = 20, Back = 21;

    private static readonly LayerMask s_both = LayerMask.Of(Front, Back);

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene, halfHeight: 15);
        for (int i = 0; i < QueryStations.All.Count; i++)
        {
            (string title, Action<Sketch, Vector3> show) = QueryStations.All[i];
            int column = i % 3, row = i / 3;
            Vector3 middle = new((column - 1) * 17.5f, 0, 7.5f - (row * 17));
            AddSolid(scene, middle + new Vector3(-2.5f, 1.2f, 0.8f), 25 + (i * 20), new BoxCollider { Size = new(2, 2.4f, 2) });
            AddSolid(scene, middle + new Vector3(1, 2, 0.5f), 0, new CapsuleCollider { Radius = 0.9f, Height = 4 });
            AddSolid(scene, middle + new Vector3(4.5f, 1.2f, 0.7f), 0, new SphereCollider { Radius = 1.2f });
            scene.Add(title, o =>
            {
                o.Add(new Sketch { Paint = sketch => show(sketch, middle) });
                o.Add(new Canvas());
                o.Label(title, Theme.Strong, Side.Middle).At(Side.TopLeft, 60 + (column * 600), 30 + (row * 530), 600, 40);
            });
        }
    }

    public override IEnumerator<Wait> Steps()
    {
        var random = new RandomNumbers(7);
        (Collider Collider, Solid Solid)[] things = [.. Enumerable.Range(0, 40).Select(_ => AddThing(random))];
        int hits = 0, misses = 0;
        for (int i = 0; i < 1000; i++)
        {
            bool isHit = CompareCast(random, things, $"Cast {i}");
            CompareOverlap(random, things, $"Overlap {i}");
            _ = isHit ? hits++ : misses++;
        }
        Check(hits > 200 && misses > 200, $"The casts prove little: {hits} hits, {misses} misses.");
        yield break;
    }

    private static void AddSolid(Scene scene, Vector3 position, float degrees, Collider collider) => scene.Add("solid", o =>
    {
        o.Transform.Position = position;
        o.Transform.Rotation = Rotations.FromAngles(0, degrees, 0);
        o.Add(collider);
        o.Add(new Sketch { Paint = sketch => sketch.Outline(collider, Color.Rgb(0x7D8DA0)) });
    });

    private static (Collider, Solid) AddThing(RandomNumbers random)
    {
        Vector3 center = Somewhere(random);
        Quaternion rotation = AnyTurn(random);
        float radius = random.Range(0.3f, 2f), half = random.Range(0f, 3f);
        Vector3 size = new(random.Range(0.2f, 6f), random.Range(0.2f, 6f), random.Range(0.2f, 6f));
        (Collider, Solid) thing = random.Range(0, 3) switch
        {
            0 => (new SphereCollider { Radius = radius }, new Solid(center, default, Quaternion.Identity, radius)),
            1 => (new CapsuleCollider { Radius = radius, Height = 2 * (half + radius) }, new Solid(center, new(0, half, 0), Quaternion.Identity, radius)),
            _ => (new BoxCollider { Size = size }, new Solid(center, size / 2, rotation, 0)),
        };
        Game.Current.Scenes.Active.Add("thing", o =>
        {
            o.Layer = random.Range(0, 2) == 0 ? Front : Back;
            o.Transform.Position = center;
            o.Transform.Rotation = rotation;
            o.Add(thing.Item1);
        });
        return thing;
    }

    private static bool CompareCast(RandomNumbers random, (Collider Collider, Solid Solid)[] things, string name)
    {
        Vector3 from = Somewhere(random), direction = Vector3.Normalize(Somewhere(random) - from + new Vector3(0.01f));
        float length = random.Range(1f, 40f);
        LayerMask layers = random.Range(0, 3) switch { 0 => LayerMask.Of(Front), 1 => LayerMask.Of(Back), _ => s_both };
        (string kind, Solid mover) = Shape(random, from);
        Colliders space = Game.Current.Colliders;
        CastHit hit;
        bool isHit = kind switch
        {
            "ray" => space.CastRay(from, direction, length, layers, out hit),
            "sphere" => space.CastSphere(from, mover.Radius, direction, length, layers, out hit),
            "capsule" => space.CastCapsule(from, mover.Radius, 2 * (mover.Extents.Y + mover.Radius), direction, length, layers, out hit),
            _ => space.CastBox(from, mover.Extents, mover.Rotation, direction, length, layers, out hit),
        };

        float nearest = float.PositiveInfinity;
        foreach ((Collider collider, Solid solid) in things)
        {
            if (layers.Has(collider.Object.Layer) && mover.GapTo(solid) > 0)
                nearest = MathF.Min(nearest, mover.WayTo(solid, direction, MathF.Min(length, nearest)));
        }
        Check(isHit == float.IsFinite(nearest), $"{name}, {kind}: hit {isHit} at {hit.Distance}, reckoned {nearest} of {length}.");
        if (!isHit)
            return false;
        Check(MathF.Abs(hit.Distance - nearest) < 0.01f, $"{name}, {kind}: {hit.Distance} instead of {nearest}.");

        // The point lies on both surfaces, and the normal leads from the collider to what was cast.
        Solid target = things.First(thing => thing.Collider == hit.Collider).Solid, there = mover with { Center = from + (direction * hit.Distance) };
        var point = new Solid(hit.Point, default, Quaternion.Identity, 1e-6f);
        Check(point.GapTo(target) < 0.01f && point.GapTo(there) < 0.01f, $"{name}, {kind}: the point is {point.GapTo(target)} and {point.GapTo(there)} off.");
        Check(Vector3.Dot(hit.Normal, direction) < 0.01f && MathF.Abs(hit.Normal.Length() - 1) < 0.001f, $"{name}, {kind}: the normal is {hit.Normal}.");
        return true;
    }

    private static void CompareOverlap(RandomNumbers random, (Collider Collider, Solid Solid)[] things, string name)
    {
        var found = new Collider[things.Length];
        Vector3 center = Somewhere(random);
        Solid shape = random.Range(0, 2) == 0 ? new Solid(center, default, Quaternion.Identity, random.Range(0.5f, 8f)) : new Solid(center, new(random.Range(0.5f, 5f)), AnyTurn(random), 0);
        int count = shape.Radius > 0
            ? Game.Current.Colliders.OverlapSphere(center, shape.Radius, s_both, found)
            : Game.Current.Colliders.OverlapBox(center, shape.Extents, shape.Rotation, s_both, found);
        foreach ((Collider collider, Solid solid) in things)
            Check(found.AsSpan(0, count).Contains(collider) == (shape.GapTo(solid) <= 0), $"{name}: {collider.GetType().Name} at {solid.Center} with a gap of {shape.GapTo(solid)}.");
    }

    private static (string Kind, Solid Shape) Shape(RandomNumbers random, Vector3 center) => random.Range(0, 4) switch
    {
        0 => ("ray", new Solid(center, default, Quaternion.Identity, 1e-6f)),
        1 => ("sphere", new Solid(center, default, Quaternion.Identity, random.Range(0.1f, 1.5f))),
        2 => ("capsule", new Solid(center, new(0, random.Range(0f, 3f), 0), Quaternion.Identity, random.Range(0.1f, 1.5f))),
        _ => ("box", new Solid(center, new(random.Range(0.1f, 1.5f), random.Range(0.1f, 1.5f), random.Range(0.1f, 1.5f)), AnyTurn(random), 0)),
    };

    private static Vector3 Somewhere(RandomNumbers random) => new(random.Range(-20f, 20f), random.Range(-6f, 6f), random.Range(-20f, 20f));

    private static Quaternion AnyTurn(RandomNumbers random) =>
        Quaternion.CreateFromYawPitchRoll(random.Range(-3f, 3f), random.Range(-3f, 3f), random.Range(-3f, 3f));
}
