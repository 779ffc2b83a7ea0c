/// <summary>The parts that the town's panels are made of.</summary>
public sealed class PanelPiecesScene : DeveloperScene
{
    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene);
        scene.Add("Panels", o =>
        {
            o.Add(new Canvas());
            o.SidePanel("Item", BuildItem).SetActive(true);
            SceneObject list = o.SidePanel("List", BuildList).At(Side.Left, 20, -20, 860, 850);
            list.SetActive(true);
        });
    }

    private static void BuildItem(SceneObject o)
    {
        o.TitleBar("Triple Machine Gun", () => { });
        o.Label("Level 3", Theme.Strong with { Color = Theme.TextSoft }).Wide(Side.Top, 96, 40, PanelWidgets.Pad);
        Stack rows = o.Column(10).Wide(Side.Top, 300, 280, PanelWidgets.Pad, PanelWidgets.Pad);
        foreach ((StatType type, string value, string gain) in new[] { (StatType.Damage, "48", "+6"), (StatType.ManaRegen, "0.8/s", "+0.2/s"), (StatType.GPH, "100/h", ""), (StatType.Cooldown, "12s", "") })
        {
            StatDisplay row = StatPanels.All[(int)type].Instantiate(rows.Object).Get<StatDisplay>()!;
            row.SetStringValue(value);
            row.SetBonusStringValue(gain);
        }

        (Button levelUp, Label price) = o.PriceButton(() => { });
        levelUp.At(Side.BottomLeft, PanelWidgets.Pad, PanelWidgets.Pad, 440, 116);
        price.Text = "Level Up\n<sprite=0>1.75k";
        (Button evolve, price) = o.PriceButton(() => { }, CurrencyType.Crystal);
        evolve.At(Side.BottomRight, PanelWidgets.Pad, PanelWidgets.Pad, 320, 116);
        price.Text = "Upgrade\n<sprite=0>100";
    }

    private static void BuildList(SceneObject o)
    {
        o.TitleBar("Turrets", () => { });
        SceneObject cards = o.CardList();
        foreach (string sign in new[] { "bought", "equipped", "new", "locked" })
        {
            cards.AddChild(sign, child =>
            {
                ItemCard card = child.BuildCard(() => { });
                card.nameText.Text = "Triple Machine Gun";
                card.levelText.Text = sign is "bought" or "equipped" ? "Lvl 12" : "";
                card.cannonImage.Picture = Icons.Swords;
                card.ShowState(isOwned: sign is "bought" or "equipped", isLocked: sign == "locked", isEquipped: sign == "equipped", canLevel: true);
            });
        }
    }
}
