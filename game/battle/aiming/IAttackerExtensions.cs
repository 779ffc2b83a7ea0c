/// <summary>Rotation of attackers towards their target.</summary>
public static class IAttackerExtensions
{
    private const float MinTurnSpeed = 2, MaxTurnSpeed = 10;
    private const float MinFacing = 0.9f, MinDistance = 0.01f;

    /// <summary>Turns towards a position by one frame: faster the nearer it is and the larger the angle.</summary>
    public static void FacePosition(this IAttacker attacker, Transform body, Vector3 pos, float attackRange, AnglesRange limits)
    {
        Vector3 aim = limits.Vertical.IsEnabled ? pos : pos with { Y = body.Position.Y };
        Vector3 direction = limits.ClampDirection(body.Object, aim - body.Position).Normalized();
        float speed = TurnSpeed(Vector3.Distance(body.Position, pos), attackRange, Vector3.Dot(direction, body.Forward));
        body.TurnTowards(direction, speed * Game.Current.Clock.Delta);
    }

    /// <summary>Returns the speed, in radians per second, at which an attacker turns to a point.</summary>
    /// <param name="distance">Distance to the point.</param>
    /// <param name="range">Range of the attacker.</param>
    /// <param name="facing">Cosine of the angle to the point.</param>
    public static float TurnSpeed(float distance, float range, float facing)
    {
        float near = MathF.Max(1, MathF.Min(distance, range));
        return Math.Clamp(10 - (near / (range / 10)) - (10 * facing), MinTurnSpeed, MaxTurnSpeed);
    }

    /// <summary>Returns the point of a target to turn towards: the closest one, or the middle of a target that the attacker stands in.</summary>
    public static Vector3 FindPointToFace(this IAttacker attacker, ITarget target)
    {
        Vector3 closest = target.ClosestPointTo(attacker.Position);
        return (closest - attacker.Position).WithY(0).Length() < MinDistance ? target.Position : closest;
    }

    /// <summary>Returns whether the body roughly faces a position, ignoring height.</summary>
    public static bool ItLooksAtPosition(this IAttacker attacker, Transform body, Vector3 pos)
    {
        Vector3 flat = (pos - attacker.Position) with { Y = 0 };
        return flat.Length() < MinDistance || Vector3.Dot(body.Forward with { Y = 0 }, flat.Normalized()) >= MinFacing;
    }
}
