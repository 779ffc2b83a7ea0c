/// <summary>When something happens on the staged battlefield. All rhythms are laid so that everything is in full swing at the best moment.</summary>
/// <param name="Period">Seconds until it all begins again.</param>
/// <param name="Lead">So many seconds before the best moment it begins.</param>
/// <param name="Length">How long it goes on. 0: it happens once.</param>
/// <param name="Interval">Between one shot and the next.</param>
public readonly record struct Rhythm(float Period, float Lead, float Length = 0, float Interval = 1)
{
    public const double BestMoment = 4;

    public bool IsOn(double now) => Within(now) < Length;

    /// <summary>A shot is due between the two times.</summary>
    public bool Beats(double before, double now) => CountUntil(now) > CountUntil(before);

    private double CountUntil(double time)
    {
        double inEach = Math.Floor(Length / Interval) + 1;
        return (Math.Floor(Since(time) / Period) * inEach) + Math.Min(inEach, Math.Floor(Within(time) / Interval) + 1);
    }

    private double Within(double time) => Since(time) - (Math.Floor(Since(time) / Period) * Period);

    private double Since(double time) => time - BestMoment + Lead;
}
