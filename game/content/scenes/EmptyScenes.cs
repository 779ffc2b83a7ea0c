/// <summary>Empty scene between two others.</summary>
public static class EmptyScenes
{
    public static SceneTemplate EmptyScene => new(SceneNames.Empty, scene => scene.Add("Camera", o => o.Add(new Camera())), new DummySceneInstaller().InstallBindings);
}
