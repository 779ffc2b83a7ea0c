namespace Engine.Tests.Physics;

public sealed class LimpLimbsTests
{
    [Fact]
    public void Ragdoll_moves_the_sockets_and_the_creature_can_stand_up_again()
    {
        using var game = new HeadlessGame();
        game.Scenes.Active.Add("ground", o =>
        {
            o.Transform.Position = new(0, -1, 0);
            o.Add(new BoxCollider { Size = new(99, 2, 99), StopsBodies = true });
        });
        SceneObject creature = game.Scenes.Active.Add("walker", o => Creatures.Walker.AddTo(o));
        SceneObject trunk = creature.FindDepthFirst("Ragdoll")!;
        SceneObject head = creature.FindDepthFirst("Head")!;
        Vector3 alive = head.Transform.Position;

        trunk.SetActive(true);
        AssertNear(alive, head.Transform.Position);         // the fall starts from the current pose
        trunk.Get<Body>()!.Push(new(12, 5, 0), trunk.Transform.Position + Vector3.UnitY);
        game.Run(3);
        Assert.InRange(head.Transform.Position.Y, 0, 2.5f);
        Assert.True(head.Transform.Position.X > 2);
        Assert.Equal(Vector3.Zero, creature.Transform.Position);

        trunk.SetActive(false);
        Assert.True(Vector3.Distance(alive, head.Transform.Position) < 0.5f);

        static void AssertNear(Vector3 expected, Vector3 actual) =>
            Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} instead of {expected}");
    }
}
