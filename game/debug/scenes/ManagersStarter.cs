/// <summary>Starts the managers below it at once. In the game they start one by one, while the loading screen is shown.</summary>
public sealed class ManagersStarter : Component
{
    /// <summary>For scenes and tests that need the player's progress.</summary>
    public static Template Progress => Template.Of("started-managers", o =>
    {
        o.Add(new ManagersStarter());
        o.SurvivesSceneChanges = true;
    });

    protected override void OnCreated()
    {
        if (!ProgressManager.Instance.Exists())
            ProgressManagers.Standard.Instantiate(Object);
        foreach (Manager manager in Object.AllInChildren<Manager>())
            manager.Init();
    }
}
