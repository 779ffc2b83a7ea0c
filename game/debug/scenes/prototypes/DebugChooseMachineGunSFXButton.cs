/// <summary>Changes the sound of all machine guns in the scene.</summary>
public sealed class DebugChooseMachineGunSFXButton : DebugChooseSFXButton
{
    protected override int Choice
    {
        get => Settings.GetChosenMachineGunSFXID();
        set => Settings.SetChosenMachineGunSFX(value);
    }

    protected override int Count => Settings.GetMachineGunSFXCount();
    protected override string Caption => "Machinegun";

    protected override void SetSFX()
    {
        foreach (MachineGun1 gun in Game.Current.Scenes.Active.AllInChildren<MachineGun1>())
            gun.SetSFXGroup(Choice);
    }
}
