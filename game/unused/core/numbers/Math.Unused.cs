namespace Orvane.Utils;

/// <summary>Calculations with lines, curves, rectangles and intervals. Special cases such as parallel lines are not checked, and return infinity or NaN.</summary>
public static partial class Math
{
    /// <summary>Linear interpolation that also works outside 0 to 1.</summary>
    public static decimal Lerp(decimal a, decimal b, decimal t) => a + ((b - a) * t);

    public static decimal Lerp(decimal a, decimal b, float t) => Lerp(a, b, (decimal)t);

    /// <summary>Maps a value from one range to another and limits it to the second.</summary>
    public static float Remap(float inMin, float inMax, float outMin, float outMax, float value) =>
        outMin + ((outMax - outMin) * (inMin == inMax ? 0 : float.Clamp((value - inMin) / (inMax - inMin), 0, 1)));

    public static float Descriminant(QuadraticEquation equation) => (equation.B * equation.B) - (4 * equation.A * equation.C);

    /// <returns>False without a real root. A single root is returned in both components.</returns>
    public static bool SolveQuadraticEquation(QuadraticEquation equation, out Vector2 res)
    {
        (float a, float b, float c) = equation;
        res = default;
        if (a == 0)
        {
            if (b == 0)
                return false;
            res = new(-c / b);
            return true;
        }
        float discriminant = Descriminant(equation);
        if (discriminant < 0)
            return false;
        float root = MathF.Sqrt(discriminant);
        res = new((-b - root) / (2 * a), (-b + root) / (2 * a));
        return true;
    }

    public static LineEquation GetLineEquation(Vector2 linePoint1, Vector2 linePoint2)
    {
        if (linePoint1.X == linePoint2.X)
            return LineEquation.Vertical(linePoint1.X);
        float slope = (linePoint1.Y - linePoint2.Y) / (linePoint1.X - linePoint2.X);
        return new(slope, linePoint1.Y - (slope * linePoint1.X));
    }

    public static LineEquation GetPerpendicularLineEquation(Vector2 linePoint, LineEquation lineEquation)
    {
        if (lineEquation.IsVertical)
            return new(0, linePoint.Y);
        if (lineEquation.K == 0)
            return LineEquation.Vertical(linePoint.X);
        float slope = -1 / lineEquation.K;
        return new(slope, linePoint.Y - (slope * linePoint.X));
    }

    public static Vector2 GetLinesCrossPoint(LineEquation line1Equation, LineEquation line2Equation)
    {
        if (line1Equation.IsVertical)
            return line2Equation.IsVertical ? new(float.NaN) : line2Equation.At(line1Equation.B);
        return line1Equation.At(line2Equation.IsVertical
            ? line2Equation.B
            : (line2Equation.B - line1Equation.B) / (line1Equation.K - line2Equation.K));
    }

    /// <summary>Returns the intersection of two infinite lines, each given by two points.</summary>
    public static Vector2 GetLinesCrossPoint(Vector2 line1Start, Vector2 line1End, Vector2 line2Start, Vector2 line2End) =>
        GetLinesCrossPoint(GetLineEquation(line1Start, line1End), GetLineEquation(line2Start, line2End));

    public static Vector2 GetClosestPoint(LineEquation lineEquation, Vector2 toPoint) =>
        GetLinesCrossPoint(lineEquation, GetPerpendicularLineEquation(toPoint, lineEquation));

    public static bool PointUnderOrLeftLine(Vector2 point, LineEquation line, bool trueResultIfLineIncludesPoint = true)
    {
        (float value, float border) = line.IsVertical ? (point.X, line.B) : (point.Y, line.At(point.X).Y);
        return value < border || (trueResultIfLineIncludesPoint && value == border);
    }

    /// <summary>The lower edges are part of the rectangle, the upper ones are not.</summary>
    public static bool PointInsideRect(Vector2 firstCorner, Vector2 secondCorner, Vector2 point)
    {
        Vector2 min = Vector2.Min(firstCorner, secondCorner);
        Vector2 max = Vector2.Max(firstCorner, secondCorner);
        return point.X >= min.X && point.Y >= min.Y && point.X < max.X && point.Y < max.Y;
    }

    /// <summary>Also returns true for points on the line beyond the ends of the segment.</summary>
    public static bool IsSegmentIntersectsPoint(Vector2 segmentStart, Vector2 segmentEnd, Vector2 point, float radius = 0)
    {
        Vector2 foot = GetClosestPoint(GetLineEquation(segmentStart, segmentEnd), point);
        if (float.IsNaN(foot.X) || float.IsNaN(foot.Y))
            return false;
        return foot == point
            || (PointInsideRect(segmentStart, segmentEnd, point) && Vector2.DistanceSquared(foot, point) <= radius * radius);
    }

