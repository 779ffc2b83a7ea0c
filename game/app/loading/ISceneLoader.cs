namespace Orvane.Core;

/// <summary>Every change of scene goes through here: behind the loading screen, with the game standing still.</summary>
public interface ISceneLoader
{
    /// <summary>Before anything is paused or covered. May be cancelled.</summary>
    event Action<SceneLoadingArgs> SceneLoadingRequested;

    /// <summary>The screen is covered, the load begins. May be cancelled.</summary>
    event Action<SceneLoadingArgs> SceneLoading;

    /// <summary>The new scene stands; pauses are still in force.</summary>
    event Action<SceneLoadingArgs> SceneLoaded;

    /// <summary>The new scene stands and time runs.</summary>
    event Action<SceneLoadingArgs> SceneLoadedAndActivated;

    bool IsLoading { get; }

    /// <summary>Something for the next scene's container. It is asked for while that container is built.</summary>
    ISceneLoader AddBindingsToNextScene<T>(Func<T> rebindInstance) where T : class;

    /// <summary>A request made while another load runs is dropped. Fails for a scene that does not exist.</summary>
    Task LoadSceneAsync(string sceneMane, Action<Container>? extraBindings = null);

    /// <summary>The same request once more.</summary>
    Task LoadSceneAsync(SceneLoadingArgs args);

    /// <summary>The last scene again, with what it was given.</summary>
    Task ReloadSceneAsync();
}
