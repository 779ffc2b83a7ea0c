/*
 * Guides the player in the menu scene from the button that opens the wave rewards to the newest
 * unlocked reward. ShowTrack controls the order: OpenTrack waits for the click and returns the
 * parent of the cells, then the window must finish opening, then a cell is chosen, and
 * PointAtEntry shows the hand there. The flow runs only while the scene lasts and is cancelled
 * with it. From the moment the hand is set up, the tutorial counts as completed, though it goes on
 * until the window closes.
 */
namespace Orvane.Duskmere.Tutorial;

/// <summary>Shows the track of wave rewards, and its newest unlocked entry. It counts as completed once the hand points at that.</summary>
public sealed class WaveProgressWindowTutorial : DuskmereTutorialBase
{
    protected override ITutorialScenario GetThisScenario(TutorialCollection collection) => collection.WaveProgressWaindow;

    protected override SimpleTutorialScenarioCache GetTutorialCache(TutorialCache tutorialCache) => tutorialCache.WaveProgressWaindow;

    protected override void InternalDisposeResources() { }

    protected override async Task BeginScenarioInternal(CancellationToken cancellationToken)
    {
        await WaitUntil(() => !_sceneLoader.IsLoading && Game.Current.Scenes.Active.Name == SceneNames.Menu);
        await DoWhileSceneLasts(ShowTrack, CancelTutorial);
    }

    private async Task ShowTrack()
    {
        SceneObject container = await OpenTrack();
        AWindowBase window = container.GetInParents<AWindowBase>()!;
        await WaitUntil(() => window.IsOpened);         // by then the list has moved to the player's place
        Window_WaveProgress_ItemPresenterGroup? cell = null;
        // The cells are searched anew at each check, because their data may show an unlocked entry
        // only later. The last match in child order wins: with two unlocked cells followed by a
        // locked one, it is the second.
        await WaitUntil(() => (cell = container.AllInChildren<Window_WaveProgress_ItemPresenterGroup>().LastOrDefault(cell => cell.Data.IsUnlocked)) is not null);
        await PointAtEntry(cell!, window);
    }

    /// <summary>Returns the parent of the track's cells.</summary>
    private async Task<SceneObject> OpenTrack()
    {
        LockSlots();
        await PointOnButtonAndWaitForClick("tutorial-wave-progress-button", "tutorial-wave-progress-button-position", removeAllListeners: false, default);
        // Blocks input between the click and the appearance of the container, so that the player
        // can't trigger anything else meanwhile.
        DisableInteractionsForAll();
        TutorialTarget container = await WaitUntilTutorialTargetFound("tutorial-wave-progress-items-container");
        RestoreInteractionsForAll();
        UnlockSlots();
        return container.Object;
    }

    private async Task PointAtEntry(Window_WaveProgress_ItemPresenterGroup cell, AWindowBase window)
    {
        const string PositionKey = "tutorial-item-pointer-position";
        TutorialTarget position = TutorialTarget.FirstOrDefaultInChildren(cell.Object, PositionKey) ?? throw new InvalidOperationException($"{cell.Path} lacks {PositionKey}.");
        Area viewport = cell.Object.GetInParents<ScrollView>()!.Viewport;
        // Remembered because the cell's data changes when the cell is reused. The condition below
        // compares against it.
        WaveProgressItem? item = cell.Data.InventoryData;
        // The list can be scrolled, and reuses its cells for other entries. The reward of another entry covers it.
        PointObject(position, target => WindowManager.Utility.IsTopmostWindow(window) && cell.Data.InventoryData == item && viewport.ScreenRect.Contains(target.Get<Area>()!.ScreenRect.Center));
        IsCompleted = true;
        Game.Current.Log.Info("WaveProgressWindowTutorial set as completed but still running...");

        // Closing the window ends the tutorial even if the button was never pressed. The disposer
        // removes the handler, so it doesn't outlive the tutorial.
        window.Closed += Complete;
        _disposer.Append(() => window.Closed -= Complete);
        Button button = cell.Object.GetInChildren<Button>()!;
        await WaitForButtonPressed(button);
        button.IsInteractable = true;
    }

    private void Complete(IWindow window) => CompleteTutorial();
}
