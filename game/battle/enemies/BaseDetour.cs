/// <summary>Leads enemies around the command centre to what is behind it, so that none stands inside its walls.</summary>
public static class BaseDetour
{
    /// <summary>Returns the point to walk to: the destination, or a point beside a circle that is in the way.</summary>
    /// <param name="from">Current position.</param>
    /// <param name="to">Destination. The circle never includes it.</param>
    /// <param name="center">Centre of the circle.</param>
    /// <param name="radius">Radius of the circle.</param>
    public static Vector3 NextPoint(Vector3 from, Vector3 to, Vector3 center, float radius)
    {
        Vector3 way = (to - from) with { Y = 0 }, toCenter = (center - from) with { Y = 0 };
        float length = way.Length(), distance = toCenter.Length();
        radius = MathF.Min(radius, Vector3.Distance(to with { Y = center.Y }, center));
        float side = ((way.X * toCenter.Z) - (way.Z * toCenter.X)) / length, along = Vector3.Dot(way, toCenter) / length;
        if (MathF.Abs(side) >= radius || along <= 0 || along >= length)
            return to;
        // along the tangent; from inside the circle, at a right angle to its centre, which leads out
        float sine = MathF.Min(1, radius / distance), cosine = MathF.Sqrt(1 - (sine * sine));
        Vector3 aside = new Vector3(toCenter.Z, 0, -toCenter.X) * (side < 0 ? -1 : 1);
        return from + (toCenter * cosine) + (aside * sine);
    }
}
