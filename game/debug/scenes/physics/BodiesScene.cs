/// <summary>Corpses, wreck parts and pieces of shields fall, tumble and come to rest.</summary>
public sealed class BodiesScene : DeveloperScene
{
    private const int Corpses = 18, Pieces = 12;
    private const float GroundSize = 400;

    private static readonly Mesh s_plate = new Shape(Paint.Hex(0xB4C2D0, 0.5f), 30, solid =>
    {
        solid.HasUndersides = true;
        solid.Box(default, new(2.2f, 0.4f, 1.6f), 0.15f);
        solid.Fill = Paint.Hex(0x2F6FD0);
        solid.Box(new(0.3f, 0.2f, 0), new(0.5f, 0.2f, 1.4f), 0.05f);
    }).Mesh;

    public override IEnumerable<View> Views => [new("flying", 0.5f), new("lying", 6)];

    public override IEnumerator<Wait> Steps()
    {
        List<Body> bodies = Game.Current.Scenes.Active.AllInChildren<Body>();
        Check(bodies.Count == Corpses + Pieces, $"{bodies.Count} bodies fall.");
        Vector3[] starts = [.. bodies.Select(body => body.Transform.Position)];
        for (int step = 0; step < 50 * 8; step++)
        {
            yield return Wait.PhysicsStep;
            for (int i = 0; i < bodies.Count; i++)
            {
                Bounds bounds = bodies[i].Collider.Bounds;
                Check(LowestPoint(bodies[i]) > -0.35f, $"{bodies[i].Path} has sunk in: {LowestPoint(bodies[i])} after {step} steps.");
                Check(Vector3.Distance(bounds.Center, starts[i]) < 25 && bounds.Max.Y < 20, $"{bodies[i].Path} has shot off to {bounds.Center} after {step} steps.");
            }
        }
        foreach (Body body in bodies)
            Check(body.IsAsleep && LowestPoint(body) is > -0.05f and < 2, $"{body.Path} is not at rest: {body.Collider.Bounds.Center}, {body.Velocity.Length()} fast.");
    }

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene, halfHeight: 17);
        scene.Add("Floor", o =>
        {
            o.Layer = Layers.Ground;
            o.Transform.Position = new(0, -5, 0);
            o.Add(new BoxCollider { Size = new(GroundSize, 10, GroundSize), StopsBodies = true });
        });
        var random = new RandomNumbers(3);
        Creature[] kinds = [Creatures.Walker, Creatures.Runner, Creatures.Long, Creatures.Spitter, Creatures.Raptor, Creatures.Claw];
        for (int i = 0; i < Corpses; i++)
        {
            Vector3 position = new(((i % 6) - 2.5f) * 8, 0, ((i / 6) - 1) * 9), push = new(random.Range(-8f, 8f), 12, random.Range(-8f, 8f));
            AddCorpse(scene, kinds[i % kinds.Length], i / kinds.Length, position, push);
        }
        for (int i = 0; i < Pieces; i++)
        {
            Vector3 position = new(random.Range(-24f, 24f), random.Range(3f, 8f), random.Range(-12f, 12f));
            AddPiece(scene, position, new(random.Range(-10f, 10f), 15, random.Range(-10f, 10f)));
        }
    }

    private static float LowestPoint(Body body)
    {
        Vector3 half = ((BoxCollider)body.Collider).Size / 2, up = Vector3.Transform(Vector3.UnitY, Quaternion.Conjugate(body.Transform.Rotation));
        return body.Transform.Position.Y - (body.IsRound ? (half * up).Length() : Vector3.Dot(half, Vector3.Abs(up)));
    }

    private static void AddCorpse(Scene scene, Creature kind, int look, Vector3 position, Vector3 push) => scene.Add(kind.Name, o =>
    {
        o.Transform.Position = position;
        o.Transform.Rotation = Rotations.FromAngles(0, position.X * 40, 0);
        kind.AddTo(o, look);
        SceneObject ragdoll = o.FindDepthFirst("Ragdoll")!;
        ragdoll.SetActive(true);
        ragdoll.Add(new FirstPush { Impulse = push, Offset = new(0, 1, 0) });
    });

    private static void AddPiece(Scene scene, Vector3 position, Vector3 push) => scene.Add("piece", o =>
    {
        o.Layer = Layers.Wrecked;
        o.Transform.Position = position;
        o.Add(new BoxCollider { Size = new(2.2f, 0.5f, 1.6f) });
        o.Add(new Body { Mass = 2 });
        o.Add(new MeshModel { Mesh = s_plate });
        o.Add(new FirstPush { Impulse = push, Offset = new(0.6f, 0, 0.3f) });
    });

    private sealed class FirstPush : Component
    {
        public required Vector3 Impulse { get; init; }
        public required Vector3 Offset { get; init; }

        protected override void OnFirstFrame() => Object.Get<Body>()!.Push(Impulse, Transform.Position + Offset);
    }
}
