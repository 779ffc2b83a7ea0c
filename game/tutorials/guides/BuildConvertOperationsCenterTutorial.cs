namespace Orvane.Duskmere.Tutorial;

/// <summary>The player finds the town beside the base, and places the first building there.</summary>
public sealed class BuildConvertOperationsCenterTutorial : PurchaseTutorial
{
    private const int BuildingId = 0, BuildingTargetLevel = 1;

    protected override ITutorialScenario GetThisScenario(TutorialCollection collection) => collection.BuildConvertOperationsCenter;

    protected override SimpleTutorialScenarioCache GetTutorialCache(TutorialCache tutorialCache) => tutorialCache.BuildConvertOperationsCenter;

    protected override void InternalDisposeResources() { }

    protected override async Task BeginScenarioInternal(CancellationToken cancellationToken)
    {
        if (IsOperationCenterBuilt())
            return;
        await ShowTown();
        await DoWhileSceneLasts(BuildOperationCenter, CancelTutorial);
    }

    private static bool IsOperationCenterBuilt() => Progress.GetBuildingLevel(BuildingId) >= BuildingTargetLevel;

    private async Task BuildOperationCenter()
    {
        BuildingSlot center = await WaitUntilTutorialTargetFound<BuildingSlot>("Tutorial-BuildingSlot-Center");
        if (MainMenu.Instance!.buildingSlots.Prepend(center).FirstOrDefault(slot => !slot.Occupied) is not { } slot)
            return;

        LockSlots();
        await PointOnButtonAndWaitForClick("Tutorial-ToTownButton", "Tutorial-ToTownButton-PointerPosition", removeAllListeners: false, default);
        AnalyticsEvents.Tutorial.BuildConvertOperationsCenterTutorial.TownButtonClicked();

        await PointOnSlotAndWaitForSelection(slot, () => MainMenu.Instance!.BuildingFlows.selectedBuildingSlot == slot, cutoutDelay: 0.6f);
        AnalyticsEvents.Tutorial.BuildConvertOperationsCenterTutorial.BuildingSlotSelected();

        await PointOnCardAndWaitForClick<MainGunListItemPresenter>("Tutorial-BuildingsScroll", card => card.Item!.Id == BuildingId, "Tutorial-ButtonPointerPosition");
        AnalyticsEvents.Tutorial.BuildConvertOperationsCenterTutorial.BuildingListItemSelected();
        await PointOnPurchaseAndWaitForClick(IsOperationCenterBuilt);
        AnalyticsEvents.Tutorial.BuildConvertOperationsCenterTutorial.BuildingBought();
    }
}
