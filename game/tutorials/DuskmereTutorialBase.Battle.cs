namespace Orvane.Duskmere.Tutorial;

/// <content>The tutorial's own battle. A lost or left one is followed by the town, where "Battle" starts the tutorial again.</content>
public abstract partial class DuskmereTutorialBase
{
    protected event Action? LevelWin;
    protected event Action? LevelLost;
    protected event Action<LevelResult>? ContinueButtonClicked;
    protected event Action? PauseClicked;
    protected event Action? ExitFromLevel;
    protected event Action? TutorialRestartedAfterLost;
    protected event Action? TutorialRestartedAfterExit;

    protected enum TutorialResult
    {
        Unknown = 0,
        Completed = 1,
        Uncompleted = 2,
    }

    protected enum LevelResult
    {
        Unknown = 0,
        Win = 1,
        Lost = 2,
    }

    /// <summary>After a lost battle, the hand points at the continue button.</summary>
    protected virtual bool PointOnContinueButton => false;

    /// <summary>Returns the wave that victory completes. Only for tutorials that have a battle.</summary>
    protected virtual int BattleWave => throw new NotImplementedException();

    /// <summary>Returns the battle, or null while its scene has not started. Only for tutorials that have one.</summary>
    protected virtual ITutotrialScene? GetTutorialScene() => throw new NotImplementedException();

    /// <summary>Returns the scene of the battle. Only for tutorials that have one.</summary>
    protected virtual string GetTutorialSceneName() => throw new NotImplementedException();

    protected override async Task BeginScenarioInternal(CancellationToken cancellationToken)
    {
        (TutorialResult tutorial, LevelResult level) = await TutorialScene(cancellationToken);
        if (tutorial == TutorialResult.Completed)
        {
            cancellationToken.ThrowIfCancellationRequested();
            ProgressManager.Instance.LevelCleared(BattleWave);
            return;
        }
        await WainForRestartTutorialInMainMenu();
        if (level == LevelResult.Lost)
            TutorialRestartedAfterLost?.Invoke();
        else
            TutorialRestartedAfterExit?.Invoke();
    }

    /// <summary>Waits in the town for a click on "Battle", and restarts the tutorial.</summary>
    protected async Task WainForRestartTutorialInMainMenu()
    {
        await WaitUntil(() => Game.Current.Scenes.Active.Name == SceneNames.Menu);
        await WaitUntil(() => !_sceneLoader.IsLoading);
        await WaitForPressOnPlayButtonInMainScene();
        await ShowLoadingScreen();
        RestartThisTutorial();
    }

    /// <summary>Waits for a click on "Battle", which starts no battle then. The slots of the town stay locked.</summary>
    /// <remarks>Points again if the town is loaded anew, as after a change of the window's shape.</remarks>
    protected async Task WaitForPressOnPlayButtonInMainScene()
    {
        bool isLoadedAnew;
        do
        {
            await WaitUntil(() => Game.Current.Scenes.Active.Name == SceneNames.Menu && !_loadingScreen.IsInProcess);
            Game.Current.Log.Info($"disable clickable slots: {LockSlots()}");
            using var source = new CancellationTokenSource();
            await DoWhileSceneLasts(
                () => PointOnButtonAndWaitForClick("Tutorial-Play-Button", "Tutorial-Play-Button-PointingPosition", removeAllListeners: true, source.Token),
                source.Cancel);
            isLoadedAnew = source.IsCancellationRequested;
        }
        while (isLoadedAnew);
    }

    /// <summary>Shows the loading screen, which then stays until the battle has loaded.</summary>
    protected Task ShowLoadingScreen()
    {
        _loadingScreen.Observ(ScreenFader());
        return WaitForSeconds(0.5f);
    }

    /// <summary>Waits for one second of real time. Not cancelled with this run, because the next run loads the battle.</summary>
    protected static Task ScreenFader() => Game.Current.Clock.WaitReal(1);

    private async Task<(TutorialResult Tutorial, LevelResult Level)> TutorialScene(CancellationToken token)
    {
        await _sceneLoader.LoadSceneAsync(GetTutorialSceneName());
        await WaitUntil(() => GetTutorialScene() is not null, token);
        var source = CancellationTokenSource.CreateLinkedTokenSource(token);
        _disposer.Append(source);

        ITutotrialScene scene = GetTutorialScene()!;
        Task<(TutorialResult, LevelResult)> firstToEnd = await Task.WhenAny(WaitExitButtonPressed(scene, source.Token), WaitTutorial(scene, source.Token));
        (TutorialResult, LevelResult) result = await firstToEnd;
        source.Cancel();
        return result;
    }

    private async Task<(TutorialResult Tutorial, LevelResult Level)> WaitExitButtonPressed(ITutotrialScene scene, CancellationToken token)
    {
        var exit = new TaskCompletionSource<(TutorialResult, LevelResult)>();
        scene.ExitButtonAction += () =>
        {
            exit.TrySetResult((TutorialResult.Uncompleted, LevelResult.Unknown));
            ExitFromLevel?.Invoke();
        };
        using (token.Register(() => exit.TrySetCanceled()))
            return await exit.Task;
    }

    /// <summary>Waits for the end of the battle and for the click on "Continue".</summary>
    private async Task<(TutorialResult Tutorial, LevelResult Level)> WaitTutorial(ITutotrialScene scene, CancellationToken token)
    {
        (TutorialResult Tutorial, LevelResult Level) result = default;
        scene.RestartButtonAction = RestartThisTutorial;
        scene.LevelWin = () =>
        {
            result = (TutorialResult.Completed, LevelResult.Win);
            EventManager.OnVictory += Complete;         // called after the handler that pays the reward
            Game.Current.Window.Ending += CompleteOnClosing;
            _disposer.Append(() =>
            {
                EventManager.OnVictory -= Complete;
                Game.Current.Window.Ending -= CompleteOnClosing;
            });
            Game.Current.Log.Raise(nameof(LevelWin), LevelWin);
        };
        scene.LevelLost = () =>
        {
            result = (TutorialResult.Uncompleted, LevelResult.Lost);
            Game.Current.Log.Raise(nameof(LevelLost), LevelLost);
        };
        scene.PauseButtonAction += () => PauseClicked?.Invoke();

        await WaitUntil(() => result.Tutorial != TutorialResult.Unknown, token);
        if (!token.IsCancellationRequested)
            await WaitForContinueButton(isPointedAt: PointOnContinueButton && result.Tutorial != TutorialResult.Completed, token);
        if (!token.IsCancellationRequested)
            Game.Current.Log.Raise(nameof(ContinueButtonClicked), ContinueButtonClicked, result.Level);
        return result;
    }

    /// <summary>Saves a victory if the game closes before its reward is shown.</summary>
    private void CompleteOnClosing(GameWindow window) => Complete();

    /// <summary>Marks the battle as won in the frame in which its reward is paid, so that a save contains both or neither.</summary>
    private void Complete()
    {
        ProgressManager.Instance.LevelCleared(BattleWave);
        IsCompleted = true;
    }

    private async Task WaitForContinueButton(bool isPointedAt, CancellationToken token)
    {
        const string Target = "Tutorial-Continue-Button";
        if (isPointedAt)
        {
            await PointOnButtonAndWaitForClick(Target, "Tutorial-Continue-Button-PointingPosition", removeAllListeners: false, token);
            return;
        }
        if (await WaitUntilTutorialTargetFound<Button>(Target, token) is not { } button)
            return;
        DisableInteractionsForAll();
        await WaitForButtonPressed(button, token);
        RestoreInteractionsForAll();
    }
}
