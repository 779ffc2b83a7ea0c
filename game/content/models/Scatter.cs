using Engine.Physics;

/// <summary>Throws the <see cref="Body"/> beside it up and away, another way each time.</summary>
public sealed class Scatter : Component
{
    /// <summary>How high it flies, in units.</summary>
    public required float Height { get; init; }

    protected override void OnFirstFrame()
    {
        Body body = Object.Get<Body>()!;
        RandomNumbers random = Game.Current.Random;
        (float sine, float cosine) = MathF.SinCos(random.Range(0, MathF.Tau));
        float rise = MathF.Sqrt(2 * Height * -Game.Current.Bodies.Gravity.Y), away = random.Range(0.2f, 0.5f) * rise;
        Vector3 push = new Vector3(sine * away, rise, cosine * away) * body.Mass;
        body.Push(push, body.Transform.ToWorld(body.Collider.Center) + new Vector3(cosine, 0, -sine) * 0.2f);
    }
}
