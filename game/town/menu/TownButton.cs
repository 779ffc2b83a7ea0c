/// <summary>Button that switches between base and town.</summary>
public sealed class TownButton : Component
{
    /// <summary>True: shows the town. False: shows the base.</summary>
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
