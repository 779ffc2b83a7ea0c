/// <summary>A level beam that shoots out of its start in a few steps.</summary>
public abstract class GrowingBeam : Beam, IAimedBeam
{
    private const float GrowingTime = 0.1f;

    /// <summary>Each takes a frame at least.</summary>
    public int steps { get; init; } = 10;

    /// <summary>From its start to its end.</summary>
    protected float distance { get; private set; }

    public void Init(Vector3 start, Vector3 end)
    {
        Span(start, end.WithY(start.Y));
        distance = Vector3.Distance(startPos, endPos);
        StartRoutine(ShowLaser());
    }

    /// <summary>Its head has moved on.</summary>
    protected virtual void OnGrown(Vector3 currentPos, Vector3 prevPos) { }

    /// <summary>What it does once it has grown. It stops one step short of its end.</summary>
    protected abstract IEnumerator<Wait> Shine();

    private IEnumerator<Wait> ShowLaser()
    {
        Vector3 prevPos = startPos;
        for (int i = 0; i < steps; i++)
        {
            Vector3 currentPos = startPos + (dir * (distance / steps * i));
            DrawTo(currentPos);
            OnGrown(currentPos, prevPos);
            prevPos = currentPos;
            yield return Wait.Seconds(GrowingTime / steps);
        }
        StartRoutine(Shine());
    }
}
