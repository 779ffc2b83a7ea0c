namespace Engine.Render;

/// <summary>
/// Finds out what the machine can draw, by the first frames that it draws. A battle asks more than they did: whenever
/// the game has been slow for a while it measures again, and steps down if the drawing is to blame.
/// </summary>
public sealed class QualityChooser
{
    private const int Warming = 8, Measured = 9, SlowFrames = 90;

    /// <summary>In milliseconds: what leaves room for the next step up, and what is too slow to stay. Fine edges must not cost smooth movement.</summary>
    private static readonly (Quality Quality, double Easy, double TooSlow)[] s_steps =
        [(Quality.Low, 16, double.MaxValue), (Quality.Medium, 6, 36), (Quality.High, 2, 15), (Quality.Ultra, 0, 15)];

    private readonly double[] _times = new double[Measured];
    private int _step = 1, _retries = 3;
    private int _frame, _slowness;
    private bool _mayGrow = true;

    public Quality Chosen => s_steps[_step].Quality;

    /// <summary>It wants to be told how long the drawing takes. That means waiting for the card, so not for ever.</summary>
    public bool IsMeasuring { get; private set; } = true;

    /// <summary>While it is measuring: the drawing of one frame.</summary>
    public void Measure(double milliseconds)
    {
        if (_frame++ < Warming)
            return;
        _times[_frame - Warming - 1] = milliseconds;
        if (_frame < Warming + Measured)
            return;
        Array.Sort(_times);
        Judge(_times[Measured / 2]);
        _frame = 0;
    }

    /// <summary>At all other times: from one frame to the next.</summary>
    public void Watch(double milliseconds)
    {
        const double Margin = 1.3;          // a frame is more than its drawing, and waits for the screen
        _slowness = Math.Max(0, _slowness + (milliseconds > s_steps[_step].TooSlow * Margin ? 1 : -1));
        if (_slowness == SlowFrames)
            (IsMeasuring, _slowness) = (true, 0);
    }

    /// <summary>
    /// With a new scene. "Low" may have been the fault of a busy moment, as when the first start makes all sounds on all
    /// processors: it is tried again, but not for ever.
    /// </summary>
    public void Reconsider()
    {
        if (_step == 0 && !IsMeasuring && _retries-- > 0)
            IsMeasuring = _mayGrow = true;
    }

    private void Judge(double milliseconds)
    {
        int change = milliseconds > s_steps[_step].TooSlow ? -1 : _mayGrow && milliseconds < s_steps[_step].Easy ? 1 : 0;
        _step += change;
        _mayGrow = change > 0;
        IsMeasuring = change != 0;
    }
}