    /// <summary>Always sets the intersection. Its size is negative if the rectangles do not overlap.</summary>
    public static bool TryGetIntersection(Rect firstRect, Rect secondRect, bool includeZeroSize, out Rect intersection)
    {
        intersection = Rect.FromCorners(Vector2.Max(firstRect.Min, secondRect.Min), Vector2.Min(firstRect.Max, secondRect.Max));
        return includeZeroSize
            ? intersection is { Width: >= 0, Height: >= 0 }
            : intersection is { Width: > 0, Height: > 0 };
    }

    public static bool IsInside(Rect outterRect, Rect innerRect) =>
        TryGetIntersection(outterRect, innerRect, includeZeroSize: false, out Rect intersection) && intersection == innerRect;

    /// <summary>Each vector holds the two ends of an interval, in any order. Touching intervals intersect.</summary>
    public static bool IsIntersects1D(Vector2 firstSegment, Vector2 secondSegment) => Overlap1D(firstSegment, secondSegment) >= 0;

    public static float GetIntersectsWidth1D(Vector2 firstSegment, Vector2 secondSegment) =>
        MathF.Max(0, Overlap1D(firstSegment, secondSegment));

    public static Vector2 GetBezierPointQuadratic(Vector2 baseStart, Vector2 baseMiddle, Vector2 baseEnd, float t)
    {
        t = float.Clamp(t, 0, 1);
        return Between(Between(baseStart, baseMiddle, t), Between(baseMiddle, baseEnd, t), t);
    }

    public static Vector2 GetBezierPointCubic(Vector2 baseA, Vector2 baseB, Vector2 baseC, Vector2 baseD, float t)
    {
        t = float.Clamp(t, 0, 1);
        return Between(GetBezierPointQuadratic(baseA, baseB, baseC, t), GetBezierPointQuadratic(baseB, baseC, baseD, t), t);
    }

    /// <summary>Finds the intersections of a segment and a sphere, starting with the one closest to the segment's start.</summary>
    public static void FindLineSphereIntersections(Vector3 linePoint0, Vector3 linePoint1, Vector3 circleCenter, float circleRadius,
        out int rootsCount, out Vector3 firstSolution, out Vector3 secondSolution)
    {
        (rootsCount, firstSolution, secondSolution) = (0, default, default);
        Vector3 direction = linePoint1 - linePoint0;
        Vector3 start = linePoint0 - circleCenter;
        var equation = new QuadraticEquation(
            direction.LengthSquared(), 2 * Vector3.Dot(direction, start), start.LengthSquared() - (circleRadius * circleRadius));
        if (!SolveQuadraticEquation(equation, out Vector2 roots))
            return;

        bool isFirstOn = roots.X is >= 0 and <= 1;
        bool isSecondOn = roots.Y is >= 0 and <= 1 && roots.Y != roots.X;
        rootsCount = (isFirstOn ? 1 : 0) + (isSecondOn ? 1 : 0);
        if (rootsCount > 0)
            firstSolution = linePoint0 + (direction * (isFirstOn ? roots.X : roots.Y));
        if (rootsCount > 1)
            secondSolution = linePoint0 + (direction * roots.Y);
    }

    private static Vector2 Between(Vector2 from, Vector2 to, float t) => from + (t * (to - from));

    /// <summary>Length of the overlap of two intervals. Negative if there is a gap.</summary>
    private static float Overlap1D(Vector2 first, Vector2 second)
    {
        (first, second) = (Sort1D(first), Sort1D(second));
        return MathF.Min(first.Y, second.Y) - MathF.Max(first.X, second.X);
    }

    private static Vector2 Sort1D(Vector2 segment) => new(MathF.Min(segment.X, segment.Y), MathF.Max(segment.X, segment.Y));

    /// <summary>Line y = K x + B. For a vertical line, K is not finite and B is its x.</summary>
    public readonly record struct LineEquation(float K, float B)
    {
        public LineEquation(Vector2 linePoint1, Vector2 linePoint2) : this(0, 0) => this = GetLineEquation(linePoint1, linePoint2);

        public bool IsVertical => float.IsNaN(K);

        public static LineEquation Vertical(float x) => new(float.NaN, x);

        public Vector2 At(float x) => new(x, (K * x) + B);

        public LineEquation GetPerpendicular(Vector2 linePoint) => GetPerpendicularLineEquation(linePoint, this);
    }

    /// <summary>Parabola A x² + B x + C.</summary>
    public readonly record struct QuadraticEquation(float A, float B, float C)
    {
        /// <summary>Returns the value at x, not the roots.</summary>
        public float Solve(float x) => C + ((B * x) + (A * x * x));
    }
}
