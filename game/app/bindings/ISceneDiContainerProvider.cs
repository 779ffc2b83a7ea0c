/// <summary>Provides the container of the current scene, for services that outlive scenes.</summary>
public interface ISceneDiContainerProvider
{
    Container SceneContainer { get; }
}
