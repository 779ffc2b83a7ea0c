/// <summary>The Plasma Lance. Its skill's beam pierces all enemies.</summary>
public sealed class Plasma2 : PlasmaGun;
