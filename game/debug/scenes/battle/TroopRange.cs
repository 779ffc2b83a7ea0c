/// <summary>Creates squads without buttons and energy, for scenes, tests and benchmarks.</summary>
public static class TroopRange
{
    /// <summary>Creates a squad with the values of its template, instead of those of a catalogue item.</summary>
    public static Task<AlliesGroup?> AddSquad(Template troop, int size, Vector3 position) => AddSquad(new ShopTroops
    {
        Id = 0,
        ItemName = troop.Id,
        GroupPrefab = Squads.Advancing,
        Upgrades = [new() { ParameterName = "SquadSize", BaseValue = size, CustomData = new CustomStatData() }],
        ShopData = new ShopData { PrefabsReferences = [troop] },
    }, position);

    /// <summary>Adds a squad that faces the enemies, along -x.</summary>
    public static Task<AlliesGroup?> AddSquad(ShopTroops item, Vector3 position)
    {
        SceneObject spot = new("Spot");
        spot.Transform.LocalPosition = position;
        spot.Transform.LocalRotation = Rotations.FromAngles(0, -90, 0);
        TroopsSpawner spawner = Game.Current.Scenes.Active.Add("Spawner", o => o.Add(new TroopsSpawner { GroupsPositions = [spot], SpawnEffect = TroopEffects.Arrival })).Get<TroopsSpawner>()!;
        return spawner.SpawnGroup(item, 0);
    }
}
