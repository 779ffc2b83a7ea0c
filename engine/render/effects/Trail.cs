namespace Engine.Render;

/// <summary>A ribbon behind a moving object that fades out at its end.</summary>
public sealed class Trail : Visual
{
    private const int Length = 24;

    private readonly (Vector3 Place, double Time)[] _points = new (Vector3, double)[Length];
    private int _first, _count;

    public required Brush Brush { get; init; }

    public float Width { get; init; } = 0.5f;

    /// <summary>Seconds until a section has faded out.</summary>
    public float Life { get; init; } = 0.3f;

    /// <summary>Removes the trail. Call it when a reused object has been moved to its new start.</summary>
    public void Clear() => _count = 0;

    public override void Draw(IDrawList list)
    {
        Vector3 to = Transform.RenderPosition;
        for (int i = _count - 1; i >= 0; i--)
        {
            (Vector3 from, double time) = _points[(_first + i) % Length];
            float left = 1 - ((float)(Clock.Now - time) / Life);
            if (left <= 0)
                break;
            Brush.PaintLine(list, from, to, Width * (0.3f + (0.7f * left)), left);
            to = from;
        }
    }

    protected override void OnShown()
    {
        base.OnShown();
        Clear();
    }

    protected override void OnLateUpdate()
    {
        while (_count > 0 && Clock.Now - _points[_first].Time > Life)
            DropOldest();
        // Points closer together would only cost time, and the few points have to cover the whole lifetime.
        if (_count > 0 && Clock.Now - _points[(_first + _count - 1) % Length].Time < Life / (Length - 2))
            return;
        if (_count == Length)
            DropOldest();
        _points[(_first + _count++) % Length] = (Transform.RenderPosition, Clock.Now);
    }

    private void DropOldest()
    {
        _first = (_first + 1) % Length;
        _count--;
    }
}
