/// <summary>Lays the chosen ground under the battle.</summary>
public sealed class MapTiler : Component
{
    public required Template MapTilePrefab { get; init; }

    static MapTiler() => Statics.ResetWith(() => Instance = null);

    public static MapTiler? Instance { get; private set; }

    public void TileMap()
    {
        SceneObject ground = MapTilePrefab.Instantiate(Object);
        BattleScenery.Wilderness.Instantiate(ground);
    }

    protected override void OnCreated() => Instance = this;
}
