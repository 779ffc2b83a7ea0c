namespace Orvane.Duskmere.Tutorial;

/// <summary>Leads from the town to the first battle on the Moon. A press on anything else only dims the screen around the right thing, once for each step.</summary>
public sealed class ConquerModeTutorial : DuskmereTutorialBase
{
    private const int TargetWave = 10;

    /// <summary>Seconds of game time before each step in the town.</summary>
    private const float StepDelay = 0.25f;

    /// <summary>Diameters of the holes around the Moon and the zone, as shares of the screen's width.</summary>
    private const float MoonCutoutSize = 0.35f, ZoneCutoutSize = 0.2f;

    /// <summary>True if the zone is neither locked nor won.</summary>
    private static bool IsTargetOpen => ProgressManager.Instance.PrefabsProvider.Planets.Single(planet => planet.SceneName == SceneNames.Moon)
        .Zones.Any(zone => zone is { RequiredWave: TargetWave, IsUnlocked: true, IsCompleted: false });

    protected override ITutorialScenario GetThisScenario(TutorialCollection collection) => collection.ConquerMode;

    protected override SimpleTutorialScenarioCache GetTutorialCache(TutorialCache tutorialCache) => tutorialCache.ConquerMode;

    protected override void InternalDisposeResources() { }

    protected override async Task BeginScenarioInternal(CancellationToken cancellationToken)
    {
        if (!IsTargetOpen)
            return;
        await WaitForScene(SceneNames.Menu);
        await WaitWhile(() => _loadingScreen.IsInProcess);         // behind it, the town's slots are created
        await DoWhileSceneLasts(LeaveTown, CancelTutorial);
        await TravelToMoon();
        await WaitForMoon();
        await DoWhileSceneLasts(OpenZone, CancelTutorial);
        await StartBattle();
    }

    private static void Log(params ReadOnlySpan<string> messages)
    {
        foreach (string message in messages)
            Game.Current.Log.Info($"--- ConquerModeTutorial: {message}");
    }

    private async Task LeaveTown()
    {
        LockSlots();
        if (TutorialTarget.FirstOrDefault("TownBuildingsPanel") is not null)
            await PressInTown("BackButton", "BackButton-pointer-position");
        if (TutorialTarget.FirstOrDefault("ToBaseButton") is not null)
            await PressInTown("ToBaseButton", "ToBaseButton-pointer-position");
        Log("waiting Conquer button click");
        await PressInTown("World Map", "World Map-ipointer-position");
    }

    private async Task PressInTown(string button, string pointingPosition)
    {
        DisableInteractionsForAll();            // before the delay, or the player could open a window whose buttons this step then locks
        await WaitForSeconds(StepDelay);
        await PointOnButtonAndWaitForClick(button, pointingPosition, removeAllListeners: false, default);
    }

    private async Task TravelToMoon()
    {
        Log($"{SceneNames.Worlds} loading...");
        await WaitForScene(SceneNames.Worlds);
        Log($"{SceneNames.Worlds} loaded");
        PointerClickHandler deselector = await WaitUntilTutorialTargetFound<PointerClickHandler>("deselector");
        Log("deselector found");
        SceneObject environment = (await WaitUntilTutorialTargetFound("environment")).Object;
        Log("environment found");
        PlanetView moon = await WaitUntilTutorialTargetFound<PlanetView>("planet-moon");
        Log("planetMoon found");

        Action hint = HintOnce(moon, MoonCutoutSize, "CutoutMoonIfNot");
        Redirect(deselector.Clicked, action => deselector.Clicked = action, () => hint());
        foreach (PlanetView planet in environment.AllInChildren<PlanetView>().Where(planet => planet != moon))
            Redirect(planet.Clicked, action => planet.Clicked = action, () => hint());
        DisableInteractionsForAll();
        RedirectButtons(() => hint());
        Log("planets click handler added", "disabled interactions for ui", "all buttons found", "all UI buttons handlers added");

        bool isClicked = false;
        moon.Clicked += _ => isClicked = true;
        PointObject(moon);
        Log("Moon pointed", "waiting for moon clicked...");
        await WaitUntil(() => isClicked);
        HideCutout();
        HidePointer();
        Log("moon clicked", "moon pointer hided");
        await Task.Yield();

        // The button of the panel raises Clicked of the planet, as a second click on the planet does.
        isClicked = false;
        TutorialTarget travel = await WaitUntilTutorialTargetFound("planet-ui-tutorial-Button-pointer-position");
        hint = HintOnce(travel);
        PointObject(travel);
        Log("moonUI found", "moon play button found", "playButtonPointer pointed", "waiting for playButtonPointer clicked...");
        // Of a double click, the second may have come before this step.
        await WaitUntil(() => isClicked || _sceneLoader.IsLoading);
        HideCutout();
        HidePointer();
        Log("playButtonPointer clicked", "playButtonPointer Pointer hided", "playButtonPointer Cutout hided", $"waiting for {SceneNames.Moon} loaded...");
    }

