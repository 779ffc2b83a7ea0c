/// <summary>Preview of models from fixed camera positions. Tested by <see cref="UnusedWidgetsScene"/>.</summary>
public static class PreviewScenes
{
    private const float Distance = 60, GroupDistance = 200;

    public static SceneTemplate PreviewScene => new("PreviewScene", Build);

    private static void Build(Scene scene)
    {
        Showroom.Furnish(scene);
        SceneObject[] groups =
        [
            AddGroup(scene, "Base", 0, halfHeight: 14, o => o.Add(new RigModel { Rig = CommandCentres.Stages[4] })),
            AddGroup(scene, "Zombie", 1, halfHeight: 4, o => Creatures.Walker.AddTo(o)),
            AddGroup(scene, "Hive", 2, halfHeight: 12, o => o.Add(new RigModel { Rig = Hives.Living })),
        ];
        scene.Add("Interface", o =>
        {
            o.Add(new Canvas());
            PreviewScene scenes = o.Add(new PreviewScene());
            o.Button(Icons.Back, scenes.BackToMenu).At(Side.TopLeft, Theme.Edge, 24, 72, 72).WithKey(Key.Escape);
            o.Add(new PreviewSceneSwithCameras
            {
                _camerasHolders = groups,
                _holder1 = o.Row().At(Side.Bottom, 0, 124, 932, 72).Object,
                _holder2 = o.Row().At(Side.Bottom, 0, 36, 932, 72).Object,
            });
        });
    }

    /// <summary>Adds a model with two cameras: one in front of it, and one above its side.</summary>
    private static SceneObject AddGroup(Scene scene, string name, int index, float halfHeight, Action<SceneObject> addModel) => scene.Add(name, o =>
    {
        o.Transform.Position = new Vector3(index * GroupDistance, 0, 0);
        o.AddChild("Model", addModel);
        AddCamera(o, halfHeight, pitch: 15, yaw: 180, isShown: index == 0);
        AddCamera(o, halfHeight, pitch: 50, yaw: 120, isShown: false);
    });

    private static void AddCamera(SceneObject group, float halfHeight, float pitch, float yaw, bool isShown) => group.AddChild("Camera", o =>
    {
        o.Transform.LocalRotation = Rotations.FromAngles(pitch, yaw, 0);
        o.Transform.LocalPosition = new Vector3(0, halfHeight / 2, 0) - (o.Transform.Forward * Distance);
        o.Add(new Camera { HalfHeight = halfHeight });
        o.SetActive(isShown);
    });
}
