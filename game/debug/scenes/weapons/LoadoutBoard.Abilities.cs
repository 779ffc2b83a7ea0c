/// <content>Second page: skills, troops, extensions and passive skills.</content>
partial class LoadoutBoard
{
    private const int SkillsInRow = 8;

    private static PrefabsProvider Items => Progress.PrefabsProvider;

    /// <summary>Equips an item, or removes it from its slot.</summary>
    public void Toggle(ShopItem item)
    {
        if (item is ShopPassiveSkill)
            Loadout.SetLevel(item, item.IsBought() ? 0 : 1);
        else if (!item.IsEquipped())
            Loadout.Equip(item, Math.Max(1, item.CurrentLevel));
        else
            item.TryDeequip();
        Refresh();
    }

    private void AddAbilities(Stack page)
    {
        AddItems(page, [.. Items.Skills.Take(SkillsInRow), .. Items.Troops]);
        Stack second = AddItems(page, Items.Skills.Skip(SkillsInRow));
        foreach (ShopBuilding building in new ShopBuilding[] { Items.Coc!, Items.Buildings.OfType<ShopBarracks>().Single() })
        {
            Loadout.SetLevel(building, Math.Max(1, building.CurrentLevel));
            AddNumber(second, building.ItemName, () => building.CurrentLevel, level => Loadout.SetLevel(building, level));
        }
        AddItems(page, Items.BaseExtensions);
        AddItems(page, Items.PassiveSkills);
    }

    private Stack AddItems(Stack page, IEnumerable<ShopItem> items)
    {
        Stack row = page.Row(8).Sized(grow: 1);
        foreach (ShopItem item in items)
        {
            Button card = AddButton(row, () => Toggle(item)).Named(item.ItemName);
            if (item.ShopData.Icons is [var icon, ..])
                card.Picture(icon).Fill(4, 24, 4, 40);
            card.Label(item.ItemName, s_name, Side.Middle).Wide(Side.Bottom, 10, 26, 4, 4).SmallestSize = 12;
            Label level = card.Label("", Theme.Caption).At(Side.TopLeft, 12, 8, 100, 26);
            AddWheel(card, () => Math.Max(1, item.CurrentLevel), value => Loadout.SetLevel(item, Math.Min(value, item.MaxUpgradeLevel ?? value)));
            _refreshes.Add(() =>
            {
                level.Text = $"Level {Math.Max(1, item.CurrentLevel)}";
                card.Card = item.IsEquipped() ? Theme.ChosenCard : Theme.Card;
            });
        }
        return row;
    }
}
