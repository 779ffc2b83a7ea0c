/// <summary>Horizontal beam that grows from its start in a few steps.</summary>
public abstract class GrowingBeam : Beam, IAimedBeam
{
    private const float GrowingTime = 0.1f;

    /// <summary>Number of growth steps. Each takes at least one frame.</summary>
    public int steps { get; init; } = 10;

    /// <summary>Distance from start to end.</summary>
    protected float distance { get; private set; }

    public void Init(Vector3 start, Vector3 end)
    {
        Span(start, end.WithY(start.Y));
        distance = Vector3.Distance(startPos, endPos);
        StartRoutine(ShowLaser());
    }

    /// <summary>Called after each growth step.</summary>
    protected virtual void OnGrown(Vector3 currentPos, Vector3 prevPos) { }

    /// <summary>Called after the last growth step, when the visible beam is still one step shorter than <see cref="distance"/>.</summary>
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
