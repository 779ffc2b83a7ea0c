/// <summary>Checks that the player gets items in time, especially for the tutorials.</summary>
internal static class ProgressRules
{
    private const int DailyRewards = 10, MinSupplies = 2;

    public static void Check(PrefabsProvider catalogue, CatalogueErrors errors)
    {
        CheckFirstItems(catalogue, errors);
        CheckTrack(catalogue, errors);

        ShopRadarTower? tower = catalogue.Buildings.OfType<ShopRadarTower>().FirstOrDefault();
        errors.Require(tower?.ShopData.MinWaveToUnlock.Value > 5, "The radar tower", "must open after wave 5", "the other buildings are explained before the worlds that it finds");
        errors.Require(catalogue.Planets.SelectMany(planet => planet.Zones).Any(zone => zone is { Type: MapZoneData.Types.Base, RequiredWave: 10, LockedBy.Count: 0 }),
            "The planets", "must have an open base at wave 10", "the player is shown how to conquer one");

        errors.Require(catalogue.DailyRewards.Rewards.Count == DailyRewards, "The daily rewards", $"must be {DailyRewards}", "their window has so many places");
        errors.Require(catalogue.Supplies.Rewards.Count >= MinSupplies, "The supplies", $"must be {MinSupplies} at least", "their window shows the next one too");
    }

    private static void CheckFirstItems(PrefabsProvider catalogue, CatalogueErrors errors)
    {
        if (catalogue.Weapons is [var turret, ..])
        {
            errors.Require(turret is { Id: 0, PurchasePrice: 0, WaveUnlockCondition: <= 1, ShopData.MinWaveToUnlock.Value: <= 1 }, turret,
                "must have the id 0, cost nothing and be open from the start", "the player is led to buy the first turret with hardly any gold");
        }
        if (catalogue.Buildings is [var station, ..])
        {
            errors.Require(station is ShopCOC { Id: 0, PurchasePrice: 0, ItemName: "Tactical Station", ShopData.MinWaveToUnlock.Value: <= 4 }, station,
                "must be the Tactical Station, with the id 0, cost nothing and open at wave 4 at the latest",
                "the player is led to build it, and the skills name it as what they need");
        }
        if (catalogue.GetDataOrDefault<ShopSkill>(0) is { } skill)
        {
            errors.Require(skill.CastType == SkillCastType.Position && skill.SkillManaCost(1) <= catalogue.MainBuilding.MaxMana(1), skill,
                "must be aimed at a spot and be payable with the mana of the first level", "the player learns with it how to use skills");
        }
        if (catalogue.MainWeapons is [var gun, ..])
            errors.Require(!gun.ShopData.MinWaveToUnlock.IsEnabled, gun, "must not wait for a wave", "the player starts with it");
    }

    private static void CheckTrack(PrefabsProvider catalogue, CatalogueErrors errors)
    {
        int firstItem = catalogue.ItemsLists.SelectMany(list => list)
            .Where(item => item.ShopData is { MinWaveToUnlock.IsEnabled: true, MinItemsLevelToUnlock.Count: 0 })
            .MinOrDefault(item => item.ShopData.MinWaveToUnlock.Value, int.MaxValue);
        int firstReward = catalogue.WavesProgressReward.MinOrDefault(reward => reward.MinWaveToUnlock, int.MaxValue);
        errors.Require(firstItem < firstReward, "The wave track", "must begin with an item", "its first entry has nothing to claim");
        errors.Require(Math.Min(firstItem, firstReward) <= 3, "The wave track", "must hold something for wave 3 or earlier", "the player is shown what has been reached by then");
    }
}
