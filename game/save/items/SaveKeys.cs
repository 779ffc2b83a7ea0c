/// <summary>Keys under which the save stores what the player has seen and claimed.</summary>
public static class SaveKeys
{
    /// <summary>Items that are unlocked only by a wave, in catalogue order.</summary>
    public static IEnumerable<ShopItem> ItemsWithWaveProgress(PrefabsProvider catalogue) => catalogue.ItemsLists
        .SelectMany(list => list)
        .Where(item => item.ShopData.MinWaveToUnlock.IsEnabled && item.ShopData.MinItemsLevelToUnlock.Count == 0);

    /// <summary>Keys of everything that is unlocked or given only by a wave.</summary>
    public static IEnumerable<string> OfWaveProgress(PrefabsProvider catalogue) =>
        ItemsWithWaveProgress(catalogue).Select(Of).Concat(catalogue.WavesProgressReward.Select(Of));

    /// <summary>Keys of all items that can be placed in a slot of the base.</summary>
    public static IEnumerable<string> OfEmptySlots(PrefabsProvider catalogue) => catalogue.Weapons.Select(Of).Concat(catalogue.BaseExtensions.Select(Of));

    public static string Of(WaveProgressReward reward) => $"{reward.Name}{reward.Currency.Currency}{reward.Currency.Amount}{reward.MinWaveToUnlock}";

    public static string Of(ShopItem item) => $"{KindOf(item)}{item.Id}";

    /// <summary>Fixed texts, because renaming a class must not change the keys in existing saves.</summary>
    private static string KindOf(ShopItem item) => item switch
    {
        ShopWeapon => "ShopWeapon",
        ShopSkill => "ShopSkill",
        ShopPassiveSkill => "ShopPassiveSkill",
        ShopCOC => "ShopCOC",
        ShopBarracks => "ShopBarracks",
        ShopArsenal => "ShopArsenal",
        ShopEnergyStorage => "ShopEnergyStorage",
        ShopLaboratory => "ShopLaboratory",
        ShopRadarTower => "ShopRadarTower",
        ShopSynthesisCenter => "ShopSynthesisCenter",
        ShopGoldMine => "ShopGoldMine",
        ShopCrystalsMine => "ShopCrystalsMine",
        ShopMainBuilding => "ShopMainBuilding",
        ShopMainWeapon => "ShopMainWeapon",
        ShopBaseExtension => "ShopBaseExtension",
        ShopTroops => "ShopTroops",
        _ => throw new NotImplementedException($"{item.GetType().Name} has no name in saves yet."),
    };
}
