/// <summary>Slots around the main building that hold extensions.</summary>
public static class ExtensionSlots
{
    private const float ModelYaw = 180;

    public static Template Slot => Template.Of("base/extension-slot", o => Build(o, cableYaw: 0));

    /// <param name="o">The slot's object.</param>
    /// <param name="cableYaw">Direction from the slot to the main building, in degrees.</param>
    public static void Build(SceneObject o, float cableYaw)
    {
        o.Add(new MeshModel { Mesh = BaseModels.ExtensionPad });
        o.Add(new BoxCollider { Size = new Vector3(6), Center = new Vector3(0, 3, 0), IsTrigger = true });
        SceneObject cable = o.AddChild("Cable", child => child.Add(new MeshModel { Mesh = BaseModels.Cable }));
        cable.Transform.LocalRotation = Rotations.FromAngles(0, cableYaw, 0);
        cable.SetActive(false);
        o.Add(new BaseExtensionSlot
        {
            ContentHolder = AddHolder(o, "Content"),
            PreviewHolder = AddHolder(o, "Preview"),
            CableFx = cable,
            SelectionVfx = Add(SlotEffects.Highlight, o),
            ExplosionVfx = Blasts.Fire(8),
            PurchaseVfx = Add(SlotEffects.Purchased, o),
            EquipVfx = Add(SlotEffects.Equipped, o),
            UpgradeVfx = Add(SlotEffects.Upgraded, o),
            EmptyClick = ExtensionSounds.EmptySlot,
            EquippedClick = ExtensionSounds.EquippedSlot,
        });
    }

    private static SceneObject AddHolder(SceneObject o, string name) =>
        o.AddChild(name, holder => holder.Transform.LocalRotation = Rotations.FromAngles(0, ModelYaw, 0));

    private static Particles Add(Template effect, SceneObject o) => effect.Instantiate(o).Get<Particles>()!;
}
