/// <summary>How those who aim turn towards their target.</summary>
public static class IAttackerExtensions
{
    private const float SlowestTurn = 2, FastestTurn = 10;      // radians a second
    private const float WellAimed = 0.9f, Touching = 0.01f;

    /// <summary>One frame's turn: fastest towards something near and far off the forward direction.</summary>
    public static void FacePosition(this IAttacker attacker, Transform body, Vector3 pos, float attackRange, AnglesRange limits)
    {
        Vector3 aim = limits.Vertical.IsEnabled ? pos : pos with { Y = body.Position.Y };
        Vector3 direction = limits.ClampDirection(body.Object, aim - body.Position).Normalized();
        float distance = MathF.Max(1, MathF.Min(Vector3.Distance(body.Position, pos), attackRange));
        float speed = 10 - (distance / (attackRange / 10)) - (Vector3.Dot(direction, body.Forward) * 10);
        body.TurnTowards(direction, Math.Clamp(speed, SlowestTurn, FastestTurn) * Game.Current.Clock.Delta);
    }

    /// <summary>Height does not matter.</summary>
    public static bool ItLooksAtPosition(this IAttacker attacker, Transform body, Vector3 pos)
    {
        Vector3 flat = (pos - attacker.Position) with { Y = 0 };
        return flat.Length() < Touching || Vector3.Dot(body.Forward with { Y = 0 }, flat.Normalized()) >= WellAimed;
    }
}
