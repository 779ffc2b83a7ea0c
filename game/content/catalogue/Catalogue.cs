/// <summary>Creates the catalogue of all items, rewards and planets.</summary>
public static class Catalogue
{
    /// <summary>Creates each item exactly once, because items refer to each other.</summary>
    public static PrefabsProvider Create()
    {
        ShopBuilding[] buildings = BuildingItems.Rows();
        ShopBuilding station = buildings.OfType<ShopCOC>().Single();
        return new PrefabsProvider
        {
            Weapons = TurretItems.Rows(),
            skillData = new SkillData { skills = SkillItems.Rows(station) },
            PassiveSkills = PassiveSkillItems.Rows(buildings.OfType<ShopLaboratory>().Single()),
            Buildings = buildings,
            MainBuilding = BuildingItems.CommandCentre(),
            MainWeapons = MainGunItems.Rows(),
            BaseExtensions = BaseExtensionItems.Rows(station),
            Troops = TroopItems.Rows(buildings.OfType<ShopBarracks>().Single()),
            DailyRewards = new DailyRewards { Rewards = Gifts.Daily() },
            Supplies = new Supplies { Rewards = Gifts.Supplies() },
            Planets = PlanetMaps.Rows(),
            WavesProgressReward = WaveTrack.Rows(),
        };
    }
}
