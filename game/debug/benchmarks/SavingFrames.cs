using System.Diagnostics;

/// <summary>Saves the progress once a second, and compares the frames during which it is written with the others.</summary>
public sealed class SavingFrames
{
    private const int FramesToSave = 60;

    private int _frames;
    private int _saves;
    private double _worstWhileSaving;
    private double _worst;

    /// <summary>Runs a frame and returns its milliseconds.</summary>
    public double Time(Action frame)
    {
        if (_frames++ % FramesToSave == 0)
        {
            _saves++;
            ProgressManager.Instance.SetPlayerCoins(ProgressManager.Instance.GetPlayerCoins() + 1);
            LocalStorage.SaveSoon();
        }
        bool isSaving = LocalStorage.IsSaving;
        long start = Stopwatch.GetTimestamp();
        frame();
        double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        ref double worst = ref isSaving ? ref _worstWhileSaving : ref _worst;
        worst = Math.Max(worst, time);
        return time;
    }

    public override string ToString() => $"{_saves} saves, worst frame during one {_worstWhileSaving:0.0} ms, worst of the others {_worst:0.0} ms";
}
