/// <summary>The real town at wave 6, with keys that change the progress: see <see cref="TownKeys"/>.</summary>
public class TownScene : DeveloperScene
{
    private const float BetweenClicks = 0.8f;

    private Task _opening = null!;

    public override IEnumerable<View> Views =>
    [
        new("base", 2),
        new("town", 3, () => Then(() => FakeMouse.Click(Panels.toTownButton))),
        new("turret", 3, () => Then(() => FakeMouse.Click(Menu.turretSlots[1]))),
        new("building", 4, () => Then(() =>
        {
            FakeMouse.Click(Panels.toTownButton);
            Game.Current.Tweens.Call(Menu, 1, () => FakeMouse.Click(Menu.buildingSlots[4]));
        })),
    ];

    protected static MainMenu Menu => MainMenu.Instance!;

    protected static MainMenuPanels Panels => MainMenuPanels.Instance!;

    protected bool IsOpen => _opening is { IsCompleted: true };

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Until(() => IsOpen);
        Camera camera = Camera.Main!;
        Vector3 atBase = camera.Transform.Position;

        FakeMouse.Click(Menu.turretSlots[1]);
        yield return Wait.Seconds(0.4f);
        Check(Panels.cannonBrowserPanel.IsActive && camera.HalfHeight == 20, "A click on an empty slot zooms in and opens the weapon list.");
        Game.Current.Keyboard.Tap(Key.Escape);
        yield return Wait.Seconds(0.4f);
        Check(Panels.mainMenuPanel.IsActive && !Panels.cannonControlPanel.IsActive && camera.Transform.Position == atBase, "Escape leads back to the base.");

        FakeMouse.Click(Panels.toTownButton);
        yield return Wait.Seconds(0.3f);
        FakeMouse.Click(Menu.buildingSlots[4]);
        Game.Current.Keyboard.Tap(Key.Escape);
        yield return Wait.Seconds(0.4f);
        Check(MainMenu.SkipClick == false && camera.HalfHeight == 34 && Panels.toBaseButton.IsActive, "Clicks and keys are ignored while the camera scrolls.");
        FakeMouse.Click(Menu.buildingSlots[4]);
        yield return Wait.Seconds(0.4f);
        Check(Panels.buildingBrowserPanel.IsActive && camera.HalfHeight == 15, "A click on a rock zooms in and opens the list of buildings.");
        Game.Current.Keyboard.Tap(Key.Escape);
        yield return Wait.Seconds(0.4f);
        Game.Current.Keyboard.Tap(Key.Escape);
        yield return Wait.Seconds(0.7f);
        Check(Panels.mainMenuPanel.IsActive && camera.Transform.Position == atBase, "Escape leads from the list to the town, and from there to the base.");
    }

    protected override void Build(Scene scene)
    {
        TownKeys keys = ManagersStarter.All.Instantiate().Add(new TownKeys());
        Game.Current.Tweens.Call(keys, 0, () => _opening = Open());
    }

    protected virtual Task Open() => Towns.Open(wave: 6, gold: 500, crystals: 100);

    /// <summary>A view that clicks on one thing after the other.</summary>
    protected View View(string name, params Func<EngineObject>[] clicks) => new(name, 3 + (clicks.Length * BetweenClicks), () => Then(() =>
    {
        for (int i = 0; i < clicks.Length; i++)
        {
            Func<EngineObject> target = clicks[i];
            Game.Current.Tweens.Call(Menu, i * BetweenClicks, () => FakeMouse.Click(target()));
        }
    }));

    /// <summary>Does something once the town is open.</summary>
    protected void Then(Action action) => DoThen(action).Forget();

    private async Task DoThen(Action action)
    {
        while (_opening is null)
            await Task.Yield();
        await _opening;
        action();
    }
}
