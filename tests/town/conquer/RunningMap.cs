namespace Tests.Town;

/// <summary>The real map of the Moon without a window, used as a player would.</summary>
public sealed class RunningMap : IDisposable
{
    /// <param name="hours">Time since the zones were won.</param>
    /// <param name="won">Guids of the zones that are completed.</param>
    public RunningMap(double hours, params string[] won)
    {
        Game.Scenes.Load(new SceneTemplate("Start", _ => ManagersStarter.All.Instantiate()));
        Game.RunFrames(2);
        Task ready = Towns.OpenMoon(hours, won);
        while (!ready.IsCompleted)
            Game.RunFrames();
    }

    public RunningMap(params string[] won) : this(0, won) { }

    public HeadlessGame Game { get; } = new(BootstrapInstaller.Install);

    public FullMap Map => Game.Scenes.Active.Roots.Select(root => root.Get<FullMap>()).First(map => map is not null)!;

    public VirtualCamera Camera => Map.CameraMover.Camera;

    public static decimal Gold => ProgressManager.Instance.GetPlayerCoins();

    /// <summary>Zones that a locked path leads to.</summary>
    public int VisiblePaths => Game.Scenes.Active.Roots.SelectMany(root => root.AllInChildren<LockedPathVfx>()).Count();

    public MapZone Zone(string guid) => Map.Zones.Single(zone => zone.Data.Guid == guid);

    /// <summary>Centres a zone and clicks on it.</summary>
    public void Click(string guid, float wait = 0.7f)
    {
        Map.CameraMover.SetPosition(Zone(guid).Transform.Position);
        Game.RunFrames();
        FakeMouse.Click(Zone(guid));
        Game.Run(wait);
    }

    public void Click(Button button, float wait = 0.7f)
    {
        FakeMouse.Click(button);
        Game.Run(wait);
    }

    public void Dispose() => Game.Dispose();
}
