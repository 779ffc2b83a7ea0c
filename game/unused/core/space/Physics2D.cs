namespace Orvane.Utils;

/// <summary>Movement with constant acceleration in a plane.</summary>
public static class Physics2D
{
    public static float GetDisplacement(float v0, float t, float a) => (a * t * t / 2) + (v0 * t);

    public static Vector2 GetDisplacement(Vector2 v0, float t, Vector2 a) => (a * t * t / 2) + (v0 * t);

    public static float GetVelocity(float v0, float t, float a) => v0 + (a * t);

    public static Vector2 GetVelocity(Vector2 v0, float t, Vector2 a) => v0 + (a * t);

    /// <summary>Returns the initial velocity that reaches the target after a given time.</summary>
    public static Vector2 GetVelocity(Vector2 startPosition, Vector2 targetPosition, float time, Vector2 resistance) =>
        ((targetPosition - startPosition) / time) - (resistance * time / 2);

    /// <summary>Returns the time to cover a distance. 0 if it is never covered.</summary>
    public static float GetTime(float s, float v0, float a)
    {
        if (!Math.SolveQuadraticEquation(new(a, 2 * v0, -2 * s), out Vector2 times))
            return 0;
        (float sooner, float later) = times.X < times.Y ? (times.X, times.Y) : (times.Y, times.X);
        return sooner >= 0 ? sooner : MathF.Max(0, later);
    }

    /// <summary>Finds the initial velocity for a given speed that hits the target, in a low or high arc.</summary>
    /// <returns>False if the target is out of reach. The velocity is then the one with the longest range on flat ground.</returns>
    public static bool TryGetVelocity(Vector2 startPosition, Vector2 targetPosition, float absoluteVelocity, Vector2 resistance,
        bool minimizeTime, out Vector2 velocity)
    {
        Vector2 direction = targetPosition - startPosition;
        // Equation for the square of the flight time.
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

    /// <summary>Returns the point where a projectile hits a target with constant velocity. The projectile must be faster than the target.</summary>
    public static Vector2 CalculateLeadTargetPoint(Vector2 shooter, float bulletSpeed, Vector2 target, Vector2 targetVelocity)
    {
        Vector2 direction = target - shooter;
        float a = targetVelocity.LengthSquared() - (bulletSpeed * bulletSpeed);
        float b = 2 * Vector2.Dot(direction, targetVelocity);
        float time = (-b - MathF.Sqrt((b * b) - (4 * a * direction.LengthSquared()))) / (2 * a);
        return target + (targetVelocity * time);
    }
}
