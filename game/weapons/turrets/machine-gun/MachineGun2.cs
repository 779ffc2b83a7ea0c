/// <summary>The Twin Machine Gun, with two barrels.</summary>
public sealed class MachineGun2 : MachineGun1;
