/// <summary>Creates the chosen ground and its scenery, and turns the sun to its direction.</summary>
public sealed class MapTiler : SceneSingleton<MapTiler>
{
    public required Template MapTilePrefab { get; init; }

    protected override bool TakesOver => true;

    public void TileMap()
    {
        SceneObject ground = MapTilePrefab.Instantiate(Object);
        ground.Get<MapScenery>()?.Template.Instantiate(ground);
        if (ground.Get<Ground>() is { } painted)
            MainLight.Instance?.Transform.LookAlong(-painted.Surface.Lighting.SunDirection);
    }
}
