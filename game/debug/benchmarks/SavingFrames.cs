using System.Diagnostics;

/// <summary>Saves the progress in every 60th frame, and compares the frames in which a save starts with the others.</summary>
public sealed class SavingFrames
{
    private const int FramesToSave = 60;

    private readonly List<double> _starts = [];
    private int _frames;
    private double _worst;

    /// <summary>Runs a frame and returns its milliseconds.</summary>
    public double Time(Action frame)
    {
        bool isSaving = _frames++ % FramesToSave == 0;
        if (isSaving)
        {
            ProgressManager.Instance.SetPlayerCoins(ProgressManager.Instance.GetPlayerCoins() + 1);
            LocalStorage.SaveSoon();
        }
        long start = Stopwatch.GetTimestamp();
        frame();
        double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        if (isSaving)
            _starts.Add(time);
        else
            _worst = Math.Max(_worst, time);
        return time;
    }

    public override string ToString() => $"{_starts.Count} saves, whose frames take {_starts.Order().ElementAt(_starts.Count / 2):0.0} ms, the worst {_starts.Max():0.0}; the worst of the others {_worst:0.0}";
}
