/// <summary>Copies of templates that only look like them: what belongs to the rules of the game is removed before it wakes.</summary>
public static class ClipProps
{
    public static SceneObject Make(Template template, ClipStage stage, Vector3 position, float yaw)
    {
        SceneObject copy = template.Instantiate(new SceneObject("Prop"));
        foreach (Component part in copy.AllInChildren<Component>(withInactive: true))
        {
            if (part is Canvas || part.Object.Name == "Outline")
                part.Object.Destroy();
            else if (part is not (Visual or Animator or IPoser or GunBody or BoostMotion or PartSwitch or Wobble))
                part.Destroy();
        }
        copy.SetParent(stage.Object, keepWorldPose: false);
        (copy.Transform.Position, copy.Transform.Rotation) = (position, Rotations.FromAngles(0, yaw, 0));
        return copy;
    }
}
