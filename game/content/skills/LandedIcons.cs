/// <summary>Icons of skills that drop objects.</summary>
public static class LandedIcons
{
    public static Picture Bunker { get; } = new ModelPicture("Bunker", LandedSkills.BunkerGun) { Pitch = 30 };

    public static Picture FieldTurret { get; } = new ModelPicture("Field Turret", LandedSkills.FieldTurretGun);

    public static Picture DropPod { get; } = new ModelPicture("Drop Pod", Template.Of("icon/drop-pod", o =>
    {
        SceneObject[] parts = LandedModels.DropPod.Unfold(o);
        foreach (SceneObject door in parts[1..])
            door.Transform.LocalRotation *= Rotations.FromAngles(62, 0, 0);
    })) { Pitch = 30 };

    public static Picture FieldShield { get; } = new ModelPicture("Field Shield", Template.Of("icon/field-shield", o =>
    {
        LandedModels.ShieldGenerator.Unfold(o);
        o.AddFrame(3.8f);
    }));

    public static Picture EnergyDome { get; } = new ModelPicture("Energy Dome", Template.Of("icon/energy-dome", o =>
    {
        o.Add(new RigModel { Rig = CommandCentres.Stages[0] });
        o.AddFrame(9.5f);
    }));
}
