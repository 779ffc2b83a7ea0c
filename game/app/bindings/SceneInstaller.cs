/// <summary>Binds the services of one container, either for the application or for a scene.</summary>
public abstract class SceneInstaller
{
    public void InstallBindings(Container container)
    {
        // Bound once, in the application's container. Returns the container of the active scene.
        if (!container.IsBound<ISceneDiContainerProvider>())
            container.Bind<ISceneDiContainerProvider, SceneDiContainerProvider>();
        InternalInstallBindings(container);
    }

    protected abstract void InternalInstallBindings(Container container);
}
