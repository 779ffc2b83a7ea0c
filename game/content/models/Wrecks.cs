/// <summary>Wrecks of guns and buildings. The charred base stays, and everything else flies off. A gun also leaves its toppled head, which burns.</summary>
public static class Wrecks
{
    private static readonly Appearance s_charred = new(new Color(0.66f, 0.66f, 0.69f, 0).Pack(), new Color(0.13f, 0.10f, 0.13f, 0.62f).Pack());
    private static readonly Appearance s_scorched = new(new Color(0.76f, 0.74f, 0.76f, 0).Pack(), new Color(0.15f, 0.12f, 0.14f, 0.60f).Pack());

    /// <summary>Position and rotation of a toppled head.</summary>
    private static readonly Matrix4x4 s_toppled = Matrix4x4.CreateTranslation(0, -TurretKit.Neck, 0) * Matrix4x4.CreateRotationY(0.5f)
        * Matrix4x4.CreateRotationZ(0.75f) * Matrix4x4.CreateRotationX(0.3f) * Matrix4x4.CreateTranslation(-0.5f, TurretKit.Neck - 0.25f, 0.3f);

    private static readonly string[] s_feet = ["base", "band", "skirt"];

    /// <param name="target">Object of the wreck, at the position of the gun.</param>
    /// <param name="gun">Model of the destroyed gun.</param>
    public static void AddWreck(this SceneObject target, GunModel gun)
    {
        target.AddWreck(gun.Rig, IsGone, isClearedAway: true);
        var places = new Matrix4x4[gun.Rig.Parts.Length];
        gun.Rig.Place(new Pose(), s_toppled, places);
        for (int i = 0; i < places.Length; i++)
        {
            Part part = gun.Rig.Parts[i];
            if (!IsGone(i) && !s_feet.Contains(part.Name))
                target.AddPart(part, places[i]).Add(new MeshModel { Mesh = part.Shape.Mesh, Appearance = s_scorched });
        }
        target.AddChild("fire", o => o.Transform.LocalPosition = new Vector3(0.9f, TurretKit.Neck, -0.6f)).AddChild("flames", o => Fires.Wreck.Instantiate(o));

        bool IsGone(int part) => part == GunModel.Lamp || gun.Parts[part].IsLoad || gun.Parts[part].Charges;
    }

    /// <param name="target">Object of the wreck, at the position of the model.</param>
    /// <param name="rig">Model of the destroyed object.</param>
    /// <param name="isGone">Returns true for parts that disappear completely.</param>
    /// <param name="isClearedAway">False: the loose parts stay permanently.</param>
    public static void AddWreck(this SceneObject target, Rig rig, Predicate<int> isGone, bool isClearedAway = false)
    {
        var loose = new List<Body>();
        var places = new Matrix4x4[rig.Parts.Length];
        rig.Place(new Pose(), Matrix4x4.Identity, places);
        for (int i = 0; i < places.Length; i++)
        {
            if (isGone(i))
                continue;
            Part part = rig.Parts[i];
            SceneObject o = target.AddPart(part, places[i]);
            if (s_feet.Contains(part.Name))
            {
                o.Add(new MeshModel { Mesh = part.Shape.Mesh });
            }
            else
            {
                loose.Add(o.AddLoosePart(part.Shape, part.Parent < 0 ? 4 : 2));
                if (isClearedAway)
                    o.Add(new WreckedPart());
            }
            o.Get<MeshModel>()!.Appearance = s_charred;
        }
        target.Add(new WreckedGun { parts = loose });
    }

    private static SceneObject AddPart(this SceneObject target, Part part, Matrix4x4 place) => target.AddChild(part.Name, o =>
    {
        Matrix4x4.Decompose(place, out Vector3 scale, out Quaternion rotation, out Vector3 position);
        (o.Transform.LocalPosition, o.Transform.LocalRotation, o.Transform.LocalScale) = (position, rotation, scale);
    });
}
