/// <summary>The Plasma Lance: its beam goes through everybody.</summary>
public sealed class Plasma2 : PlasmaGun;
