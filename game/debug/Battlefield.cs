/// <summary>Battlefield with ground, camera and registries, without units.</summary>
public static class Battlefield
{
    public static void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        GameScenes.BuildField(scene);
        Grounds.VioletDust.Instantiate();
    }

    /// <summary>Returns a position on the ground.</summary>
    public static Vector3 At(float x, float z) => new(x, GroundPlane.Height, z);
}
