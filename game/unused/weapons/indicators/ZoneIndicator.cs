/// <summary>Outline of a sector on the ground: two red sides, a triangle between them, and a circular segment at their ends.</summary>
public sealed class ZoneIndicator : Component
{
    /// <summary>Must have a <see cref="Line"/>.</summary>
    public required Template linePrefab { get; init; }

    public required Template trianglePrefab { get; init; }
    public required Template circlePrefab { get; init; }

    private Line _leftLine = null!, _rightLine = null!;
    private SceneObject _triangle = null!, _circle = null!;
    private Vector3 _start;
    private float _length, _width;

    /// <param name="start">Tip of the sector.</param>
    /// <param name="target">Point on the axis of the sector.</param>
    /// <param name="length">Length of each side.</param>
    /// <param name="width">Full angle in degrees.</param>
    public void Init(Vector3 start, Vector3 target, float length, float width)
    {
        (_start, _length, _width) = (start, length, width);
        (_leftLine, _rightLine) = (MakeSide(), MakeSide());
        (_triangle, _circle) = (trianglePrefab.Instantiate(Object), circlePrefab.Instantiate(Object));
        UpdatePos(target);
    }

    public void UpdatePos(Vector3 target)
    {
        Vector3 side = (target - _start).WithY(0).Normalized() * _length;
        Vector3 left = _leftLine[1] = _start + Vector3.Transform(side, Rotations.FromAngles(0, -_width / 2, 0));
        Vector3 right = _rightLine[1] = _start + Vector3.Transform(side, Rotations.FromAngles(0, _width / 2, 0));
        Vector3 middle = (left + right) / 2, direction = middle - _start;
        Quaternion flat = Rotations.FromAngles(-90, float.RadiansToDegrees(MathF.Atan2(direction.X, direction.Z)), 0);
        float chord = Vector3.Distance(left, right);
        Place(_triangle, (left + right + _start) / 3, direction.Length());
        Place(_circle, middle, chord / 2);

        void Place(SceneObject piece, Vector3 position, float depth) =>
            (piece.Transform.Position, piece.Transform.Rotation, piece.Transform.LocalScale) = (position, flat, new Vector3(chord, depth, 0));
    }

    public void Remove() => Object.Destroy();

    private Line MakeSide()
    {
        Line line = linePrefab.Instantiate(Object).Get<Line>()!;
        line[0] = _start;
        line.Width = 1;
        line.Brush = line.Brush with { Bright = new Color(1, 0, 0), Dark = new Color(1, 0, 0) };
        return line;
    }
}
