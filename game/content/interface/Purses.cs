/// <summary>The player's gold and crystals, as they are shown.</summary>
public static class Purses
{
    public static Template FlyingIcon => Template.Of("purse/flying-icon", o =>
    {
        o.At(Side.Middle, 0, 0, 56, 56).Add(new Image());
        o.Add(new FlyingCoin());
    });

    /// <summary>Makes an object the two counters in the upper right corner.</summary>
    public static PlayerResources Counters(SceneObject o)
    {
        Stack row = o.Row(12).Named("Purse").At(Side.TopRight, Theme.Edge, 24, 700, 72);
        row.Justify = 1;
        (Image coin, TextValue coins) = Counter(row, Icons.Gold, ResourceColors.Gold);
        (Image crystal, TextValue gems) = Counter(row, Icons.Crystal, ResourceColors.Crystal);
        return o.Add(new PlayerResources
        {
            _canvasGroup = o.Add(new Group()),
            coin = coin, coinsText = coins, coinsSFX = BattleSounds.Coins,
            crystal = crystal, gemsText = gems, gemsSFX = BattleSounds.Gems,
            FlyingIcon = FlyingIcon,
        });
    }

    private static (Image Icon, TextValue Amount) Counter(Stack row, Icon icon, Color color)
    {
        Stack plate = row.Plate(10);
        return (plate.Picture(icon).Sized(42), plate.Object.Add(new TextValue { valueText = plate.Label("", Theme.Number with { Color = color }) }));
    }
}
