namespace Orvane.Duskmere.Tutorial;

/// <summary>Leads the player through a purchase in the town: a slot, a card of the list that it opens, the button that buys.</summary>
public abstract class PurchaseTutorial : DuskmereTutorialBase
{
    /// <summary>Diameter of the hole around a slot, as a share of the screen's width.</summary>
    private const float SlotCutoutSize = 0.1f;

    protected static ProgressManager Progress => ProgressManager.Instance;

    /// <summary>Loads the town if the player is elsewhere, and waits until it can be seen.</summary>
    protected async Task ShowTown()
    {
        if (Game.Current.Scenes.Active.Name != SceneNames.Menu)
            await _sceneLoader.LoadSceneAsync(SceneNames.Menu);
        await WaitWhile(() => _loadingScreen.IsInProcess);
    }

    /// <summary>Points at a slot and waits until it is selected, while everything else is locked. The other slots stay locked.</summary>
    /// <param name="slot">The slot.</param>
    /// <param name="isSelected">Returns true once the slot is selected.</param>
    /// <param name="cutoutDelay">Seconds of game time between the hand and the dimming.</param>
    protected async Task PointOnSlotAndWaitForSelection(IClickableSlot slot, Func<bool> isSelected, float cutoutDelay)
    {
        var target = (Component)slot;
        DisableInteractionsForAll();
        LockSlots();
        PointObject(target);
        await WaitForSeconds(cutoutDelay);
        CutoutObject(target, SlotCutoutSize);
        slot.IsEnabled = true;
        await WaitUntil(isSelected);
        slot.IsEnabled = false;
        HideCutout();
        HidePointer();
        RestoreInteractionsForAll();
    }

    /// <summary>Points at a card of an open list and waits for a click on it. The list cannot be scrolled meanwhile.</summary>
    /// <param name="list">Key of the list.</param>
    /// <param name="isWanted">Returns true for the card.</param>
    /// <param name="pointingPosition">Key of the position to point at, in the card.</param>
    protected async Task PointOnCardAndWaitForClick<TCard>(string list, Func<TCard, bool> isWanted, string pointingPosition) where TCard : Component
    {
        SceneObject panel = (await WaitUntilTutorialTargetFound(list)).Object;
        ScrollView scroll = panel.GetInChildren<ScrollView>()!;
        Routine keeper = scroll.StartRoutine(KeepAtStart(scroll));
        _disposer.Append(keeper.Stop);

        SceneObject card = panel.AllInChildren<TCard>().First(isWanted).Object;
        TutorialTarget target = TutorialTarget.FirstOrDefaultInChildren(card, pointingPosition) ?? throw new InvalidOperationException($"{card.Path} lacks {pointingPosition}.");
        await PointOnButtonAndWaitForClick(card.GetInChildren<Button>()!, target.Object, removeAllListeners: false, default);
        keeper.Stop();
    }

    /// <summary>Points at the button that buys or equips the chosen item, and waits for a click on it.</summary>
    /// <param name="isDone">Returns true if the player has pressed it before the hand could point at it.</param>
    protected Task PointOnPurchaseAndWaitForClick(Func<bool> isDone) => isDone()
        ? Task.CompletedTask
        : PointOnButtonAndWaitForClick("Tutorial-Cannon-Buy", "Tutorial-Cannon-Buy-Pointer", removeAllListeners: false, default);

    private static IEnumerator<Wait> KeepAtStart(ScrollView scroll)
    {
        while (true)
        {
            scroll.Offset = 0;
            yield return Wait.NextFrame;
        }
    }
}
