namespace Tests.Town;

/// <summary>The real map of the Moon without a window, controlled with mouse and keys.</summary>
/// <param name="hours">Hours since the zones were won.</param>
/// <param name="won">Guids of the zones that are completed.</param>
public sealed class RunningMap(double hours, params string[] won) : RunningScene(() =>
{
    OwnNumbers.SetMoon();
    return Towns.OpenMoon(hours, won);
})
{
    public RunningMap(params string[] won) : this(0, won) { }

    public FullMap Map => Game.Scenes.Active.AllInChildren<FullMap>().Single();

    public VirtualCamera Camera => Map.CameraMover.Camera;

    public static decimal Gold => ProgressManager.Instance.GetPlayerCoins();

    /// <summary>Point of the ground in the middle of the screen.</summary>
    public Vector3 Center => Camera.ToGround(new Vector2(Game.Window.Width, Game.Window.Height) / 2, GroundPlane.Height);

    /// <summary>Zones that a locked path leads to.</summary>
    public int VisiblePaths => Game.Scenes.Active.AllInChildren<LockedPathVfx>().Count;

    public MapZone Zone(string guid) => Map.Zones.Single(zone => zone.Data.Guid == guid);

    /// <summary>Centres a zone and clicks on it.</summary>
    public void Click(string guid, float wait = 0.7f)
    {
        Map.CameraMover.SetPosition(Zone(guid).Transform.Position);
        Game.RunFrames();
        Click(Zone(guid), wait);
    }
}
