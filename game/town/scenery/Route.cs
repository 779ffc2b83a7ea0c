/// <summary>Path on the ground that consists of straight segments.</summary>
public sealed class Route
{
    private readonly Vector2[] _points;
    private readonly float[] _lengths;

    /// <param name="points">X and z of each point.</param>
    public Route(params IEnumerable<Vector2> points)
    {
        _points = [.. points];
        _lengths = [.. _points.Zip(_points.Skip(1), Vector2.Distance)];
        Length = _lengths.Sum();
        IsLoop = _points[0] == _points[^1];
    }

    public float Length { get; }

    /// <summary>True if the path ends at its start. On other paths, movement reverses at the end.</summary>
    public bool IsLoop { get; }

    /// <summary>Creates a closed ellipse around a point.</summary>
    public static Route Ellipse(Vector2 middle, Vector2 half, int corners = 24) =>
        new(Enumerable.Range(0, corners + 1).Select(i => OnEllipse(middle, half, 360f * (i % corners) / corners)));

    /// <param name="middle">Centre of the ellipse.</param>
    /// <param name="half">Half the width and depth.</param>
    /// <param name="angle">Degrees, clockwise from above. 0 is the farthest point.</param>
    public static Vector2 OnEllipse(Vector2 middle, Vector2 half, float angle)
    {
        (float sine, float cosine) = MathF.SinCos(float.DegreesToRadians(angle));
        return middle + (half * new Vector2(sine, cosine));
    }

    /// <returns>Position and direction after a distance, which may be longer than the path.</returns>
    public (Vector2 Position, Vector2 Direction) At(double distance)
    {
        float left = (float)(distance % (IsLoop ? Length : Length * 2));
        bool isOnWayBack = left > Length;
        if (isOnWayBack)
            left = (Length * 2) - left;
        int i = 0;
        while (left > _lengths[i] && i + 1 < _lengths.Length)
            left -= _lengths[i++];
        Vector2 direction = (_points[i + 1] - _points[i]) / _lengths[i];
        return (_points[i] + (direction * left), isOnWayBack ? -direction : direction);
    }
}
