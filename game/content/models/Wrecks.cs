using Engine.Physics;

/// <summary>Wrecks of guns and buildings. The charred base stays, and everything else flies off.</summary>
public static class Wrecks
{
    private static readonly Appearance s_charred = new(new Color(0.66f, 0.66f, 0.69f, 0).Pack(), new Color(0.13f, 0.10f, 0.13f, 0.62f).Pack());
    private static readonly string[] s_feet = ["base", "band", "skirt"];

    /// <param name="target">Object of the wreck, at the position of the gun.</param>
    /// <param name="gun">Model of the destroyed gun.</param>
    public static void AddWreck(this SceneObject target, GunModel gun) =>
        target.AddWreck(gun.Rig, part => part == GunModel.Lamp || gun.Parts[part].IsLoad || gun.Parts[part].Charges, isClearedAway: true);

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
            Matrix4x4.Decompose(places[i], out Vector3 scale, out Quaternion rotation, out Vector3 position);
            target.AddChild(part.Name, o =>
            {
                (o.Transform.LocalPosition, o.Transform.LocalRotation, o.Transform.LocalScale) = (position, rotation, scale);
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
            });
        }
        target.Add(new WreckedGun { parts = loose });
    }
}
