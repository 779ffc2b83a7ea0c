using System.Globalization;

/// <summary>Everything that can be bought, won or conquered.</summary>
public sealed class PrefabsProvider
{
    private IReadOnlyList<ShopItem>[]? _itemsLists;

    public ShopWeapon[] Weapons { get; init; } = [];
    public SkillData skillData { get; init; } = new();
    public ShopSkill[] Skills => skillData.skills;
    public ShopPassiveSkill[] PassiveSkills { get; init; } = [];
    public ShopBuilding[] Buildings { get; init; } = [];
    public required ShopMainBuilding MainBuilding { get; init; }

    /// <summary>The player starts with the first.</summary>
    public ShopMainWeapon[] MainWeapons { get; init; } = [];

    public ShopBaseExtension[] BaseExtensions { get; init; } = [];
    public ShopTroops[] Troops { get; init; } = [];
    public DailyRewards DailyRewards { get; init; } = new();
    public Supplies Supplies { get; init; } = new();
    public PlanetData[] Planets { get; init; } = [];
    public WaveProgressReward[] WavesProgressReward { get; init; } = [];

    public ShopCOC? Coc => Buildings.OfType<ShopCOC>().FirstOrDefault();

    /// <summary>The items of each kind, as a list of that kind.</summary>
    public IReadOnlyList<ShopItem>[] ItemsLists =>
        _itemsLists ??= [Weapons, Skills, PassiveSkills, Buildings, new[] { MainBuilding }, MainWeapons, BaseExtensions, Troops];

    /// <summary>The list of one kind. The buildings are one kind together.</summary>
    public IReadOnlyList<T>? GetData<T>() where T : ShopItem => ItemsLists.OfType<IReadOnlyList<T>>().FirstOrDefault();

    public T? GetDataOrDefault<T>(int id) where T : ShopItem
    {
        if (GetData<T>() is { } items)
        {
            for (int i = 0; i < items.Count; i++)
            {
                if (items[i].Id == id)
                    return items[i];
            }
        }
        return null;
    }

    /// <param name="id">As it stands in the save.</param>
    public T? GetDataOrDefault<T>(string id) where T : ShopItem =>
        int.TryParse(id, CultureInfo.InvariantCulture, out int number) ? GetDataOrDefault<T>(number) : null;

    /// <summary>A save tree as it is for a new player, with a place for everything that there is.</summary>
    public StorageContainer CreateStorage()
    {
        return new StorageContainer("S", "Duskmere-Storage",
            new Inventory("I", "Inventory", Keys(Weapons), Keys(MainWeapons), Keys(Skills), Keys(Buildings), Keys(BaseExtensions), Keys(PassiveSkills), Keys(Troops)),
            [.. Planets.Select(planet => new PlanetsGuids(planet.Guid, [.. planet.Zones.Select(zone => zone.Guid)]))],
            [.. SaveKeys.OfWaveProgress(this)],
            [.. SaveKeys.OfEmptySlots(this)]);

        static string[] Keys(ShopItem[] items) => [.. items.Select(item => item.Id.ToString(CultureInfo.InvariantCulture))];
    }
}
