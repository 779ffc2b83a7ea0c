/// <summary>Checks that the player gets items in time, especially for the tutorials.</summary>
internal static class ProgressRules
{
    private const int DailyRewards = 10, MinSupplies = 2;

    public static void Check(PrefabsProvider catalogue, CatalogueErrors errors)
    {
        CheckFirstItems(catalogue, errors);
        CheckTrack(catalogue, errors);

        ShopRadarTower? tower = catalogue.Buildings.OfType<ShopRadarTower>().FirstOrDefault();
        errors.Require(tower?.ShopData.MinWaveToUnlock.Value >= 10, "The radar tower", "must not be unlocked before wave 10 is won", "its purchase starts the tutorial that attacks the first enemy base");
        errors.Require(catalogue.Planets.SelectMany(planet => planet.Zones).Any(zone => zone is { Type: MapZoneData.Types.Base, RequiredWave: 10, LockedBy.Count: 0 }),
            "The planets", "must have an unlocked enemy base for wave 10", "a tutorial conquers one");

        foreach (MapZoneData zone in catalogue.Planets.SelectMany(planet => planet.Zones))
            errors.Require(zone.IsBossEnemy, $"The enemy of boss zone {zone.Guid}", "must be a boss", "the battle shows its health bar and ends with its death");

        errors.Require(catalogue.DailyRewards.Rewards.Count == DailyRewards, "The daily rewards", $"must be {DailyRewards}", "their window shows that many and then begins again: replace one instead of adding another");
        errors.Require(catalogue.Supplies.Rewards.Count >= MinSupplies, "The supplies", $"must be at least {MinSupplies}", "their window also shows the next one");
    }

    private static void CheckFirstItems(PrefabsProvider catalogue, CatalogueErrors errors)
    {
        if (catalogue.Weapons is [var turret, ..])
        {
            errors.Require(turret is { Id: 0, PurchasePrice: 0, WaveUnlockCondition: <= 1, ShopData.MinWaveToUnlock.Value: <= 1 }, turret,
                "must have the id 0, be free and be unlocked from the start", "a tutorial buys the first turret while the player has little gold");
        }
        if (catalogue.Buildings is [var station, ..])
        {
            errors.Require(station is ShopCOC { Id: 0, PurchasePrice: 0, ItemName: "Tactical Station", ShopData.MinWaveToUnlock.Value: <= 4 }, station,
                "must be the Tactical Station, have the id 0, be free and be unlocked by wave 4",
                "a tutorial builds it, and locked skills name it as their requirement");
        }
        if (catalogue.GetDataOrDefault<ShopSkill>(0) is { } skill)
        {
            errors.Require(skill.CastType == SkillCastType.Position && skill.SkillManaCost(1) <= catalogue.MainBuilding.MaxMana(1), skill,
                "must be cast at a position and cost no more than the mana of level 1", "a tutorial uses it");
        }
        if (catalogue.MainWeapons is [var gun, ..])
            errors.Require(!gun.ShopData.MinWaveToUnlock.IsEnabled, gun, "must not require a wave", "the player starts with it");
    }

    private static void CheckTrack(PrefabsProvider catalogue, CatalogueErrors errors)
    {
        int firstItem = catalogue.ItemsLists.SelectMany(list => list)
            .Where(item => item.ShopData is { MinWaveToUnlock.IsEnabled: true, MinItemsLevelToUnlock.Count: 0 })
            .MinOrDefault(item => item.ShopData.MinWaveToUnlock.Value, int.MaxValue);
        int firstReward = catalogue.WavesProgressReward.MinOrDefault(reward => reward.MinWaveToUnlock, int.MaxValue);
        errors.Require(firstItem < firstReward, "The wave track", "must begin with an item", "the first entry cannot be claimed");
        errors.Require(Math.Min(firstItem, firstReward) <= 3, "The wave track", "must have an entry for wave 3 or earlier", "a tutorial shows it");
    }
}
