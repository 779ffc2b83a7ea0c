/// <summary>The main building in its five stages with its guns, its ruin, and some smaller models of the base.</summary>
public sealed class BaseScene : DeveloperScene
{
    private const float HalfHeight = 24;

    private static readonly GunModel[] s_guns = [MainGuns.Gatling, MainGuns.Gatling, MainGuns.Laser, MainGuns.Laser, MainGuns.TripleLaser];

    public override IEnumerable<View> Views => [new View("", 3)];

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene, HalfHeight);
        Showroom.AddFloor(scene);
        scene.Add("Ruin", o =>
        {
            o.Transform.Position = ModelSheet.At(33, -14);
            o.Transform.Rotation = Rotations.FromAngles(0, -130, 0);
            o.AddWreck(CommandCentres.Ruin, _ => false);
        });
        for (int stage = 0; stage < CommandCentres.Stages.Count; stage++)
        {
            int own = stage;
            Vector3 position = stage < 3 ? ModelSheet.At((stage - 1) * 26, 10) : ModelSheet.At((stage - 3.5f) * 26 - 4, -9);
            scene.Add("Main building", o =>
            {
                o.Transform.Position = position;
                o.Transform.Rotation = Rotations.FromAngles(0, -130, 0);
                RigModel model = o.Add(new RigModel { Rig = CommandCentres.Stages[own] });
                model.Follow("gun").AddChild("Gun", gun => s_guns[own].AddTo(gun));
                model.Follow("door").AddChild("Door", door =>
                {
                    door.Transform.LocalRotation = Rotations.FromAngles(0, 0, own % 2 == 0 ? -18 : 105);
                    door.Add(new MeshModel { Mesh = CommandCentres.Door });
                });
            });
        }
        Put(scene, ModelSheet.At(-29, -9), BaseModels.Barricade);
        Put(scene, ModelSheet.At(-22, -17), BaseModels.Crate);
        Put(scene, ModelSheet.At(-22, -19), BaseModels.Lamp);
    }

    private static void Put(Scene scene, Vector3 position, Mesh mesh) => scene.Add("Thing", o =>
    {
        o.Transform.Position = position;
        o.Transform.Rotation = Rotations.FromAngles(0, -130, 0);
        o.Add(new MeshModel { Mesh = mesh });
    });
}
