using System.Globalization;

/// <summary>Catalogue of all items, rewards and planets.</summary>
public sealed class PrefabsProvider
{
    private IReadOnlyList<ShopItem>[]? _itemsLists;

    public ShopWeapon[] Weapons { get; init; } = [];
    public SkillData skillData { get; init; } = new();
    public ShopSkill[] Skills => skillData.skills;
    public ShopPassiveSkill[] PassiveSkills { get; init; } = [];
    public ShopBuilding[] Buildings { get; init; } = [];
    public required ShopMainBuilding MainBuilding { get; init; }

    /// <summary>The first one belongs to the player from the start.</summary>
    public ShopMainWeapon[] MainWeapons { get; init; } = [];

    public ShopBaseExtension[] BaseExtensions { get; init; } = [];
    public ShopTroops[] Troops { get; init; } = [];
    public DailyRewards DailyRewards { get; init; } = new();
    public Supplies Supplies { get; init; } = new();
    public PlanetData[] Planets { get; init; } = [];
    public WaveProgressReward[] WavesProgressReward { get; init; } = [];

    public ShopCOC? Coc => Buildings.OfType<ShopCOC>().FirstOrDefault();

    /// <summary>All items, with one list per kind.</summary>
    public IReadOnlyList<ShopItem>[] ItemsLists =>
        _itemsLists ??= [Weapons, Skills, PassiveSkills, Buildings, new[] { MainBuilding }, MainWeapons, BaseExtensions, Troops];

    /// <summary>Returns the items of one kind. All buildings count as one kind.</summary>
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

    /// <param name="id">Id as stored in the save.</param>
    public T? GetDataOrDefault<T>(string id) where T : ShopItem =>
        int.TryParse(id, CultureInfo.InvariantCulture, out int number) ? GetDataOrDefault<T>(number) : null;

    /// <summary>Creates a save tree for a new player, with an entry for each item.</summary>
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
