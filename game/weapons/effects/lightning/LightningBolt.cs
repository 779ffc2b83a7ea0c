/// <summary>Lightning between two objects that changes its shape a few times and then disappears. Does not follow the objects.</summary>
public sealed class LightningBolt : Component
{
    private const int Forms = 6;
    private const float HeightJitter = 0.5f;

    public required Line line { get; init; }

    /// <summary>Number of points of the line, including both ends.</summary>
    public int positions { get; init; } = 10;

    private Vector3 _startPos, _endPos;

    // Set by the caller before Generate.

    public SceneObject? startObject { get; set; }
    public SceneObject? endObject { get; set; }

    /// <summary>Duration in seconds.</summary>
    public float duration { get; set; }

    /// <summary>Height of the whole line.</summary>
    public float boltY { get; set; } = 12;

    /// <summary>Shows the lightning for <see cref="duration"/>.</summary>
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

    /// <summary>Chooses a new random shape. The last segment is twice as long as the others.</summary>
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
