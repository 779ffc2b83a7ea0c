/// <summary>Slots around the main building that hold extensions.</summary>
public static class ExtensionSlots
{
    private const float ModelYaw = 180;

    /// <summary>Light that moves through the cable to the main building.</summary>
    private static Emitter Pulse => new()
    {
        Rate = 2, Offset = new(0, 0.75f, 2.8f), Direction = Vector3.UnitZ, Speed = 3.4f, Life = 1, Size = 0.75f, EndSize = 0.75f, FadeIn = 0.15f,
        Shape = SpriteShape.Glow, Layer = SpriteLayer.Spark, Additive = 1, Intensity = 2.2f, EndIntensity = 1.6f,
        Bright = Color.Rgb(0xC8F8FF), EndBright = Color.Rgb(0x5AE8FF, 0), Dark = Color.Rgb(0x38B8F0),
    };

    public static Template Slot => Template.Of("base/extension-slot", o => Build(o, cableYaw: 0));

    /// <param name="o">Object of the slot.</param>
    /// <param name="cableYaw">Direction from the slot to the main building, in degrees.</param>
    public static void Build(SceneObject o, float cableYaw)
    {
        o.Add(new MeshModel { Mesh = BaseModels.ExtensionPad });
        o.Add(new BoxCollider { Size = new Vector3(6), Center = new Vector3(0, 3, 0), IsTrigger = true });
        SceneObject cable = o.AddChild("Cable", child =>
        {
            child.Add(new MeshModel { Mesh = BaseModels.Cable });
            child.Add(new Particles { Emitters = [Pulse], IsLooping = true });
        });
        cable.Transform.LocalRotation = Rotations.FromAngles(0, cableYaw, 0);
        cable.SetActive(false);
        o.Add(new BaseExtensionSlot
        {
            ContentHolder = AddHolder(o, "Content"),
            PreviewHolder = AddHolder(o, "Preview"),
            CableFx = cable,
            SelectionVfx = o.Attach(SlotEffects.Highlight),
            ExplosionVfx = Blasts.Fire(8),
            PurchaseVfx = o.Attach(SlotEffects.Purchased),
            EquipVfx = o.Attach(SlotEffects.Equipped),
            UpgradeVfx = o.Attach(SlotEffects.Upgraded),
            EmptyClick = ExtensionSounds.EmptySlot,
            EquippedClick = ExtensionSounds.EquippedSlot,
        });
    }

    private static SceneObject AddHolder(SceneObject o, string name) =>
        o.AddChild(name, holder => holder.Transform.LocalRotation = Rotations.FromAngles(0, ModelYaw, 0));
}
