/// <summary>
/// Keeps the managers below it across scene changes, and initialises them in sibling order, one per physics step.
/// </summary>
public sealed class ManagersHolderSingleton : Component
{
    private static ManagersHolderSingleton? s_instance;
    private static Manager[] s_managers = [];

    static ManagersHolderSingleton() => Statics.ResetWith(() => (s_instance, s_managers, IsLoadComplete, SteppedLoad) = (null, [], false, true));

    public static ManagersHolderSingleton? Instance => s_instance;

    public static bool Exists => s_instance.Exists();

    public static int TotalManagers => s_managers.Length;

    public static int ManagersLoaded => s_managers.Count(manager => manager.IsInited);

    public static bool IsLoadComplete { get; private set; }

    /// <summary>Initialises one manager per physics step. False: each initialised manager starts the next one immediately.</summary>
    public static bool SteppedLoad { get; set; } = true;

    protected override void OnCreated()
    {
        if (Exists)
        {
            Object.Destroy();           // the start-up scene has been loaded again
            return;
        }
        if (IsLoadComplete)
            return;
        s_instance = this;
        Object.SurvivesSceneChanges = true;
        s_managers = [.. Object.AllInChildren<Manager>()];
        if (s_managers.Length == 0)
            return;
        s_managers[^1].OnInitComplete += () => IsLoadComplete = true;
        if (!SteppedLoad)
            InitInChain();
    }

    protected override void OnPhysicsStep()
    {
        if (SteppedLoad && !IsLoadComplete && s_instance == this && Array.Find(s_managers, manager => manager.Exists() && !manager.IsInited) is { } next)
            next.Init();
    }

    private static void InitInChain()
    {
        for (int i = 1; i < s_managers.Length; i++)
            s_managers[i - 1].OnInitComplete += s_managers[i].Init;
        s_managers[0].Init();
    }
}
