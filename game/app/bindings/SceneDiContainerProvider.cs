public sealed class SceneDiContainerProvider(Scenes scenes) : ISceneDiContainerProvider
{
    public Container SceneContainer => scenes.Active.Container;
}
