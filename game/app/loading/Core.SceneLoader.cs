namespace Orvane.Core;

/// <summary>Static access to the scene loader, for code without injection.</summary>
public sealed class SceneLoader
{
    public SceneLoader(ISceneLoader sceneLoader) => Instance = sceneLoader;

    static SceneLoader() => Statics.ResetWith(() => Instance = null!);

    public static ISceneLoader Instance { get; private set; } = null!;
}
