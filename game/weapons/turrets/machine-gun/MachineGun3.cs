/// <summary>The Triple Machine Gun, with three barrels.</summary>
public sealed class MachineGun3 : MachineGun1;
