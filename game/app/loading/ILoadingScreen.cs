namespace Orvane.Core;

/// <summary>Covers the game during long work. Appears and disappears on its own.</summary>
public interface ILoadingScreen
{
    /// <summary>Raised when it starts to fade in.</summary>
    event Action<ILoadingScreen> Begins;

    /// <summary>Raised when all work is complete and it starts to fade out.</summary>
    event Action<ILoadingScreen> Completed;

    event Action<ILoadingScreen> FullFaded;
    event Action<ILoadingScreen> FullHided;

    /// <summary>While active, the screen is invisible.</summary>
    ActivationStack VisibilityHider { get; }

    /// <summary>While active, the progress indicator is hidden.</summary>
    ActivationStack IndicatorHider { get; }

    /// <summary>True from the start of the fade-in to the start of the fade-out.</summary>
    bool IsInProcess { get; }

    bool IsFullFaded { get; }

    bool IsFullHided { get; }

    /// <summary>Shows the screen until work that is already running is complete.</summary>
    /// <param name="task">Work to wait for.</param>
    /// <param name="name">Name of the work, for the log if it fails.</param>
    void Observ(Task task, string? name = null);

    void Observ(SceneLoad operation, string? name = null);

    /// <summary>Starts work after the screen has completely covered the game.</summary>
    void Queque(Func<Task> taskCreator, string? name = null);

    void Queque(Func<SceneLoad> operationCreator, string? name = null);

    void Queque(IEnumerator<Wait> routine, string? name = null);
}
