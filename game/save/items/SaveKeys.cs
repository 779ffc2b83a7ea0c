/// <summary>Under which keys the save remembers what the player has seen and claimed.</summary>
public static class SaveKeys
{
    /// <summary>Items that are opened by a wave alone, in catalogue order.</summary>
    public static IEnumerable<ShopItem> ItemsWithWaveProgress(PrefabsProvider catalogue) => catalogue.ItemsLists
        .SelectMany(list => list)
        .Where(item => item.ShopData.MinWaveToUnlock.IsEnabled && item.ShopData.MinItemsLevelToUnlock.Count == 0);

    /// <summary>All that is opened or given by a wave alone.</summary>
    public static IEnumerable<string> OfWaveProgress(PrefabsProvider catalogue) =>
        ItemsWithWaveProgress(catalogue).Select(Of).Concat(catalogue.WavesProgressReward.Select(Of));

    /// <summary>All that an empty slot of the base can hold.</summary>
    public static IEnumerable<string> OfEmptySlots(PrefabsProvider catalogue) => catalogue.Weapons.Select(Of).Concat(catalogue.BaseExtensions.Select(Of));

    public static string Of(WaveProgressReward reward) => $"{reward.Name}{reward.Currency.Currency}{reward.Currency.Amount}{reward.MinWaveToUnlock}";

    public static string Of(ShopItem item) => $"{KindOf(item)}{item.Id}";

    /// <summary>Written out: players would lose what they have claimed if it changed along with the name of a class.</summary>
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
