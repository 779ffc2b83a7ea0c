using System.Globalization;

/// <summary>Tab for upgrading the main building, which is never locked.</summary>
public sealed class MainBuildingUpgradePanel : ShopUITabRootBase
{
    public required Label titleText { get; init; }
    public required Label levelText { get; init; }
    public required Label levelPriceText { get; init; }
    public required Label descriptionText { get; init; }
    public required StatDisplay healthDisplay { get; init; }
    public required StatDisplay manaDisplay { get; init; }
    public required Button levelUpButton { get; init; }
    public required AudioEvent levelUpSFX { get; init; }

    public override bool RootPanelOpened => Object.IsActive;

    public override void Back() => Close();

    public void SetInfo(ShopMainBuilding mainBuilding, int level)
    {
        titleText.Text = mainBuilding.ItemName;
        healthDisplay.SetValues(mainBuilding.MaxHealth(level), mainBuilding.MaxHealth(level + 1));
        manaDisplay.SetValues(mainBuilding.MaxMana(level), mainBuilding.MaxMana(level + 1));
        levelText.Text = $"Level {level.ToString("F0", CultureInfo.InvariantCulture)}";
        levelPriceText.Text = $"Level Up\n<sprite=0>{FormattingNumbers.FormatCompactExtended(mainBuilding.LevelPrice(level)).DisplayValue}";
        levelUpButton.SetPrice(CurrencyType.Gold, mainBuilding.LevelPrice(level));
        descriptionText.Text = mainBuilding.Description;
        levelUpButton.Object.SetActive(true);
    }

    public void LevelUpButton()
    {
        if (!MainMenu.Instance!.LevelUpMainBuilding())
            return;
        ShowMainBuilding();
        levelUpSFX.Play();
    }

    protected override void OnCreated() => levelUpButton.Clicked += LevelUpButton;

    protected override void OnShown() => ShowMainBuilding();

    private void ShowMainBuilding() => SetInfo(ProgressManager.MainBuilding, ProgressManager.Instance.GetMainBuildingLevel());
}
