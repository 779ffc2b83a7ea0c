/// <summary>Lays the chosen ground under the battle.</summary>
public sealed class MapTiler : SceneSingleton<MapTiler>
{
    public required Template MapTilePrefab { get; init; }

    /// <summary>What stands about on it.</summary>
    public required Template Scenery { get; init; }

    protected override bool TakesOver => true;

    public void TileMap() => Scenery.Instantiate(MapTilePrefab.Instantiate(Object));
}
