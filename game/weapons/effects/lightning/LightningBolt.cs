/// <summary>One strike of a coil: a jagged line between two things. It twitches a few times, stays where it struck, and is gone.</summary>
public sealed class LightningBolt : Component
{
    private const int Forms = 6;
    private const float HeightJitter = 0.5f;

    public required Line line { get; init; }

    /// <summary>Points of the line, with both its ends.</summary>
    public int positions { get; init; } = 10;

    private Vector3 _startPos, _endPos;

    // What follows is set by whoever strikes.

    public SceneObject? startObject { get; set; }
    public SceneObject? endObject { get; set; }

    /// <summary>In seconds.</summary>
    public float duration { get; set; }

    /// <summary>All of it lies at this height.</summary>
    public float boltY { get; set; } = 12;

    /// <summary>Shows it. Its time runs from here on.</summary>
    public void Generate()
    {
        if (startObject.Exists())
            _startPos = startObject.Transform.Position.WithY(boltY);
        if (endObject.Exists())
            _endPos = endObject.Transform.Position.WithY(boltY);
        line.Count = positions;
        StartRoutine(DestroyAfterDuration());
    }

    private IEnumerator<Wait> DestroyAfterDuration()
    {
        double begin = Clock.Now;
        for (int form = 0; form < Forms; form++)
        {
            Randomize();
            line.Opacity = 1 - MathF.Pow((float)form / Forms, 2);
            yield return Wait.Seconds((float)(begin + (duration * (form + 1) / Forms) - Clock.Now));
        }
        Object.Destroy();
    }

    /// <summary>The last piece is twice as long as the others: it stabs.</summary>
    private void Randomize()
    {
        RandomNumbers random = Game.Current.Random;
        Vector3 step = (_endPos - _startPos) / positions;
        float jitter = step.Length() / 2;
        line[0] = _startPos;
        for (int i = 1; i < positions - 1; i++)
            line[i] = _startPos + (step * i) + new Vector3(random.Range(-jitter, jitter), random.Range(-HeightJitter, HeightJitter), random.Range(-jitter, jitter));
        line[positions - 1] = _endPos;
    }
}
