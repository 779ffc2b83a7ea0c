namespace Orvane.Core;

/// <summary>Covers the game while long work runs. Give it the work; it comes and goes by itself.</summary>
public interface ILoadingScreen
{
    /// <summary>It begins to fade in.</summary>
    event Action<ILoadingScreen> Begins;

    /// <summary>All work is done, it begins to fade out.</summary>
    event Action<ILoadingScreen> Completed;

    event Action<ILoadingScreen> FullFaded;
    event Action<ILoadingScreen> FullHided;

    /// <summary>While on, its picture cannot be seen.</summary>
    ActivationStack VisibilityHider { get; }

    /// <summary>While on, nothing turns.</summary>
    ActivationStack IndicatorHider { get; }

    /// <summary>From the start of the fade-in to the start of the fade-out.</summary>
    bool IsInProcess { get; }

    bool IsFullFaded { get; }

    bool IsFullHided { get; }

    /// <summary>Stays until work that runs already is done.</summary>
    /// <param name="task">The work.</param>
    /// <param name="name">Name of the work in the log if it fails.</param>
    void Observ(Task task, string? name = null);

    void Observ(SceneLoad operation, string? name = null);

    /// <summary>Starts work once everything is covered.</summary>
    void Queque(Func<Task> taskCreator, string? name = null);

    void Queque(Func<SceneLoad> operationCreator, string? name = null);

    void Queque(IEnumerator<Wait> routine, string? name = null);
}
