/// <summary>Fields squads without buttons and energy, for scenes, tests and benchmarks.</summary>
public static class TroopRange
{
    public static ShopTroops Item(string name) => ProgressManager.Instance.PrefabsProvider.Troops.Single(item => item.ItemName == name);

    /// <summary>It faces the enemies, along -x.</summary>
    public static Task<AlliesGroup?> AddSquad(ShopTroops item, Vector3 position)
    {
        SceneObject spot = new("Spot");
        spot.Transform.LocalPosition = position;
        spot.Transform.LocalRotation = Rotations.FromAngles(0, -90, 0);
        TroopsSpawner spawner = Game.Current.Scenes.Active.Add("Spawner", o => o.Add(new TroopsSpawner { GroupsPositions = [spot], SpawnEffect = TroopEffects.Arrival })).Get<TroopsSpawner>()!;
        return spawner.SpawnGroup(item, 0);
    }
}
