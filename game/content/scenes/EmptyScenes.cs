/// <summary>A place to stand between two scenes, while something else has the screen.</summary>
public static class EmptyScenes
{
    public static SceneTemplate EmptyScene => new("EmptyScene", scene => scene.Add("Camera", o => o.Add(new Camera())), new DummySceneInstaller().InstallBindings);
}
