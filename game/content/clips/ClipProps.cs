/// <summary>Copies of templates without their game logic, which is removed before any of its hooks run.</summary>
public static class ClipProps
{
    public static SceneObject Make(Template template, ClipBattlefield field, Vector3 position, float yaw)
    {
        SceneObject copy = template.Instantiate(new SceneObject("Prop"));
        foreach (Component part in copy.AllInChildren<Component>(withInactive: true))
        {
            if (part is Canvas || part.Object.Name == "Outline")
                part.Object.Destroy();
            else if (part is not (Visual or Animator or IPoser or GunBody or BoostMotion or PartSwitch or Wobble))
                part.Destroy();
        }
        copy.SetParent(field.Object, keepWorldPose: false);
        (copy.Transform.Position, copy.Transform.Rotation) = (position, Rotations.FromAngles(0, yaw, 0));
        return copy;
    }
}
