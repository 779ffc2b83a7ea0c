using System.Runtime.CompilerServices;

/// <summary>Copies of templates that only look like them: what belongs to the rules of the game is removed before it wakes.</summary>
public static class ClipProps
{
    private static readonly ConditionalWeakTable<SceneObject, WeaponBase> s_weapons = [];

    /// <summary>Creates a copy outside the scene. It can be placed in the next frame.</summary>
    public static SceneObject Make(Template template)
    {
        SceneObject copy = template.Instantiate(new SceneObject("Prop"));
        if (copy.GetInChildren<WeaponBase>(withInactive: true) is { } weapon)
            s_weapons.Add(copy, weapon);
        foreach (Component part in copy.AllInChildren<Component>(withInactive: true))
        {
            if (part is Canvas || part.Object.Name == "Outline")
                part.Object.Destroy();
            else if (part is not (Visual or Animator or IPoser or GunBody or BoostMotion or PartSwitch or Wobble))
                part.Destroy();
        }
        return copy;
    }

    public static void Place(SceneObject prop, ClipStage stage, Vector3 position, Quaternion rotation)
    {
        prop.SetParent(stage.Object, keepWorldPose: false);
        (prop.Transform.Position, prop.Transform.Rotation) = (position, rotation);
    }

    /// <summary>The removed weapon of a soldier, with its muzzle, effects and projectile.</summary>
    public static WeaponBase? WeaponOf(SceneObject prop) => s_weapons.TryGetValue(prop, out WeaponBase? weapon) ? weapon : null;
}
