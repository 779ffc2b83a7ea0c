/// <summary>Opens and closes the main building's shop, and sells levels of the building and of skills, and gold.</summary>
public sealed class CommandCenterFlows : Component
{
    private const float SoundFade = 0.3f;

    /// <summary>Plays when the main building is selected.</summary>
    public required AudioEvent baseSelectSFX { get; init; }

    private Voice _mainBaseSelectionSfx;

    private static MainMenuPanels Panels => MainMenuPanels.Instance!;

    private MainMenu Menu => field ??= Object.Get<MainMenu>()!;

    public void ShowCommandCenterPanel()
    {
        Panels.OpenMainBuildingPanel();
        FadeMainBuildingSfx();
        _mainBaseSelectionSfx = baseSelectSFX.Play();
    }

    public void CommandCenterPanelXButton()
    {
        FadeMainBuildingSfx();
        Panels.ShowCommandCenterUI(false);
        Panels.ShowMainMenuUI(true);
        Menu.TownCamera.ZoomBack(town: false);
    }

    public void FadeMainBuildingSfx()
    {
        Voice sound = _mainBaseSelectionSfx;
        if (sound.IsPlaying)
            sound.TweenVolume(this, 0, SoundFade).Then(sound.Stop);
        _mainBaseSelectionSfx = default;
    }

    /// <summary>Buys the next level of the main building. Returns false without enough gold.</summary>
    public bool LevelUpMainBuilding()
    {
        if (!TownPurchases.LevelMainBuilding())
            return false;
        int level = ProgressManager.Instance.GetMainBuildingLevel();
        Template model = PlayerBase.ModelForLevel(level);
        if (model != PlayerBase.ModelForLevel(level - 1))
            Menu.mainBuilding.SetBuilding(model);
        Menu.mainBuilding.BuildingLeveled(level);
        return true;
    }

    /// <summary>Buys the next level of a skill. Returns false without enough gold.</summary>
    public bool LevelUpSkill(int id) => TownPurchases.LevelSkill(id);

    /// <summary>Buys gold. Returns false without enough crystals. The caller then informs the player.</summary>
    public static bool PurchaseCoinsForCrystals(int coins, int crystals)
    {
        PlayerResources purse = PlayerResources.Instance!;
        if (!purse.SpendCrystals(crystals))
            return false;
        purse.AddCoins(coins, playSound: true);
        return true;
    }
}
