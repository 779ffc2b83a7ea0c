using Engine.Physics;

/// <summary>Every creature is shot from the left: it is thrown, tumbles, and comes to rest on the ground.</summary>
public sealed class RagdollsScene : DeveloperScene
{
    private const float HalfHeight = 30;

    private static readonly Creature[][] s_rows =
    [
        [Creatures.BossSpitter, Creatures.BossWorm, Creatures.BossSquid, Creatures.BossBrute],
        [Creatures.Brute, Creatures.ShieldGiant, Creatures.RedCrab, Creatures.GreenCrab, Creatures.BugTurret],
        [Creatures.WormM, Creatures.WormR, Creatures.Raptor, Creatures.Squidling, Creatures.Walker],
        [Creatures.Walker, Creatures.Runner, Creatures.Claw, Creatures.Long, Creatures.Stabber, Creatures.Spitter],
    ];

    private readonly List<Body> _bodies = [];

    public override IEnumerable<View> Views => [new View("flying", 0.25f, Shoot), new View("resting", 4, Shoot)];

    public override IEnumerator<Wait> Steps()
    {
        Vector3[] before = [.. _bodies.Select(body => body.Transform.Position)];
        Shoot();
        yield return Wait.Seconds(6);
        for (int i = 0; i < _bodies.Count; i++)
        {
            Vector3 direction = _bodies[i].Transform.Position - before[i];
            string name = _bodies[i].Object.Parent!.Name;
            Check(_bodies[i].IsAsleep, $"The {name} still moves.");
            Check(direction.X > 0.5f && direction.Length() < 25, $"The {name} has gone {direction}.");
            Check(_bodies[i].Transform.Position.Y > 0, $"The {name} has sunk in.");
        }
    }

    protected override void Build(Scene scene)
    {
        var sheet = new ModelSheet(scene, HalfHeight);
        Showroom.AddFloor(scene);
        _bodies.Clear();
        sheet.Arrange([.. s_rows.Select((row, i) => (18.5f - (i * 14), row.Select(creature => (creature, 1f)).ToArray()))], (creature, x, y, room) =>
            scene.Add(creature.Name, o =>
            {
                o.Transform.Position = ModelSheet.At(x - (0.25f * room), y);
                o.Transform.Rotation = Rotations.FromAngles(0, 120, 0);
                creature.AddTo(o);
                _bodies.Add(o.FindDepthFirst("Ragdoll")!.Get<Body>()!);
            }));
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
