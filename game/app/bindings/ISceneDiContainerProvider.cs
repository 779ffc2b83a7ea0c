/// <summary>For those who outlive scenes and make things that need the present scene's services.</summary>
public interface ISceneDiContainerProvider
{
    Container SceneContainer { get; }
}
