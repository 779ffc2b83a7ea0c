using Jitter2.Collision;
using Jitter2.Collision.Shapes;

namespace Engine.Physics;

/// <summary>Keeps round bodies apart, instead of the physics library: for a dense crowd that takes 20 ms, and hurls the bodies away.</summary>
internal sealed class RoundBodies : IBroadPhaseFilter
{
    private const float SpeedPerOverlap = 4;        // units/s with which two bodies leave each other, per unit of their overlap
    private const float SlowestSpeed = 0.5f;        // slower bodies stay where they are, so that they fall asleep

    public bool Filter(IDynamicTreeProxy one, IDynamicTreeProxy other) => one is not TransformedShape || other is not TransformedShape;

    /// <summary>Moves overlapping bodies away from each other.</summary>
    public static void Separate(List<Body> bodies)
    {
        for (int i = 0; i < bodies.Count; i++)
        {
            for (int k = 0; k < i; k++)
            {
                Body one = bodies[i], other = bodies[k];
                Vector3 gap = one.Position - other.Position;
                float overlap = one.Radius + other.Radius - gap.Length();
                if (overlap <= 0 || !one.IsRound || !other.IsRound)
                    continue;
                Vector3 direction = gap.X == 0 && gap.Z == 0 ? Vector3.UnitX : Vector3.Normalize(gap with { Y = 0 });
                float missing = (overlap * SpeedPerOverlap) - Vector3.Dot(one.Velocity - other.Velocity, direction);
                if (missing < SlowestSpeed)
                    continue;
                one.Accelerate(direction * (missing / 2));
                other.Accelerate(direction * (missing / -2));
            }
        }
    }
}
