// Stand-in until the town exists

/// <summary>The base between two battles.</summary>
public static class MainScenes
{
    private static readonly Vector3 s_base = new(8, Grounds.Height, 0);

    public static SceneTemplate MainScene => new("MainScene", Build, new MainSceneInstaller().InstallBindings);

    private static void Build(Scene scene)
    {
        Cameras.Battle.Instantiate().GetInChildren<Camera>()!.HalfHeight = 17;
        Cameras.Sun.Instantiate();
        SceneObject ground = Grounds.VioletDust.Instantiate();
        ground.Get<Ground>()!.Paving = new Paving(new Vector2(s_base.X, s_base.Z), 50, 11);
        BattleScenery.Base.Instantiate(s_base, Quaternion.Identity);
        scene.Add("Command centre", o =>
        {
            o.Transform.Position = s_base;
            o.Transform.Rotation = Rotations.FromAngles(0, 230, 0);
            o.Add(new RigModel { Rig = CommandCentres.Stages[2] });
        });
        scene.Add("Menu", MainMenu.Build);
    }
}
