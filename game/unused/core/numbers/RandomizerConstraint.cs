namespace Orvane.Utils;

/// <summary>
/// Random events with a guaranteed number of successes in a given number of experiments. The probability rises towards
/// the end of each series, and is 0 after all successes have occurred.
/// </summary>
public sealed class RandomizerConstraint
{
    private readonly Queue<bool> _guaranteedExperiments;
    private int _successExperimentsCount;
    private int _experimentsCount;

    public RandomizerConstraint() : this(10, 10, 0.5f) { }

    /// <param name="guaranteedCount">Number of successes per series.</param>
    /// <param name="ofCount">Number of experiments per series.</param>
    /// <param name="startProbability">Probability at the start of a series.</param>
    /// <param name="guaranteedExperiments">Fixed results of the first experiments. Each counts as two experiments.</param>
    public RandomizerConstraint(int guaranteedCount, int ofCount, float startProbability, IEnumerable<bool>? guaranteedExperiments = null)
    {
        OfCount = int.Max(ofCount, 1);
        GuaranteedCount = int.Clamp(guaranteedCount, 0, OfCount);
        StartProbability = startProbability;
        _guaranteedExperiments = new Queue<bool>(guaranteedExperiments ?? []);
    }

    public RandomizerConstraint(int guaranteedCount, int ofCount, IEnumerable<bool>? guaranteedExperiments = null)
        : this(guaranteedCount, ofCount, (float)guaranteedCount / ofCount, guaranteedExperiments) { }

    /// <summary>Creates a new series with the same parameters.</summary>
    public RandomizerConstraint(RandomizerConstraint other)
        : this(other.GuaranteedCount, other.OfCount, other.StartProbability, other._guaranteedExperiments) { }

    /// <summary>Always succeeds.</summary>
    public static RandomizerConstraint NewOne => new(1, 1, 1);

    /// <summary>Never succeeds.</summary>
    public static RandomizerConstraint NewZero => new(0, 1, 0);

    public int GuaranteedCount { get; private set; }
    public int OfCount { get; private set; }
    public float StartProbability { get; }
    public IEnumerable<bool> GuaranteedExperiments => _guaranteedExperiments;
    public float LossyProbability => (float)GuaranteedCount / OfCount;

    public bool DoExperiment()
    {
        bool isScripted = _guaranteedExperiments.TryDequeue(out bool isSuccess);
        if (!isScripted)
            isSuccess = Roll();

        _experimentsCount += isScripted ? 2 : 1;
        _successExperimentsCount += isSuccess ? 1 : 0;
        if (_experimentsCount >= OfCount)
            (_experimentsCount, _successExperimentsCount) = (0, 0);
        return isSuccess;
    }

    /// <summary>Approximates another probability by small integers.</summary>
    public void RemapProbability(float newProbability)
    {
        float probability = float.Min(newProbability, 1);
        if (probability <= 0)
        {
            GuaranteedCount = 0;
            return;
        }
        if (GuaranteedCount == 0)
        {
            GuaranteedCount = 2;
        }
        else
        {
            float count = GuaranteedCount / (LossyProbability / probability);
            float nearest = MathF.Round(count);
            if (MathF.Abs(count - nearest) <= 0.2f)
                return;
            GuaranteedCount = int.Max(1, (int)nearest);
        }
        OfCount = (int)(GuaranteedCount / probability);
    }

    public void Reset()
    {
        _guaranteedExperiments.Clear();
        (_experimentsCount, _successExperimentsCount) = (0, 0);
    }

    private bool Roll()
    {
        int need = GuaranteedCount - _successExperimentsCount;
        int left = OfCount - _experimentsCount;
        if (left <= need)
            return true;
        if (need == 0)
            return false;
        float pressure = float.Clamp((float)need / left, 0, 1);
        return Extensions.DoExperiment(StartProbability + (pressure * (1 - StartProbability)));
    }
}
