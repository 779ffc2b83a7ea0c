/// <summary>Flies, falls and bounces.</summary>
public sealed class Ball : Component
{
    private const float Gravity = 20;
    private const float Radius = 0.35f;

    private static readonly Mesh s_mesh = new Shape(Paint.Hex(0xE8EEF6, gloss: 0.6f), 60, solid => solid.Ball(Vector3.Zero, new(Radius), 10, 7)).Alone(strength: 0);

    public static Template Kind => Template.Of("debug/ball", o =>
    {
        o.Transform.IsInterpolated = true;
        o.Add(new MeshModel { Mesh = s_mesh });
        o.Add(new Ball());
    });

    public Vector3 Velocity { get; set; }

    protected override void OnPhysicsStep()
    {
        Velocity -= new Vector3(0, Gravity * Clock.Delta, 0);
        Vector3 position = Transform.Position + (Velocity * Clock.Delta);
        if (position.Y < Radius)
        {
            position.Y = Radius;
            Velocity = Velocity with { Y = MathF.Abs(Velocity.Y) * 0.6f };
        }
        Transform.Position = position;
    }
}
