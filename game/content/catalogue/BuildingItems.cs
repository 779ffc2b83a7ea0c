using static RowParts;
using static StatType;

/// <summary>Buildings of the town, and the main building.</summary>
public static class BuildingItems
{
    private const int LastLevel = 20;

    public static ShopMainBuilding CommandCentre() => new()
    {
        ItemName = "Command Centre", Description = "When it falls, the battle is lost.",
        BaseHealth = 200, HealthGrowth = 2800, BaseMana = 90, ManaGrowth = 10,
        LevelPrices = LinearPrices(60, 100, 11), PriceGrowthRanges = [new(FromLevel: 12, ToLevel: double.PositiveInfinity, PriceGrowth: 100)],
        Prefabs = MainBuildings.Models,
    };

    public static ShopBuilding[] Rows() =>
    [
        Building(0, new ShopCOC { BaseManaRegen = 1, ManaRegenGrowth = .14f }, "Tactical Station", wave: 4, price: 0, LinearPrices(100, 80, 20),
            "Gives {REGEN} mana a second, and teaches the skills to spend it on."),
        Building(6, Mine<ShopGoldMine>(perHour: 300, growth: 150, hours: 1, from: 50, first: 100), "Gold Mine", wave: 5, price: 300, LinearPrices(150, 100, 20),
            "Digs {GPH} gold an hour, even while you are away, and holds {CAP}."),
        Building(7, new ShopBarracks { Upgrades = [P("BaseMaxEnergy", 9, 1, stat: Energy), PerSecond("RegenerateEnergyPerSec", .18, .02, stat: EnergyRegen), Pct("InitialEnergyLevel", 48, 2, max: 100)] },
            "Barracks", wave: 7, price: 200, LinearPrices(150, 140, 20), "Trains squads and stores the energy that calls them into battle."),
        Building(4, new ShopRadarTower { StatBase = 8, StatGrowth = 2 }, "Radar Tower", wave: 11, price: 500, LinearPrices(50, 150, 20),
            "Turrets reach {STAT} farther. Opens the way to the Moon.", "Another {BONUS} of reach for {DUR} min."),
        Building(5, Mine<ShopCrystalsMine>(perHour: 5, growth: 1, hours: 2, from: 5, first: 5), "Crystal Mine", wave: 12, price: 600, LinearPrices(150, 100, 20),
            "Digs crystals. Slowly, but even while you are away."),
        Building(2, new ShopArsenal { StatGrowth = 3 }, "Arsenal", wave: 14, price: 1000, LinearPrices(200, 150, 20),
            "Turrets do {STAT} more damage.", "Another {BONUS} of damage for {DUR} min."),
        Building(8, new ShopLaboratory { StatBase = -10, StatGrowth = -1, BoostStatBonus = -10 }, "Laboratory", wave: 18, price: 1100, LinearPrices(100, 50, 20),
            "Skill cooldowns: {STAT}. Sells passive skills for crystals.", "Another {BONUS} for {DUR} min."),
        Building(1, new ShopEnergyStorage { StatGrowth = 9 }, "Mana Vault", wave: 22, price: 1500, LinearPrices(200, 130, 20),
            "Holds {STAT} more mana.", "Another {BONUS} of mana for {DUR} min."),
        Building(3, new ShopSynthesisCenter { StatBase = 10, StatGrowth = 4 }, "Synthesis Centre", wave: 27, price: 2500, LinearPrices(200, 150, 20),
            "Skills do {STAT} more damage.", "Another {BONUS} of skill damage for {DUR} min."),
    ];

    private static ShopBuilding Building(int id, ShopBuilding building, string name, int wave, int price, int[] steps, string text)
    {
        building.Id = id;
        building.ItemName = name;
        building.PurchasePrice = price;
        building.ShopData = new ShopData
        {
            Description = text,
            PrefabsReferences = TownBuildings.LooksOf(id),
            Icons = TownBuildings.PicturesOf(id),
            MinWaveToUnlock = new(wave),
            MaxUpgradeLevel = new(LastLevel),
            LevelPrices = steps,
        };
        return building;
    }

    private static ShopBuilding Building(int id, ShopBuildingboostableBase building, string name, int wave, int price, int[] steps, string text, string boostText)
    {
        building.BoostDescriptionTemplate = boostText;
        return Building(id, building, name, wave, price, steps, text);
    }

    /// <param name="hours">Hours until the mine is full.</param>
    /// <param name="from">Min amount that can be collected.</param>
    /// <param name="first">Amount in the mine at its purchase.</param>
    private static T Mine<T>(double perHour, double growth, int hours, int from, int first) where T : ShopBuildingMineBase, new() => new()
    {
        BaseResourcePerHour = (float)perHour,
        RphGrowth = (float)growth,
        ResourcesCapacityGrowth = hours,
        CollectThreshold = from,
        InitialResources = first,
    };
}
