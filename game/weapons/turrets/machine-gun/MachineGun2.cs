/// <summary>The Twin Machine Gun. It has two barrels.</summary>
public sealed class MachineGun2 : MachineGun1;
