using Raylib_cs;

namespace Engine.Platform;

/// <summary>Limits the frame rate to that of the screen, and further while nobody watches a moving picture.</summary>
public sealed class FramePace(GameWindow window)
{
    /// <summary>Frames per second.</summary>
    private const int Unknown = 60, Max = 240, Slow = 30;

    private Vector2 _position = new(float.NaN);
    private int _screenRate;
    private int _limit;

    /// <summary>Call once per frame.</summary>
    public void Update()
    {
        Vector2 position = Raylib.GetWindowPosition();
        if (position != _position)
        {
            // To find the window's screen takes too long for every frame.
            _position = position;
            _screenRate = Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor());
        }
        int limit = Limit(_screenRate, window.IsSlowed);
        if (limit != _limit)
            Raylib.SetTargetFPS(_limit = limit);
    }

    /// <param name="screenRate">Refresh rate of the screen in Hz. 0 if unknown.</param>
    /// <param name="isSlowed">A low rate is enough.</param>
    public static int Limit(int screenRate, bool isSlowed)
    {
        if (screenRate <= 0)
            return isSlowed ? Slow : Unknown;
        int rate = screenRate;
        for (int share = 2; rate > (isSlowed ? Slow : Max); share++)
            rate = screenRate / share;
        // The screen itself sets the pace. A timer with the same rate beside it would cause uneven frames.
        return rate + Math.Max(1, rate / 15);
    }
}
