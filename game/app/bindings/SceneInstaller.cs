/// <summary>Binds the services of one container: that of the application, or that of a scene.</summary>
public abstract class SceneInstaller
{
    public void InstallBindings(Container container)
    {
        // Bound once, above all scenes; it names the container of the scene that is active.
        if (!container.IsBound<ISceneDiContainerProvider>())
            container.Bind<ISceneDiContainerProvider, SceneDiContainerProvider>();
        InternalInstallBindings(container);
    }

    protected abstract void InternalInstallBindings(Container container);
}
