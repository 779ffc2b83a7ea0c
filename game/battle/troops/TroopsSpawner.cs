/// <summary>Creates the squads that the troop buttons call.</summary>
public sealed class TroopsSpawner : Component
{
    private const float EffectLength = 2;

    /// <summary>Start position for each troop button.</summary>
    public required SceneObject[] GroupsPositions { get; init; }

    /// <summary>Effect at the position of each new troop.</summary>
    public required Template SpawnEffect { get; init; }

    /// <summary>Parent of the squads. Null: they belong to the scene.</summary>
    public SceneObject? Parent { get; init; }

    private readonly List<AssetHandle<Template>> _operations = [];

    /// <param name="troops">Item of the squad. Its cost must already be paid.</param>
    /// <param name="index">Index of the troop button.</param>
    /// <returns>Null if the battle ended while the model was loading, or after an error, which is logged.</returns>
    public async Task<AlliesGroup?> SpawnGroup(ShopTroops troops, int index)
    {
        AlliesGroup group = troops.GroupPrefab!.Instantiate(Vector3.Zero, Quaternion.Identity, Parent).Get<AlliesGroup>()!;
        try
        {
            Transform spot = GroupsPositions[index].Transform;
            group.TargetPosition = spot.Position;
            IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades = troops.ComputeUpgrades(troops.CurrentLevel);
            Template model = await Load(troops);
            if (!this.Exists() || !group.Exists())
                return null;
            AddTroops(group, model, spot, ShopTroops.GetSquadSize(upgrades), upgrades);
            return group;
        }
        catch (Exception exception)
        {
            Game.Current.Log.Error($"Creating the squad \"{troops.ItemName}\"", exception);
            if (group.Exists())
                group.Object.Destroy();
            return null;
        }
    }

    /// <summary>Loads the model of the item's current level, and keeps it until the battle ends.</summary>
    public Task<Template> Load(ShopTroops troops)
    {
        AssetHandle<Template> operation = new ManagedAssetReference<Ally>(troops.ItemByCurrentLevel(troops.ShopData.PrefabsReferences)!).LoadAssetAsync();
        _operations.Add(operation);
        return operation.Task;
    }

    protected override void OnRemoved() => _operations.ForEach(operation => operation.Release());

    private void AddTroops(AlliesGroup group, Template model, Transform spot, int squadSize, IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        float radius = AlliesGroup.CalculateTroopRadius(model.Sample);
        for (int id = 0; id < squadSize; id++)
        {
            Vector3 position = spot.Position + AlliesGroup.CalculateTroopLocalPosition(radius, id, squadSize);
            SceneObject troop = model.Instantiate(position, spot.Rotation, group.Object);
            troop.AllInChildren<ISetUpUpgrades>(withInactive: true).ForEach(part => part.SetUpUpgrades(upgrades));
            group.AddTroop(troop.Get<Ally>()!, squadSize);
            ObjectPools.WithInit(SpawnEffect).WithPosition(position).WithRotation(spot.Rotation).WithAutoReturn(EffectLength).GetOrCreate();
        }
    }
}
