/// <summary>Horizontal beam that grows from its start in a few steps.</summary>
public abstract class GrowingBeam : Beam, IAimedBeam
{
    /// <summary>Seconds per growth step. At a low frame rate, a frame has several steps, so the damage is the same.</summary>
    private const float StepTime = 1f / 60;

    /// <summary>Number of growth steps.</summary>
    public int steps { get; init; } = 10;

    /// <summary>Distance from start to end.</summary>
    protected float distance { get; private set; }

    public void Init(Vector3 start, Vector3 end)
    {
        Span(start, end.WithY(start.Y));
        distance = Vector3.Distance(startPos, endPos);
        StartRoutine(ShowLaser());
    }

    /// <summary>Called after each growth step, except the first one, which has no length.</summary>
    protected virtual void OnGrown(Vector3 currentPos, Vector3 prevPos) { }

    /// <summary>Called after the last growth step, when the visible beam is still one step shorter than <see cref="distance"/>.</summary>
    protected abstract IEnumerator<Wait> Shine();

    private IEnumerator<Wait> ShowLaser()
    {
        Vector3 prevPos = startPos;
        double next = Clock.Now;
        for (int i = 0; i < steps; i++)
        {
            Vector3 currentPos = startPos + (dir * (distance / steps * i));
            DrawTo(currentPos);
            if (i > 0)
                OnGrown(currentPos, prevPos);
            prevPos = currentPos;
            next += StepTime;
            while (!Clock.HasReached(next))
                yield return Wait.NextFrame;
        }
        StartRoutine(Shine());
    }
}
