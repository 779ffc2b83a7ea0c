/// <summary>Initialises the battle's managers below it, in the order in which they stand, before anything else of the battle begins.</summary>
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
