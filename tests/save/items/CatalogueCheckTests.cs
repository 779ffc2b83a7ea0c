namespace Tests;

public sealed class CatalogueCheckTests : IDisposable
{
    private readonly HeadlessGame _game = new();

    /// <summary>What is done to the catalogue, the item that is to blame, and a part of the rule.</summary>
    public static TheoryData<string, string, Action<PrefabsProvider>> Faults => new()
    {
        { "The key \"1\"", "one thing of its list", c => c.Troops[0].Id = 1 },
        { "The key \"1.5\"", "full stop", c => Set(c.Planets[0], "Guid", "1.5") },
        { "ShopBarracks", "among the buildings", c => Set(c, "Buildings", c.Buildings.Where(b => b is not ShopBarracks).ToArray()) },
        { "Arsenal", "the id 2", c => c.Buildings.OfType<ShopArsenal>().Single().Id = 12 },
        { "Cannon", "cost nothing", c => c.Weapons[0].PurchasePrice = 50 },
        { "Tactical Station", "cost nothing", c => c.Buildings[0].PurchasePrice = 100 },
        { "Rocket Strike", "mana of the first level", c => Set(c.Skills[0], "BaseManaCost", 500f) },
        { "The wave track", "begin with an item", c => Set(c.WavesProgressReward[0], "MinWaveToUnlock", 0) },
        { "Gatling Gun", "not wait for a wave", c => Set(c.MainWeapons[0].ShopData, "MinWaveToUnlock", new OptionalField<int>(3)) },
        { "The radar tower", "after wave 5", c => Set(c.Buildings.OfType<ShopRadarTower>().Single().ShopData, "MinWaveToUnlock", new OptionalField<int>(5)) },
        { "The planets", "open base at wave 10", c => Set(c.Planets[0].Zones[0], "RequiredWave", 11) },
        { "Mortar", "read as they are", c => c.Weapons[5].PurchasePrice = 2005 },
        { "Riflemen", "become cheaper", c => ((int[])c.Troops[0].ShopData.LevelPrices)[3] = 5000 },
        { "Medics", "price for each of its levels", c => Set(c.Troops[1].ShopData, "MaxUpgradeLevel", new OptionalField<int>(19)) },
        { "Shotgun", "by both of its price tables", c => Set(c.Weapons[2].ShopData, "LevelPrices", c.Weapons[2].LevelPrices) },
        { "Shotgun", "the same wave", c => Set(c.Weapons[2], "WaveUnlockCondition", 5) },
        { "Heavy Cannon", "another form", c => c.Weapons[0].Upgrades[0].DownGrade = c.Weapons[1] },
        { "Bunker", "another item can reach", c => Set(c.Skills[8].ShopData, "MinItemsLevelToUnlock", new[] { new RequiredLevelIfItem(c.Buildings[0], 21) }) },
        { "Bunker", "two values of one name", c => Set(c.Skills[8].Upgrades[0], "ParameterName", "Health") },
        { "Barracks", "a value \"MaxEnergy\"", c => Set(c.Buildings.OfType<ShopBarracks>().Single().Upgrades[0], "ParameterName", "MaxEnergy") },
        { "Riflemen", "whole numbers", c => Set(c.Troops[0].Upgrades[2], "ValueGrowthPerUpgrade", new OptionalField<float>(.7f)) },
        { "Rampage", "every level or less", c => Set(c.Skills[9].Upgrades[0], "UpgradesForValueGrowth", new OptionalField<int>(-1)) },
        { "Repair", "aimed as its template", c => Set(c.Skills[1], "CastType", SkillCastType.Line) },
        { "Energy Dome", "above nothing", c => Set(c.Skills[5].Upgrades[0], "BaseValue", -500f) },
        { "Quick Hands", "lower costs", c => Set(c.PassiveSkills[5].Upgrades[0], "ValueGrowthPerUpgrade", new OptionalField<float>(2)) },
        { "Laboratory", "never to nothing", c => Set(c.Buildings.OfType<ShopLaboratory>().Single(), "StatGrowth", -5f) },
        { "Gold Mine", "pay what it shows", c => Set(c.Buildings.OfType<ShopGoldMine>().Single(), "Resource", CurrencyType.Crystal) },
        { "Solid Walls", "last level", c => Set(c.PassiveSkills[0].ShopData, "MaxUpgradeLevel", default(OptionalField<int>)) },
        { "Meteor", "name in braces", c => Set(c.Skills[7].ShopData, "Description", "{DMGE} damage") },
        { "Machine Gun", "a duration", c => Set(c.Weapons[1], "SkillDuration", 0f) },
        { "The daily rewards", "must be 10", c => Set(c.DailyRewards, "Rewards", new ItemReward[9]) },
        { "The supplies", "2 at least", c => Set(c.Supplies, "Rewards", new ItemReward[1]) },
    };

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_game_s_own_catalogue_is_sound()
    {
        PrefabsProvider catalogue = Catalogue.Create();
        Assert.True(CatalogueCheck.Run(catalogue).Count == 0, string.Join('\n', CatalogueCheck.Run(catalogue)));
        Assert.Equal([12, 16, 8, 9, 1, 3, 11, 5], catalogue.ItemsLists.Select(list => list.Count));

        Assert.Equal(["\"S.I.W.12\" must not disappear, because players have it in their saves."],
            CatalogueCheck.Run(catalogue, ["S.I.W.11", "S.I.W.12", "S.G.WP.ShopWeapon3", "S.G.WP.WaveReward03Gold3003", "S.P.E.ShopBaseExtension10"]));
    }

    [Theory]
    [MemberData(nameof(Faults))]
    public void Each_fault_is_found_and_named(string what, string rule, Action<PrefabsProvider> spoil)
    {
        PrefabsProvider catalogue = Catalogue.Create();
        spoil(catalogue);
        Assert.Contains(CatalogueCheck.Run(catalogue), sentence => sentence.StartsWith(what, StringComparison.Ordinal) && sentence.Contains(rule, StringComparison.Ordinal));
    }

    private static void Set(object target, string property, object? value) => target.GetType().GetProperty(property)!.SetValue(target, value);
}
