/// <summary>All enemies that leave a body are shot from the left, fall, and come to rest on the ground.</summary>
public sealed class RagdollsScene : DeveloperScene
{
    private const float HalfHeight = 30;

    private static readonly Creature[][] s_rows =
    [
        [Creatures.BossSpitter, Creatures.BossWorm, Creatures.BossSquid, Creatures.BossBrute, Creatures.Colossus],
        [Creatures.Brute, Creatures.ShieldGiant, Creatures.RedCrab, Creatures.GreenCrab, Creatures.BugTurret],
        [Creatures.WormM, Creatures.WormR, Creatures.Raptor, Creatures.Squidling],
        [Creatures.Walker, Creatures.Runner, Creatures.Claw, Creatures.Long, Creatures.Stabber, Creatures.Spitter],
    ];

    private readonly List<Body> _bodies = [];

    public override IEnumerable<View> Views => [new View("flying", 0.25f, Shoot), new View("resting", 4, Shoot)];

    public override IEnumerator<Wait> Steps()
    {
        Vector3[] starts = [.. _bodies.Select(body => body.Transform.Position)];
        Shoot();
        for (int step = 0; step < 50 * 6; step++)
        {
            yield return Wait.PhysicsStep;
            for (int i = 0; i < _bodies.Count; i++)
            {
                Check(LowestPoint(_bodies[i]) > -0.35f, $"{_bodies[i].Path} sinks into the ground: {LowestPoint(_bodies[i])} after {step} steps.");
                Check(Vector3.Distance(_bodies[i].Transform.Position, starts[i]) < 25, $"{_bodies[i].Path} is thrown too far: {_bodies[i].Transform.Position} after {step} steps.");
            }
        }
        for (int i = 0; i < _bodies.Count; i++)
        {
            Check(_bodies[i].IsAsleep && LowestPoint(_bodies[i]) is > -0.05f and < 2, $"{_bodies[i].Path} does not rest on the ground: {LowestPoint(_bodies[i])}, speed {_bodies[i].Velocity.Length()}.");
            Check(_bodies[i].Transform.Position.X > starts[i].X + 0.5f, $"{_bodies[i].Path} is not thrown away from the shot.");
        }
    }

    protected override void Build(Scene scene)
    {
        var sheet = new ModelSheet(scene, HalfHeight);
        Showroom.AddFloor(scene);
        _bodies.Clear();
        sheet.Arrange([.. s_rows.Select((row, i) => (18.5f - (i * 14), row))], (creature, x, y, room) =>
            scene.Add(creature.Name, o =>
            {
                o.Transform.Position = ModelSheet.At(x - (0.25f * room), y);
                o.Transform.Rotation = Rotations.FromAngles(0, 120, 0);
                creature.AddTo(o);
                _bodies.Add(o.FindDepthFirst("Ragdoll")!.Get<Body>()!);
            }));
    }

    private static float LowestPoint(Body body)
    {
        Vector3 half = ((BoxCollider)body.Collider).Size / 2, up = Vector3.Transform(Vector3.UnitY, Quaternion.Conjugate(body.Transform.Rotation));
        return body.Transform.Position.Y - (body.IsRound ? (half * up).Length() : Vector3.Dot(half, Vector3.Abs(up)));
    }

    private void Shoot()
    {
        foreach (Body body in _bodies)
        {
            body.Object.SetActive(true);
            body.Push(new Vector3(9, 6, 0) * body.Mass);
            foreach (SceneObject child in body.Object.Parent!.Children.Where(child => child.Name.StartsWith("piece")).ToArray())
            {
                child.SetActive(true);
                child.SetParent(null);
                child.Get<Body>()!.Push(new Vector3(6, 3, -4));
            }
        }
    }
}
