/// <summary>The Triple Machine Gun. It has three barrels.</summary>
public sealed class MachineGun3 : MachineGun1;
