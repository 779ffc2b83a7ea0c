namespace Orvane.Core;

/// <summary>The scene loader, for code that the container does not make.</summary>
public sealed class SceneLoader
{
    public SceneLoader(ISceneLoader sceneLoader) => Instance = sceneLoader;

    static SceneLoader() => Statics.ResetWith(() => Instance = null!);

    public static ISceneLoader Instance { get; private set; } = null!;
}
