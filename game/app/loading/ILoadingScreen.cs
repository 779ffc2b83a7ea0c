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
    void Observ(Task task);

    /// <summary>Starts work once everything is covered.</summary>
    void Queque(Func<Task> taskCreator);

    void Queque(IEnumerator<Wait> routine);
}
