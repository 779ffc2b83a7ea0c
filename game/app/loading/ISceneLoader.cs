namespace Orvane.Core;

/// <summary>Changes scenes behind the loading screen, while the game is paused.</summary>
public interface ISceneLoader
{
    /// <summary>Raised before the game is paused and covered. Handlers can cancel.</summary>
    event Action<SceneLoadingArgs> SceneLoadingRequested;

    /// <summary>Raised when the screen is covered, before the scene is loaded. Handlers can cancel.</summary>
    event Action<SceneLoadingArgs> SceneLoading;

    /// <summary>Raised when the new scene is loaded but still paused.</summary>
    event Action<SceneLoadingArgs> SceneLoaded;

    /// <summary>Raised when the new scene is loaded and running.</summary>
    event Action<SceneLoadingArgs> SceneLoadedAndActivated;

    bool IsLoading { get; }

    /// <summary>Adds a service to the next scene's container. The function is called while that container is built.</summary>
    ISceneLoader AddBindingsToNextScene<T>(Func<T> rebindInstance) where T : class;

    /// <summary>Loads a scene. Ignored while another one is loading. Throws if the scene does not exist.</summary>
    Task LoadSceneAsync(string sceneMane, Action<Container>? extraBindings = null);

    /// <summary>Loads a scene with the arguments of an earlier request.</summary>
    Task LoadSceneAsync(SceneLoadingArgs args);

    /// <summary>Loads the last scene again with the same bindings.</summary>
    Task ReloadSceneAsync();
}
