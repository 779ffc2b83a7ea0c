/// <summary>The Siege Cannon. Only its numbers differ.</summary>
public sealed class Cannon3 : Cannon1;
