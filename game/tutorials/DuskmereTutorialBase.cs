namespace Orvane.Duskmere.Tutorial;

/// <summary>A tutorial of this game. Its completion is stored in the save, and it may have a battle of its own.</summary>
/// <remarks>The end of the run, however it ends, unlocks the controls and slots that it has locked.</remarks>
public abstract partial class DuskmereTutorialBase : TutorialScenarioBase
{
    /// <summary>Extra argument of a run that follows a lost, left or restarted battle. Its value is true.</summary>
    protected const string RestartArgument = "restart";

    private SimpleTutorialScenarioCache _cache = null!;

    public override bool IsCompleted
    {
        get => _cache.IsCompleted.Value;
        protected set => _cache.IsCompleted.Value = value;
    }

    protected ISceneLoader _sceneLoader { get; private set; } = null!;

    protected ILoadingScreen _loadingScreen { get; private set; } = null!;

    protected ITutorialRunner _tutorialRunner { get; private set; } = null!;

    protected TutorialCollection _tutorialCollection { get; private set; } = null!;

    /// <summary>Returns this tutorial's node of the save.</summary>
    protected abstract SimpleTutorialScenarioCache GetTutorialCache(TutorialCache tutorialCache);

    /// <summary>Returns the collection's object for this tutorial, which is a new one once this run has ended.</summary>
    protected abstract ITutorialScenario GetThisScenario(TutorialCollection collection);

    /// <summary>Runs this tutorial again from its start. Returns at once; the new run begins when this one has ended.</summary>
    protected void RestartThisTutorial()
    {
        // Slots stay locked until the next scene replaces them.
        _slots.Clear();
        CancelTutorial();
        Run().Forget();

        async Task Run()
        {
            while (IsValid)
                await Task.Yield();
            _tutorialRunner.Run(GetThisScenario(_tutorialCollection), [new(RestartArgument, true)]);
        }
    }

    /// <summary>Does steps that make sense only in the present scene.</summary>
    /// <param name="steps">The steps.</param>
    /// <param name="stop">Called if a scene is loaded before they end. It may be the same one: the town follows the window's shape in this way.</param>
    protected async Task DoWhileSceneLasts(Func<Task> steps, Action stop)
    {
        _sceneLoader.SceneLoading += Stop;
        try
        {
            await steps();
        }
        finally
        {
            _sceneLoader.SceneLoading -= Stop;
        }

        void Stop(SceneLoadingArgs args) => stop();
    }

    [Inject]
    private void Construct(PlayerCache cache, ISceneLoader sceneLoader, ILoadingScreen loadingScreen, ITutorialRunner tutorialRunner, TutorialCollection tutorialCollection)
    {
        _sceneLoader = sceneLoader;
        _loadingScreen = loadingScreen;
        _tutorialRunner = tutorialRunner;
        _tutorialCollection = tutorialCollection;
        _cache = GetTutorialCache(cache.TutorialCache);
        _disposer.Append(RestoreInteractionsForAll).Append(UnlockSlots);
    }
}