    private async Task WaitForMoon()
    {
        await WaitUntil(() => !_sceneLoader.IsLoading && Game.Current.Scenes.Active.Name != SceneNames.Worlds);
        if (Game.Current.Scenes.Active.Name != SceneNames.Moon)
            throw new OperationCanceledException("The player has not travelled to the Moon.");
    }

    private async Task OpenZone()
    {
        Log($"{SceneNames.Moon} loaded...", $"DisableInteractionsForAll on {SceneNames.Moon} scene");
        DisableInteractionsForAll();
        SceneObject targetObject = (await WaitUntilTutorialTargetFound("tutorial-target-level-10")).Object;
        Log("targetLevelObject found");
        MultitouchHandler ground = await WaitUntilTutorialTargetFound<MultitouchHandler>("multi-touch-handler");
        Log("ground found");
        FullMap map = await WaitUntilTutorialTargetFound<FullMap>("Map");
        Log("map found");
        MapZone target = targetObject.GetInChildren<MapZone>()!;

        Action hint = HintOnce(target, ZoneCutoutSize, "CutoutTargetLevelIfNot");
        foreach (MapZone zone in map.Zones.Where(zone => zone != target))
            Redirect(zone.Clicked, action => zone.Clicked = action, hint);
        Redirect(ground.Clicked, action => ground.Clicked = action, hint);
        Redirect(ground.OnFingerAdded, action => ground.OnFingerAdded = action, hint);
        Redirect(ground.OnFingerRemoved, action => ground.OnFingerRemoved = action, hint);
        LockWheel(ground.Object.Get<DragHandler>()!);
        RedirectButtons(hint);
        Log("targetLevel found", "ground and level handlers added", "all buttonsInMap found", "buttonsInMap handlers added");

        bool isClicked = false;
        target.Clicked += _ => isClicked = true;
        PointObject(target);
        Log("targetLevel pointed", "waiting for targetLevel clicked;..");
        await WaitUntil(() => isClicked);
        HideCutout();
        HidePointer();
        Log("targetLevel clicked");
    }

    private async Task StartBattle()
    {
        Button battle = await WaitUntilTutorialTargetFound<Button>("to-battle-button");
        TutorialTarget pointingPosition = await WaitUntilTutorialTargetFound("to-battle-button-pointer-position");
        TutorialTarget resources = await WaitUntilTutorialTargetFound("ResourcesRoot");
        DisableInteractionsForAll();
        AWindowBase window = battle.Object.GetInParents<AWindowBase>()!;
        window.CloseRequested += KeepOpen;
        _disposer.Append(() => window.CloseRequested -= KeepOpen);
        await WaitUntil(() => window.IsOpened);

        Action hint = HintOnce(pointingPosition);
        RedirectButtons(hint, except: battle);
        Redirect(window.Object, hint);
        Redirect(resources.Object, hint);
        PointObject(pointingPosition);
        await WaitForButtonPressed(battle);
        HideCutout();
        HidePointer();
    }

    private static void KeepOpen(AWindowBase.RequestEventArgs args) => args.DisallowAction();

    private Task WaitForScene(string scene) => WaitUntil(() => !_sceneLoader.IsLoading && Game.Current.Scenes.Active.Name == scene);

    /// <summary>Returns an action that dims the screen around an object when it is first called.</summary>
    private Action HintOnce(EngineObject target, float? size = null, string? name = null)
    {
        bool isShown = false;
        return () =>
        {
            if (name is not null)
                Log(name);
            if (isShown)
                return;
            isShown = true;
            CutoutObject(target, size);
        };
    }

    /// <summary>Replaces an object's action by the hint until the tutorial ends.</summary>
    private void Redirect<T>(Action<T>? action, Action<Action<T>?> set, Action hint)
    {
        set(_ => hint());
        _disposer.Append(() => set(action));
    }

    private void RedirectButtons(Action hint, Button? except = null)
    {
        foreach (Button button in TransformExtensions.FindInterfacesOfType<Button>().Where(button => button != except))
            Redirect(button.Object, hint);
    }

    /// <summary>Calls the hint when the object is pressed, until the tutorial ends.</summary>
    private void Redirect(SceneObject target, Action hint)
    {
        PointerDownHandler handler = target.Get<PointerDownHandler>() ?? target.Add(new PointerDownHandler());
        handler.Down = hint;
        _disposer.Append(() => handler.Down = null);
    }

    private void LockWheel(DragHandler drag)
    {
        drag.IsEnabled = false;
        _disposer.Append(() => drag.IsEnabled = true);
    }

    public sealed class PointerDownHandler : Component, IPointerDown
    {
        public Action? Down { get; set; }

        public void OnPointerDown(PointerEvent pointer) => Down?.Invoke();
    }
}
