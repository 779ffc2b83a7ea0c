/// <summary>Builds the panel that shows one item.</summary>
public static class ItemInfoLayout
{
    public const float ButtonHeight = 116;

    private const float HeaderHeight = 92;

    /// <summary>Builds the panel. Its width is that of the object, its height that of the content.</summary>
    public static void Build(SceneObject o) => Build(o, showIcon: false);

    /// <inheritdoc cref="Build(SceneObject)"/>
    /// <param name="o">The panel.</param>
    /// <param name="showIcon">True: shows the item's picture beside its name.</param>
    public static void Build(SceneObject o, bool showIcon)
    {
        ShopItemInfoUI info = null!;
        (Label title, Stack content) = BuildFrame(o, () => info.ClickClose());
        Image border = title.Object.Parent!.Panel(Theme.Inset).At(Side.TopLeft, PanelWidgets.Pad, 22, 72, 72);
        Image icon = border.Group("Icon").Fill(6, 6, 6, 6).Add(new Image());
        if (showIcon)
            title.Wide(Side.Top, 28, 60, PanelWidgets.Pad + 88, 112);

        Label level = content.Label("", Theme.Strong with { Color = Theme.TextSoft }).Sized(height: 32);
        Label description = content.Label("", Theme.Body, Side.TopLeft);
        description.Wraps = true;
        Stack stats = content.Column(4);
        Stack buttons = content.Row().Sized(height: ButtonHeight);

        (Button locked, Label lockedPrice, Label reason) = buttons.LockedButton();
        locked.Sized(grow: 1);
        (Button purchase, Label price) = AddButton(buttons, "");
        (Button upgrade, Label levelPrice) = AddButton(buttons, "");
        Image maxLevel = AddPlate(buttons, "Max Level", Theme.TextSoft);
        (Button equip, Label equipText) = AddButton(buttons, "Equip");
        (Button deequip, _) = AddButton(buttons, "Unequip", ButtonStyle.Secondary);
        (Button boost, _) = AddButton(buttons, "Boost", ButtonStyle.Secondary);
        Image timer = AddPlate(buttons, "", Theme.Growth);
        (Button payBoost, Label boostPrice) = AddButton(buttons, "", currency: CurrencyType.Crystal);
        (Button watch, Label watchText) = AddButton(buttons, "Activate\n<sprite=0> Free");
        watchText.Pictures = [Icons.Film];
        (Button collect, _) = AddButton(buttons, "Collect");
        (Button lockedCollect, _) = AddButton(buttons, "Collect");
        lockedCollect.IsInteractable = false;
        upgrade.WithKey(Key.Enter);
        purchase.WithKey(Key.Enter).WithTutorialTarget("Tutorial-Cannon-Buy", "Tutorial-Cannon-Buy-Pointer");
        equip.WithKey(Key.Enter).WithTutorialTarget("Tutorial-Cannon-Buy", "Tutorial-Cannon-Buy-Pointer");

        info = o.Add(new ShopItemInfoUI
        {
            titleText = title, levelText = level, descriptionText = description, statsHolder = stats.Object,
            titleIconBorder = border.Object, titleIcon = icon, showIconInTitle = showIcon,
            lockedPurchase = locked, lockedPurchasePriceText = lockedPrice, lockedLabel = reason,
            purchase = purchase, purchasePriceText = price, purchaseSFX = ShopSounds.Purchased,
            upgrade = upgrade, levelPriceText = levelPrice, maxLevel = maxLevel.Object, upgradeSFX = ShopSounds.Upgraded,
            equip = equip, equipText = equipText, equipSFX = ShopSounds.Equipped, deequip = deequip, deequipSFX = ShopSounds.Unequipped,
            boostSFX = ShopSounds.Boosted,
            Booster = o.Add(new ItemBooster
            {
                boost = boost, boostTimerPanel = timer.Object, boostTimer = timer.Object.GetInChildren<Label>()!,
                activateBoostCurrency = payBoost, activateBoostCurrencyLabel = boostPrice, activateBoostAd = watch,
            }),
            collect = collect, lockedCollect = lockedCollect, FlyFrom = collect.Group("FlyFrom").At(Side.Middle, 0, 0, 40, 40),
        });
    }

    /// <summary>Adds a title with a close button and a column for the content, which sets the panel's height.</summary>
    public static (Label Title, Stack Content) BuildFrame(SceneObject o, Action close)
    {
        Area area = o.Get<Area>()!;
        area.FitsContent = true;
        area.SizeDelta = area.SizeDelta with { Y = 0 };
        o.Add(new Stack { IsColumn = true });
        Label title = o.Group("Header").Sized(height: HeaderHeight).TitleBar("", close);
        Stack content = o.Column();
        content.Pad = new Vector2(PanelWidgets.Pad, 0);
        o.Group("Margin").Sized(height: PanelWidgets.Pad);
        return (title, content);
    }

    private static (Button Button, Label Text) AddButton(Stack buttons, string text, ButtonStyle style = ButtonStyle.Primary, CurrencyType currency = CurrencyType.Gold)
    {
        (Button button, Label label) = buttons.PriceButton(currency);
        button.Sized(grow: 1).Style = style;
        label.Text = text;
        return (button, label);
    }

    private static Image AddPlate(Stack buttons, string text, Color color)
    {
        Image plate = buttons.Panel(Theme.Inset).Sized(grow: 1);
        plate.Label(text, Theme.Strong with { Color = color }, Side.Middle).Fill();
        return plate;
    }
}
