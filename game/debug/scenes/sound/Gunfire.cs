/// <summary>Fires the main gun ten times and five machine guns nine times per second.</summary>
public sealed class Gunfire : Component
{
    private static readonly float[] s_delays = [0.1f, 0.111f, 0.111f, 0.111f, 0.111f, 0.111f];

    private readonly double[] _nextShots = [0, 0.01, 0.03, 0.05, 0.07, 0.09];

    protected override void OnFirstFrame()
    {
        if (!AudioManager.Instance.Exists())
            AudioManagers.Standard.Instantiate().Get<AudioManager>()!.Init();
    }

    protected override void OnUpdate()
    {
        for (int gun = 0; gun < s_delays.Length; gun++)
        {
            if (!Clock.HasReached(_nextShots[gun]))
                continue;
            _nextShots[gun] = Math.Max(_nextShots[gun], Clock.Now - s_delays[gun]) + s_delays[gun];
            (gun == 0 ? ShellSounds.Gun4 : ShellSounds.Gun6).Play();
        }
    }
}
