/// <summary>Counters of gold and crystals.</summary>
public static class MoneyCounters
{
    /// <summary>Min widths of the amounts, so that the size stays the same when 1.82k becomes 2.5k, or 100 becomes 99.</summary>
    private const float GoldWidth = 76, CrystalWidth = 52;

    private const int MenuSortingOrder = 1500;

    /// <summary>Nearly opaque, because the base's solar panels stand behind the counters.</summary>
    private static readonly BoxStyle s_plate = Theme.Plate with { Top = Color.Rgb(0x14233A, 0.97f), Bottom = Color.Rgb(0x0D1727, 0.97f) };

    public static Template FlyingIcon => Template.Of("purse/flying-icon", o =>
    {
        o.At(Side.Middle, 0, 0, 56, 56).Add(new Image());
        o.Add(new FlyingCoin());
    });

    /// <summary>Builds both counters in the upper right corner.</summary>
    /// <param name="o">Object for the counters.</param>
    /// <param name="hasShop">True: adds a plus button that opens the crystal shop.</param>
    public static PlayerResources Counters(SceneObject o, bool hasShop = false)
    {
        Stack row = o.Row(12).Named("Purse").At(Side.TopRight, Theme.Edge, 24, 700, 72);
        row.Justify = 1;
        (Image coin, TextValue coins) = Counter(row, Icons.Gold, ResourceColors.Gold);
        coins.valueText.Sized(GoldWidth);
        (Image crystal, TextValue gems) = Counter(row, Icons.Crystal, ResourceColors.Crystal);
        gems.valueText.Sized(CrystalWidth);
        Button? plus = null;
        if (hasShop)
        {
            // The group keeps its space while the button is hidden.
            plus = row.Group("Shop").Sized(72).Button(Icons.Plus, buttonStyle: ButtonStyle.Primary).Named("Plus");
            plus.Object.Add(new DonateOpenButton { _plusButton = plus });
        }
        return o.Add(new PlayerResources
        {
            _canvasGroup = o.Add(new Group()),
            coin = coin, coinsText = coins, coinsSFX = BattleSounds.Coins,
            crystal = crystal, gemsText = gems, gemsSFX = BattleSounds.Gems,
            FlyingIcon = FlyingIcon,
            PlusButton = plus,
        });
    }

    /// <summary>Builds the counters of a menu, with a button for the crystal shop. They are drawn above some of the windows.</summary>
    public static MenuPanel MenuCounters(SceneObject o)
    {
        o.Add(new Canvas { OverridesSorting = true, SortingLayer = "UI", SortingOrder = MenuSortingOrder });
        Counters(o, hasShop: true);
        o.AddClickSounds();
        return o.Add(new MenuPanel());
    }

    private static (Image Icon, TextValue Amount) Counter(Stack row, Icon icon, Color color)
    {
        Stack plate = row.Plate(10, s_plate);
        return (plate.Picture(icon).Sized(42), plate.Object.Add(new TextValue { valueText = plate.Label("", Theme.Number with { Color = color }, Side.Middle) }));
    }
}
