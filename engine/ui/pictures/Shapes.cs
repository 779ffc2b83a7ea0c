namespace Engine.UI;

/// <summary>Shapes for icons. Each method returns the distance to the edge, negative inside.</summary>
public static class Shapes
{
    public static float Circle(Vector2 point, float x, float y, float radius) => Vector2.Distance(point, new Vector2(x, y)) - radius;

    public static float Box(Vector2 point, float x, float y, float halfWidth, float halfHeight, float round = 0)
    {
        Vector2 corner = Vector2.Abs(point - new Vector2(x, y)) - new Vector2(halfWidth - round, halfHeight - round);
        return MathF.Min(MathF.Max(corner.X, corner.Y), 0) + Vector2.Max(corner, Vector2.Zero).Length() - round;
    }

    /// <summary>A line with round caps.</summary>
    public static float Line(Vector2 point, float x0, float y0, float x1, float y1, float half)
    {
        var start = new Vector2(x0, y0);
        return DistanceToLine(point, start, new Vector2(x1, y1) - start) - half;
    }

    /// <summary>Corners as x, y, x, y and so on. A positive <paramref name="round"/> grows the shape by that radius.</summary>
    public static float Polygon(Vector2 point, float round, params ReadOnlySpan<float> corners)
    {
        int count = corners.Length / 2;
        float nearest = float.MaxValue, sign = 1;
        for (int i = 0, k = count - 1; i < count; k = i++)
        {
            var corner = new Vector2(corners[2 * i], corners[(2 * i) + 1]);
            var former = new Vector2(corners[2 * k], corners[(2 * k) + 1]);
            Vector2 edge = former - corner, direction = point - corner;
            nearest = MathF.Min(nearest, DistanceToLine(point, corner, edge));
            bool isAbove = point.Y >= corner.Y, isBelow = point.Y < former.Y, isLeft = edge.X * direction.Y > edge.Y * direction.X;
            if ((isAbove && isBelow && isLeft) || (!isAbove && !isBelow && !isLeft))
                sign = -sign;
        }
        return (sign * nearest) - round;
    }

    public static float Star(Vector2 point, float x, float y, int points, float inner, float outer, float round = 0)
    {
        Span<float> corners = stackalloc float[points * 4];
        for (int i = 0; i < points * 2; i++)
        {
            (float sin, float cos) = MathF.SinCos((i * MathF.PI / points) - (MathF.PI / 2));
            float radius = i % 2 == 0 ? outer : inner;
            corners[2 * i] = x + (cos * radius);
            corners[(2 * i) + 1] = y + (sin * radius);
        }
        return Polygon(point, round, corners);
    }

    /// <summary>A ring, or its arc between two turns, clockwise from the top.</summary>
    public static float Ring(Vector2 point, float x, float y, float radius, float half, float from = 0, float to = 1)
    {
        Vector2 direction = point - new Vector2(x, y);
        float turn = MathF.Atan2(direction.X, -direction.Y) / MathF.Tau;
        if (turn < 0)
            turn++;
        if (to - from >= 1 || (turn >= from && turn <= to))
            return MathF.Abs(direction.Length() - radius) - half;
        return MathF.Min(Vector2.Distance(direction, End(from)), Vector2.Distance(direction, End(to))) - half;

        Vector2 End(float at) => new(MathF.Sin(at * MathF.Tau) * radius, -MathF.Cos(at * MathF.Tau) * radius);
    }

    /// <summary>Union of the shapes.</summary>
    public static float Join(params ReadOnlySpan<float> shapes)
    {
        float nearest = float.MaxValue;
        foreach (float shape in shapes)
            nearest = MathF.Min(nearest, shape);
        return nearest;
    }

    /// <summary>The first shape without the second.</summary>
    public static float Cut(float shape, float hole) => MathF.Max(shape, -hole);

    /// <summary>Intersection of both shapes.</summary>
    public static float Common(float shape, float other) => MathF.Max(shape, other);

    /// <summary>Rotates a point around the centre, to draw a rotated shape.</summary>
    public static Vector2 Turn(Vector2 point, float degrees)
    {
        (float sin, float cos) = MathF.SinCos(degrees * MathF.PI / 180);
        Vector2 direction = point - new Vector2(50);
        return new Vector2(50 + (direction.X * cos) + (direction.Y * sin), 50 - (direction.X * sin) + (direction.Y * cos));
    }

    private static float DistanceToLine(Vector2 point, Vector2 start, Vector2 line)
    {
        Vector2 direction = point - start;
        return (direction - (line * Math.Clamp(Vector2.Dot(direction, line) / line.LengthSquared(), 0, 1))).Length();
    }
}
