namespace Orvane.Duskmere.Tutorial;

/// <summary>The first turret is bought in the town, and used in a scripted battle. Victory leads from wave 2 to wave 3.</summary>
public sealed class BuyWeaponTutorial : PurchaseTutorial
{
    private const int WeaponId = 0, SlotId = 0;

    /// <summary>Seconds of game time in which the player sees the bought turret.</summary>
    private const float TimeToSeeTurret = 1;

    protected override int BattleWave => 2;

    protected override ITutorialScenario GetThisScenario(TutorialCollection collection) => collection.BuyWeaponTutorial;

    protected override SimpleTutorialScenarioCache GetTutorialCache(TutorialCache tutorialCache) => tutorialCache.BuyWeaponTutorial;

    protected override ITutotrialScene? GetTutorialScene() => TutorialLevel.Instance;

    protected override string GetTutorialSceneName() => SceneNames.SecondTutorialBattle;

    protected override void InternalDisposeResources() { }

    protected override async Task BeginScenarioInternal(CancellationToken cancellationToken)
    {
        bool isWeaponBoughtInThisTutorialRun = !IsWeaponBoughtAndEquipped();
        if (isWeaponBoughtInThisTutorialRun)
        {
            await ShowTown();
            await DoWhileSceneLasts(BuyWeapon, CancelTutorial);
        }
        if (!ExtraArgs.ContainsKey(RestartArgument))
        {
            await WaitForPressOnPlayButtonInMainScene();
            await ShowLoadingScreen();
            if (isWeaponBoughtInThisTutorialRun)
                AnalyticsEvents.Tutorial.BuyWeapon.LevelStarted();
        }
        if (!IsWeaponBoughtAndEquipped() && TransformExtensions.FindInterfacesOfType<BattleButton>().FirstOrDefault() is { } battle)
        {
            battle.Play();
            CompleteTutorial();
            return;
        }
        await base.BeginScenarioInternal(cancellationToken);
    }

    private static bool IsWeaponBought() => Progress.IsWeaponUnlocked(WeaponId);

    private static bool IsWeaponEquipped() => Progress.IsWeaponEquipped(WeaponId);

    private static bool IsWeaponBoughtAndEquipped() => IsWeaponBought() && IsWeaponEquipped();

    /// <summary>Leads through the purchase, or does nothing if the slot holds another turret.</summary>
    private async Task BuyWeapon()
    {
        MenuTurretSlot? slot = null;
        await WaitUntil(() => (slot = FindSlot()) is not null);
        if (slot!.Occupied())
            return;
        TurretFlows flows = MainMenu.Instance!.TurretFlows;
        await PointOnSlotAndWaitForSelection(slot, () => flows.selectedSlot == slot, cutoutDelay: 0);
        AnalyticsEvents.Tutorial.BuyWeapon.WeaponSlotSelected();
        await PointOnCardAndWaitForClick<CannonBrowserElement>("Tutorial-WeaponScroll", card => card.WeaponID() == WeaponId, "Tutorial-WeaponScroll-ButtonPointerPosition");
        AnalyticsEvents.Tutorial.BuyWeapon.WeaponListItemSelected();
        await PointOnPurchaseAndWaitForClick(IsWeaponBoughtAndEquipped);
        AnalyticsEvents.Tutorial.BuyWeapon.WeaponBought();

        // The turret's panel hides the battle button.
        DisableInteractionsForAll();
        await WaitForSeconds(TimeToSeeTurret);
        flows.ControlPanelBackButton();
        RestoreInteractionsForAll();
    }

    private static MenuTurretSlot? FindSlot() => TutorialTarget.Targets
        .Where(target => target.Key == "Tutorial-WeaponMenuSlot").Select(target => target.Object.Get<MenuTurretSlot>()).FirstOrDefault(slot => slot?.SlotID() == SlotId);
}
