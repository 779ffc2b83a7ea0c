using Tests;

namespace Engine.Tests.Physics;

public sealed class BodyTests : IDisposable
{
    private readonly HeadlessGame _game = new();

    public BodyTests() => _game.Scenes.Active.Add("ground", o =>
    {
        o.Transform.Position = new(0, 9, 0);
        o.Add(new BoxCollider { Size = new(800, 2, 800), StopsBodies = true });
    });

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_body_falls_on_the_ground_when_it_is_free_and_sleeps_there()
    {
        Body body = Drop(new Vector3(0, 15, 0), isKinematic: true);
        body.Push(new(100, 0, 0));
        _game.Run(1);
        Assert.Equal(new Vector3(0, 15, 0), body.Transform.Position);

        body.IsKinematic = false;
        body.Push(new(10, 0, 0));
        _game.Run(4);
        Assert.True(body.IsAsleep);
        Assert.InRange(body.Transform.Position.X, 0.5f, 20);
        Assert.InRange(body.Collider.Bounds.Min.Y, 9.98f, 10.05f);

        Allocations.AssertNone(() => _game.Run(1));

        Vector3 resting = body.Transform.Position;
        body.Push(new(0, 10, 0));
        _game.Run(0.1f);
        Assert.True(body.Transform.Position.Y > resting.Y + 0.5f, "A push does not wake it.");
        _game.Run(4);
        Assert.True(body.IsAsleep);

        resting = body.Transform.Position;
        _game.Scenes.Active.Roots[0].SetActive(false);      // removes the ground
        _game.Run(0.5f);
        Assert.True(body.Transform.Position.Y < resting.Y - 1, "It hangs in the air.");
        body.Object.Destroy();
        _game.Run(0.1f);
    }

    [Fact]
    public void Oldest_body_is_fixed_when_there_are_too_many()
    {
        Body[] bodies = [.. Enumerable.Range(0, Bodies.MaxCount + 2).Select(i => Drop(new Vector3(i * 3, 20, 0)))];
        Assert.Equal([false, false, true], bodies.Take(3).Select(body => body.IsFree));
        _game.Run(0.5f);
        Assert.Equal(20, bodies[0].Transform.Position.Y);
        Assert.True(bodies[^1].Transform.Position.Y < 19);
    }

    [Fact]
    public void Overlapping_round_bodies_separate_without_high_speeds()
    {
        Body[] bodies = [.. Enumerable.Range(0, Bodies.MaxCount).Select(i => Drop(new Vector3(i % 8 * 0.5f, 11, i / 8 * 0.5f), isRound: true))];
        _game.Run(6);
        Assert.All(bodies, body => Assert.True(body.IsAsleep));
        Assert.All(bodies, body => Assert.InRange(body.Transform.Position.Length(), 0, 25));
        Assert.All(bodies, body => Assert.DoesNotContain(bodies, other => other != body && Vector3.Distance(other.Transform.Position, body.Transform.Position) < 0.8f));
    }

    private Body Drop(Vector3 position, bool isKinematic = false, bool isRound = false) => _game.Scenes.Active.Add("body", o =>
    {
        o.Transform.Position = position;
        o.Add(new BoxCollider { Size = new(1.4f, 1.7f, 0.8f) });
        o.Add(new Body { IsKinematic = isKinematic, IsRound = isRound });
    }).Get<Body>()!;
}
