/// <summary>Aiming line: a row of arrows on the ground with a rotating ring at its end.</summary>
public sealed class TargetIndicator : Component
{
    private const float Height = 10.6f, FreeLength = 300, FillWidth = 5, DegreesPerSecond = 45;

    public required Template targetPrefab { get; init; }
    public required Template arrowPrefab { get; init; }
    public required Template fillPrefab { get; init; }
    public required float arrowSpacing { get; init; }

    private readonly List<SceneObject> _arrows = [];        // reused; as many as the longest line has needed
    private SceneObject? _target, _fill;
    private bool _ends, _marksPoint;
    private Vector3 _startPos, _endPos;
    private float _spin;

    public Vector3 GetStartPos() => _startPos;

    public Vector3 GetEndPos() => _endPos;

    /// <param name="start">Start of the line.</param>
    /// <param name="end">Target point.</param>
    /// <param name="ends">False: the line continues beyond the target point, off the screen.</param>
    /// <param name="marksPoint">True: the ring stays at the target point even if the line continues.</param>
    public void Init(Vector3 start, Vector3 end, bool ends, bool marksPoint = false)
    {
        (_ends, _marksPoint) = (ends, marksPoint);
        _target = targetPrefab.Instantiate(Object);
        _fill = fillPrefab.Instantiate(Object);
        AnimateTarget();
        UpdateIndicator(start, end);
    }

    public void UpdateIndicator(Vector3 start, Vector3 end)
    {
        (_startPos, _endPos) = (start.WithY(Height), end.WithY(Height));
        Vector3 direction = (_endPos - _startPos).Normalized();
        float length = _ends || direction == default ? Vector3.Distance(_startPos, _endPos) : FreeLength;
        if (!_ends)
            _endPos = _startPos + (direction * length);

        Quaternion flat = Rotations.FromAngles(90, float.RadiansToDegrees(MathF.Atan2(direction.X, direction.Z)), -90);
        _target!.Transform.Position = _marksPoint ? end.WithY(Height) : _endPos;
        (_fill!.Transform.Position, _fill.Transform.Rotation) = ((_startPos + _endPos) / 2, flat);
        _fill.Transform.LocalScale = new Vector3(length, FillWidth, 1);
        UpdateArrows(direction, flat, (int)MathF.Ceiling(length / arrowSpacing));
    }

    public void Remove() => Object.Destroy();

    protected override void OnUpdate()
    {
        _spin += DegreesPerSecond * Clock.Delta;
        AnimateTarget();
    }

    private void AnimateTarget() => _target?.Transform.Rotation = Rotations.FromAngles(90, _spin, 0);

    private void UpdateArrows(Vector3 direction, Quaternion flat, int count)
    {
        while (_arrows.Count < count)
            _arrows.Add(arrowPrefab.Instantiate(Object));
        for (int i = 0; i < _arrows.Count; i++)
        {
            _arrows[i].SetActive(i < count);
            (_arrows[i].Transform.Position, _arrows[i].Transform.Rotation) = (_startPos + (direction * (arrowSpacing * i)), flat);
        }
    }
}
