/// <summary>Shop of the main building, with tabs for the building, its guns and its extensions.</summary>
public sealed class CommandCenterShopUI : TabbedShopPage
{
    public enum Tabs { Building, Guns, Extensions }

    public static void Build(SceneObject o)
    {
        var frame = new ShopPageFrame(o);
        frame.AddTab("Building", BuildBuildingTab);
        Toggle guns = frame.AddTab("Main Weapon", tab => new MainGunUpgradePanel { AllGuns = tab.ItemList(), ItemInfo = tab.ItemInfo() });
        ShopBadges.AddToControl(guns, "main guns", new MainGunsIndicator());
        frame.AddTab("Extensions", tab => new BaseExtensionsShopUI { AllGuns = tab.ItemList(), ItemInfo = tab.ItemInfo() });
        o.Add(new CommandCenterShopUI { Frame = frame });
    }

    public void Open(Tabs tab) => Open((int)tab);

    protected override void OnCreated()
    {
        base.OnCreated();
        _toggles[0].IsOn = true;
    }

    protected override void OnTabOpened(int index)
    {
        if (index == (int)Tabs.Guns)
            AnalyticsEvents.Shop.click_base_guns_tab_1st();
    }

    protected override void OnClose() => MainMenu.Instance!.CommandCenterPanelXButton();

    private static MainBuildingUpgradePanel BuildBuildingTab(SceneObject tab)
    {
        MainBuildingUpgradePanel panel = null!;
        tab.Part("Main building", o =>
        {
            (Label title, Stack content) = ItemInfoLayout.BuildFrame(o, () => MainMenu.Instance!.CommandCenterPanelXButton());
            Label level = content.Label("", Theme.Strong with { Color = Theme.TextSoft }).Sized(height: 32);
            Label description = content.Label("", Theme.Body, Side.TopLeft);
            description.Wraps = true;
            Stack stats = content.Column(10);
            (Button levelUp, Label price) = content.PriceButton();
            levelUp.Sized(height: ItemInfoLayout.ButtonHeight).WithKey(Key.Enter);
            panel = new MainBuildingUpgradePanel
            {
                titleText = title, levelText = level, descriptionText = description, levelUpButton = levelUp, levelPriceText = price,
                healthDisplay = stats.StatRow(Icons.Armor, "Health"), manaDisplay = stats.StatRow(Icons.Mana, "Mana", Color.White),
                levelUpSFX = ShopSounds.MainBuildingUpgraded,
            };
        });
        return panel;
    }
}
