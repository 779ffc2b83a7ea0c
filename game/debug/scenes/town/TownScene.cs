/// <summary>The real town at wave 6.</summary>
public sealed class TownScene : TownSceneBase
{
    public override IEnumerable<View> Views =>
    [
        View("base"),
        View("town", () => Panels.toTownButton),
        View("turret", () => Menu.turretSlots[1]),
        View("building", () => Panels.toTownButton, () => Menu.buildingSlots[4]),
    ];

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
        Check(Panels.mainMenuPanel.IsActive && !Panels.cannonControlPanel.IsActive && camera.Transform.Position == atBase, "Escape returns to the base.");

        FakeMouse.Click(Panels.toTownButton);
        yield return Wait.Seconds(0.3f);
        FakeMouse.Click(Menu.buildingSlots[4]);
        yield return Wait.Seconds(0.05f);
        Check(!Panels.buildingBrowserPanel.IsActive, "Clicks are ignored while the camera scrolls.");
        Game.Current.Keyboard.Tap(Key.Escape);
        yield return Wait.Seconds(0.4f);
        Check(!MainMenu.SkipClick && camera.HalfHeight == 34 && Panels.toBaseButton.IsActive, "Keys are ignored while the camera scrolls.");
        FakeMouse.Click(Menu.buildingSlots[4]);
        yield return Wait.Seconds(0.4f);
        Check(Panels.buildingBrowserPanel.IsActive && camera.HalfHeight == 15, "A click on a rock zooms in and opens the list of buildings.");
        Game.Current.Keyboard.Tap(Key.Escape);
        yield return Wait.Seconds(0.4f);
        Game.Current.Keyboard.Tap(Key.Escape);
        yield return Wait.Seconds(0.7f);
        Check(Panels.mainMenuPanel.IsActive && camera.Transform.Position == atBase, "Escape returns from the list to the town, and from there to the base.");
    }

    protected override Task Open() => Towns.Open(wave: 6, gold: 500, crystals: 100);
}
