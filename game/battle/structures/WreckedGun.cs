/// <summary>Wreck of a gun or building. Throws its loose parts up and outwards in random directions.</summary>
public sealed class WreckedGun : Component
{
    public required IReadOnlyList<Body> parts { get; init; }

    /// <summary>Height that a part of mass 1 reaches.</summary>
    public required float Height { get; init; }

    protected override void OnFirstFrame()
    {
        RandomNumbers random = Game.Current.Random;
        foreach (Body body in parts)
        {
            (float sine, float cosine) = MathF.SinCos(random.Range(0, MathF.Tau));
            float rise = MathF.Sqrt(2 * Height / MathF.Sqrt(body.Mass) * -Game.Current.Bodies.Gravity.Y), away = random.Range(0.2f, 0.5f) * rise;
            Vector3 push = new Vector3(sine * away, rise, cosine * away) * body.Mass;
            body.Push(push, body.Transform.ToWorld(body.Collider.Center) + (new Vector3(cosine, 0, -sine) * 0.2f));
        }
    }
}
