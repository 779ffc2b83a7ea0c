namespace Orvane.Utils;

/// <summary>Flight under a constant acceleration, in a plane.</summary>
public static class Physics2D
{
    public static float GetDisplacement(float v0, float t, float a) => (a * t * t / 2) + (v0 * t);

    public static Vector2 GetDisplacement(Vector2 v0, float t, Vector2 a) => (a * t * t / 2) + (v0 * t);

    public static float GetVelocity(float v0, float t, float a) => v0 + (a * t);

    public static Vector2 GetVelocity(Vector2 v0, float t, Vector2 a) => v0 + (a * t);

    /// <summary>How to start so as to be at the target after this time.</summary>
    public static Vector2 GetVelocity(Vector2 startPosition, Vector2 targetPosition, float time, Vector2 resistance) =>
        ((targetPosition - startPosition) / time) - (resistance * time / 2);

    /// <summary>How long a distance takes. Nothing when it is never covered.</summary>
    public static float GetTime(float s, float v0, float a)
    {
        if (!Math.SolveQuadraticEquation(new(a, 2 * v0, -2 * s), out Vector2 times))
            return 0;
        (float sooner, float later) = times.X < times.Y ? (times.X, times.Y) : (times.Y, times.X);
        return sooner >= 0 ? sooner : MathF.Max(0, later);
    }

    /// <summary>How to start at a given speed so as to hit the target: flat and fast, or high and slow.</summary>
    /// <returns>False when it is out of reach. The velocity is then the one that carries farthest over flat ground.</returns>
    public static bool TryGetVelocity(Vector2 startPosition, Vector2 targetPosition, float absoluteVelocity, Vector2 resistance,
        bool minimizeTime, out Vector2 velocity)
    {
        Vector2 direction = targetPosition - startPosition;
        // Over the square of the flight time.
        var equation = new Math.QuadraticEquation(
            -resistance.LengthSquared(), 4 * (Vector2.Dot(direction, resistance) + (absoluteVelocity * absoluteVelocity)), -4 * direction.LengthSquared());
        if (Math.SolveQuadraticEquation(equation, out Vector2 squares))
        {
            (float smaller, float larger) = (MathF.Min(squares.X, squares.Y), MathF.Max(squares.X, squares.Y));
            if (larger > 0)
            {
                float time = MathF.Sqrt(minimizeTime && smaller > 0 ? smaller : larger);
                velocity = GetVelocity(startPosition, targetPosition, time, resistance);
                return true;
            }
        }
        float part = absoluteVelocity / 1.4142135f;
        velocity = new(direction.X < 0 ? -part : part, part);
        return false;
    }

    /// <summary>Where a shot meets a target that keeps its course. The shot has to be the faster of the two.</summary>
    public static Vector2 CalculateLeadTargetPoint(Vector2 shooter, float bulletSpeed, Vector2 target, Vector2 targetVelocity)
    {
        Vector2 direction = target - shooter;
        float a = targetVelocity.LengthSquared() - (bulletSpeed * bulletSpeed);
        float b = 2 * Vector2.Dot(direction, targetVelocity);
        float time = (-b - MathF.Sqrt((b * b) - (4 * a * direction.LengthSquared()))) / (2 * a);
        return target + (targetVelocity * time);
    }
}
