/// <summary>The Moon with an outpost, a boss and locked zones. Uses the keys of <see cref="TownKeys"/>.</summary>
public sealed class PlanetMapScene : TownSceneBase
{
    public override IEnumerable<View> Views =>
    [
        new("near", 2, () => Then(() => Look("101", 60))),
        new("far", 2, () => Then(() => Look("103", 120))),
        new("boss", 2, () => Then(() => Look("104", 60))),
        new("skulls", 2, () => Then(() => ShowSkulls("108"))),
        new("zone", 3, () => Then(() => FullMap.Zones[2].FireClickedEvent())),
    ];

    private static FullMap FullMap => Game.Current.Scenes.Active.AllInChildren<FullMap>().Single();

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Until(() => IsOpen);
        Check(FullMap.Zones[0].Outpost!.IsActive && FullMap.Zones[2].EnemyBase!.IsActive, "A completed zone shows an outpost, and an open one its enemy base.");
    }

    protected override Task Open() => Towns.OpenMoon(hours: 3, "101", "102");

    private static void ShowSkulls(string guid)
    {
        MapZone zone = FullMap.Zones.First(zone => zone.Data.Guid == guid);
        zone.Data.InvZone.IsCompleted.Value = true;
        zone.Present(zone.Data.InvZone);
        Look(guid, 60);
    }

    private static void Look(string guid, float size)
    {
        FullMap.CameraMover.Camera.HalfHeight = size;
        FullMap.CameraMover.SetPosition(FullMap.Zones.First(zone => zone.Data.Guid == guid).Transform.Position);
    }
}
