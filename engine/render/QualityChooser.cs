namespace Engine.Render;

/// <summary>
/// Finds the best quality level for the machine by measuring the first frames. When the game has been slow for a while, it
/// measures again and lowers the level if drawing is the reason.
/// </summary>
/// <param name="isSoftware">The processor draws. Then 30 frames per second in good quality are the best that can be had; a graphics card reaches 60 at some level.</param>
public sealed class QualityChooser(bool isSoftware)
{
    private const int Warming = 8, Measured = 9, SlowFrames = 90;

    private const double FrameAt60 = 16;        // milliseconds

    /// <summary>Milliseconds per frame: below Easy the next level is tried, above TooSlow this one is too slow.</summary>
    private static readonly (Quality Quality, double Easy, double TooSlow)[] s_steps =
        [(Quality.Low, 16, double.MaxValue), (Quality.Medium, 6, 36), (Quality.High, 2, 15), (Quality.Ultra, 0, 15)];

    private readonly double[] _times = new double[Measured];
    private int _step = 1, _retries = 3;
    private int _frame, _slowness;
    private bool _mayGrow = true;

    private double TooSlow => isSoftware || _step == 0 ? s_steps[_step].TooSlow : Math.Min(FrameAt60, s_steps[_step].TooSlow);

    public Quality Chosen => s_steps[_step].Quality;

    /// <summary>True while it needs the drawing time of each frame. Measuring waits for the GPU, so it is not done all the time.</summary>
    public bool IsMeasuring { get; private set; } = true;

    /// <summary>Reports the time for drawing one frame, while measuring.</summary>
    public void Measure(double milliseconds)
    {
        if (_frame++ < Warming)
            return;
        _times[_frame - Warming - 1] = milliseconds;
        if (_frame < Warming + Measured)
            return;
        Array.Sort(_times);
        ChooseStep(_times[Measured / 2]);
        _frame = 0;
    }

    /// <summary>Reports the time between two frames, while not measuring.</summary>
    public void Watch(double milliseconds)
    {
        const double Margin = 1.3;          // a frame takes longer than its drawing, because it waits for the screen
        _slowness = Math.Max(0, _slowness + (milliseconds > TooSlow * Margin ? 1 : -1));
        if (_slowness == SlowFrames)
            (IsMeasuring, _slowness) = (true, 0);
    }

    /// <summary>
    /// Called for each new scene. "Low" may have been chosen in a busy moment, for example while the first start creates all
    /// sounds, so a higher level is tried again a few times.
    /// </summary>
    public void MeasureAgain()
    {
        if (_step == 0 && !IsMeasuring && _retries-- > 0)
            IsMeasuring = _mayGrow = true;
    }

    private void ChooseStep(double milliseconds)
    {
        int change = milliseconds > TooSlow ? -1 : _mayGrow && milliseconds < s_steps[_step].Easy ? 1 : 0;
        _step += change;
        _mayGrow = change > 0;
        IsMeasuring = change != 0;
    }
}
