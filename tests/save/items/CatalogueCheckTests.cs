namespace Tests;

public sealed class CatalogueCheckTests : IDisposable
{
    private readonly HeadlessGame _game = new();

    /// <summary>Subject of the expected message, a part of its rule, and the change that breaks the rule.</summary>
    public static TheoryData<string, string, Action<PrefabsProvider>> Faults => new()
    {
        { "The key \"1\"", "unique in its list", c => c.Troops[0].Id = 1 },
        { "The key \"1.5\"", "contain '.'", c => c.Planets[0].Set(new { Guid = "1.5" }) },
        { "ShopBarracks", "in the list of buildings", c => c.Set(new { Buildings = c.Buildings.Where(b => b is not ShopBarracks).ToArray() }) },
        { "Arsenal", "the id 2", c => c.Buildings.OfType<ShopArsenal>().Single().Id = 12 },
        { "Cannon", "be free", c => c.Weapons[0].PurchasePrice = 50 },
        { "Tactical Station", "be free", c => c.Buildings[0].PurchasePrice = 100 },
        { "Rocket Strike", "mana of level 1", c => c.Skills[0].Set(new { BaseManaCost = 500f }) },
        { "The wave track", "begin with an item", c => c.WavesProgressReward[0].Set(new { MinWaveToUnlock = 0 }) },
        { "Gatling Gun", "not require a wave", c => c.MainWeapons[0].ShopData.Set(new { MinWaveToUnlock = new OptionalField<int>(3) }) },
        { "The radar tower", "before wave 10", c => c.Buildings.OfType<ShopRadarTower>().Single().ShopData.Set(new { MinWaveToUnlock = new OptionalField<int>(9) }) },
        { "The planets", "enemy base for wave 10", c => c.Planets[0].Zones[0].Set(new { RequiredWave = 11 }) },
        { "The enemy of boss zone 104", "be a boss", c => c.Planets[0].Zones[3].Set(new { Boss = c.Planets[0].Zones[0].Enemies[0] }) },
        { "Mortar", "equal their rounded labels", c => c.Weapons[5].PurchasePrice = 2005 },
        { "Riflemen", "never decrease", c => ((int[])c.Troops[0].ShopData.LevelPrices)[3] = 5000 },
        { "Medics", "exactly one price per level", c => c.Troops[1].ShopData.Set(new { MaxUpgradeLevel = new OptionalField<int>(19) }) },
        { "Shotgun", "in both of its price tables", c => c.Weapons[2].ShopData.Set(new { LevelPrices = c.Weapons[2].LevelPrices.Take(5).ToArray() }) },
        { "Shotgun", "the same wave", c => c.Weapons[2].Set(new { WaveUnlockCondition = 5 }) },
        { "Heavy Cannon", "an evolution of Cannon", c => c.Weapons[0].Upgrades[0].DownGrade = c.Weapons[1] },
        { "Siege Cannon", "a template of its own", c => c.Weapons[0].Upgrades[1].ShopData.Set(new { PrefabsReferences = c.Weapons[3].ShopData.PrefabsReferences }) },
        { "Bunker", "another item can reach", c => c.Skills[8].ShopData.Set(new { MinItemsLevelToUnlock = new[] { new RequiredLevelIfItem(c.Buildings[0], 21) } }) },
        { "Bunker", "two values with the same name", c => c.Skills[8].Upgrades[0].Set(new { ParameterName = "Health" }) },
        { "Barracks", "a value \"MaxEnergy\"", c => c.Buildings.OfType<ShopBarracks>().Single().Upgrades[0].Set(new { ParameterName = "MaxEnergy" }) },
        { "Riflemen", "whole numbers", c => c.Troops[0].Upgrades[2].Set(new { ValueGrowthPerUpgrade = new OptionalField<float>(.7f) }) },
        { "Rampage", "more than once per level", c => c.Skills[9].Upgrades[0].Set(new { UpgradesForValueGrowth = new OptionalField<int>(-1) }) },
        { "Repair", "cast type of its template", c => c.Skills[1].Set(new { CastType = SkillCastType.Line }) },
        { "Energy Dome", "above 0", c => c.Skills[5].Upgrades[0].Set(new { BaseValue = -100_000f }) },
        { "Quick Hands", "below 0", c => c.PassiveSkills[5].Upgrades[0].Set(new { ValueGrowthPerUpgrade = new OptionalField<float>(2) }) },
        { "Laboratory", "above -100 percent", c => c.Buildings.OfType<ShopLaboratory>().Single().Set(new { StatGrowth = -5f }) },
        { "Gold Mine", "currency that it shows", c => c.Buildings.OfType<ShopGoldMine>().Single().Set(new { Resource = CurrencyType.Crystal }) },
        { "Solid Walls", "maximum level", c => c.PassiveSkills[0].ShopData.Set(new { MaxUpgradeLevel = default(OptionalField<int>) }) },
        { "Meteor", "each placeholder", c => c.Skills[7].ShopData.Set(new { Description = "{DMGE} damage" }) },
        { "Machine Gun", "a duration", c => c.Weapons[1].Set(new { SkillDuration = 0f }) },
        { "The daily rewards", "must be 10", c => c.DailyRewards.Set(new { Rewards = new ItemReward[9] }) },
        { "The supplies", "at least 2", c => c.Supplies.Set(new { Rewards = new ItemReward[1] }) },
    };

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_catalogue_of_the_game_has_no_faults()
    {
        PrefabsProvider catalogue = Catalogue.Create();
        Assert.True(CatalogueCheck.Run(catalogue).Count == 0, string.Join('\n', CatalogueCheck.Run(catalogue)));

        Assert.Equal(["\"S.I.W.112\" must not be removed, because existing saves contain it."],
            CatalogueCheck.Run(catalogue, ["S.I.W.11", "S.I.W.112", "S.G.WP.ShopWeapon3", "S.G.WP.WaveReward03Gold3003", "S.P.E.ShopBaseExtension10"]));
    }

    [Theory]
    [MemberData(nameof(Faults))]
    public void Each_fault_is_reported_with_its_item(string what, string rule, Action<PrefabsProvider> spoil)
    {
        PrefabsProvider catalogue = Catalogue.Create();
        spoil(catalogue);
        Assert.Contains(CatalogueCheck.Run(catalogue), sentence => sentence.StartsWith(what, StringComparison.Ordinal) && sentence.Contains(rule, StringComparison.Ordinal));
    }
}
