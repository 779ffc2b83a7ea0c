/// <summary>
/// Creates all managers at once, for a player who has completed all tutorials. In the game they are created one by one
/// behind the loading screen.
/// </summary>
public sealed class ManagersStarter : Component
{
    /// <summary>For scenes and tests that need the player's progress.</summary>
    public static Template Progress => Template.Of("started-managers", o =>
    {
        o.Add(new ManagersStarter());
        o.SurvivesSceneChanges = true;
    });

    /// <summary>Creates everything from the first scene of the game except rewarded videos: see <see cref="StartClips"/>.</summary>
    public static Template All => Template.Of("all-started-managers", o =>
    {
        o.Add(new ManagersStarter());
        Managers.Build(o, hasClips: false);
    });

    /// <summary>Also enables rewarded videos. Call this before the town or a battle is loaded.</summary>
    public static void StartClips() => ManagersHolderSingleton.Instance!.Object.AddChild("Ads").Add(new AdManager()).Init();

    [Inject] private void Construct(PlayerCache cache) => cache.TutorialCache.CompleteAll();

    protected override void OnCreated()
    {
        if (!ProgressManager.Instance.Exists() && Object.GetInChildren<ProgressManager>() is null)
            ProgressManagers.Standard.Instantiate(Object);
        foreach (Manager manager in Object.AllInChildren<Manager>())
            manager.Init();
    }
}
