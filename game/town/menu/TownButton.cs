/// <summary>Button that leads from the base to the town, or back.</summary>
public sealed class TownButton : Component
{
    /// <summary>True: to the town. False: back to the base.</summary>
    public required bool toTown { get; init; }

    public void Clicked()
    {
        MainMenuPanels panels = MainMenuPanels.Instance!;
        panels.ShowTownUI(toTown);
        panels.ShowMainMenuUI(!toTown);
        if (toTown)
            MainMenu.Instance!.ScrollToTown();
        else
            MainMenu.Instance!.ScrollToMain();
    }

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += Clicked;
}
