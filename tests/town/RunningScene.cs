using Tests.App;

namespace Tests.Town;

/// <summary>A real scene of the town or the map without a window, controlled with mouse and keys.</summary>
public abstract class RunningScene : IDisposable
{
    /// <param name="open">Loads the scene. Called after the managers have been initialised.</param>
    protected RunningScene(Func<Task> open)
    {
        Task ready = open();
        while (!ready.IsCompleted)
            Game.RunFrames();
    }

    public HeadlessGame Game { get; } = StartedGame.WithManagers();

    /// <summary>Clicks on a button or an object of the scene, and waits for the camera.</summary>
    public void Click(EngineObject target, float wait = 0.7f)
    {
        FakeMouse.Click(target);
        Game.Run(wait);
    }

    /// <inheritdoc cref="Click"/>
    public void Tap(Key key, float wait = 0.7f)
    {
        Game.Keyboard.Tap(key);
        Game.Run(wait);
    }

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }
}
