// Stand-in until the battle exists

public static class GameScenes
{
    public static SceneTemplate GameScene => new("GameScene", Build, new GameSceneInstaller().InstallBindings);

    private static void Build(Scene scene)
    {
    }
}
