/// <summary>Initialises the managers below its object in sibling order, before the first frame of the battle.</summary>
public sealed class GameManagersHolderSingleton : Component
{
    public bool IsLoadComplete { get; private set; }

    protected override void OnCreated()
    {
        foreach (GameSceneManager manager in Object.AllInChildren<GameSceneManager>())
        {
            manager.Init();
            IsLoadComplete = true;
        }
    }
}
