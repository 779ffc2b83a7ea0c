/// <summary>Installer for scenes without services of their own.</summary>
public class DummySceneInstaller : SceneInstaller
{
    protected override void InternalInstallBindings(Container container) { }
}
