/// <summary>The map of a planet, built from its data.</summary>
public static class PlanetScenes
{
    private const float CameraPitch = 55, CameraDistance = 250, StartSize = 80, ZoomSize = 26;

    private static readonly Vector3 s_extent = new(980, 10, 480);

    private static readonly Dictionary<string, Vector2> s_positions = new()
    {
        ["101"] = new(-240, -100), ["102"] = new(-150, 40), ["103"] = new(-110, -130), ["104"] = new(-20, -30),
        ["105"] = new(70, 90), ["106"] = new(100, -120), ["107"] = new(190, 30), ["108"] = new(250, -90),
    };

    public static SceneTemplate Moon => new(SceneNames.Moon, Build, new DummySceneInstaller().InstallBindings);

    private static void Build(Scene scene)
    {
        PlanetData planet = ProgressManager.Instance.PrefabsProvider.Planets.Single(planet => planet.SceneName == scene.Name);
        Cameras.Sun.Instantiate();
        scene.Add("Land", o =>
        {
            o.Transform.Position = new Vector3(0, GroundPlane.Height, 0);
            MoonGround.Build(o, [.. planet.Zones.Select(zone => (zone, s_positions[zone.Guid]))]);
        });

        MultitouchHandler touch = null!;
        DragHandler drag = null!;
        BoxCollider extent = null!;
        List<MapZone> zones = [];
        scene.Add("Ground", o =>
        {
            o.Layer = Layers.Ground;
            o.Transform.Position = new Vector3(0, GroundPlane.Height, 0);
            extent = o.Add(new BoxCollider { Size = s_extent, Center = new Vector3(0, -s_extent.Y / 2, 0) });
            touch = o.Add(new MultitouchHandler());
            drag = o.Add(new DragHandler { Multitouch = touch });
            o.Add(new TutorialTarget("multi-touch-handler"));
            foreach (MapZoneData data in planet.Zones)
                zones.Add(AddZone(o, data));
        });
        foreach (MapZone zone in zones)
        {
            zone.LockedBy = [.. zones.Where(other => zone.Data.LockedBy.Contains(other.Data))];
            zone.LockedZones = [.. zones.Where(other => zone.Data.LockedZones.Contains(other.Data))];
        }

        scene.Add("Camera", o => o.Add(new Camera()));
        VirtualCamera map = AddCamera(scene, "Map camera", new VirtualCamera { HalfHeight = StartSize });
        VirtualCamera zoom = AddCamera(scene, "Zoom camera", new VirtualCamera { HalfHeight = ZoomSize, Distance = CameraDistance, TargetPosition = new Vector2(-0.35f, -0.15f) });
        zoom.IsEnabled = false;
        CameraDragMover mover = null!;
        scene.Add("Camera mover", o => mover = o.Add(new CameraDragMover { CameraSize = (60, 120), ZoomSpeed = 0.2f, Camera = map, Drag = drag, BoundsSource = extent }));
        mover.SetPosition(zones[0].Transform.Position);
        scene.Add("Interface", o => PlanetMapScreen.Build(o, "The Moon", planet, zones, mover, zoom));
        TutorialSigns.Cutout.Instantiate();
    }

    private static MapZone AddZone(SceneObject ground, MapZoneData data)
    {
        MapZone zone = null!;
        Vector2 position = s_positions[data.Guid];
        ground.AddChild($"Zone {data.Guid}", holder =>
        {
            holder.Transform.LocalPosition = new Vector3(position.X, 0, position.Y);
            if (data.RequiredWave == 10)
                holder.Add(new TutorialTarget("tutorial-target-level-10"));
            holder.AddChild("Zone", o => zone = ZoneObjects.Build(o, data));
        });
        return zone;
    }

    private static VirtualCamera AddCamera(Scene scene, string name, VirtualCamera camera)
    {
        scene.Add(name, o =>
        {
            o.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(0, CameraPitch * MathF.PI / 180, 0);
            o.Transform.Position = new Vector3(0, GroundPlane.Height, 0) - (o.Transform.Forward * CameraDistance);
            o.Add(camera);
        });
        return camera;
    }
}
