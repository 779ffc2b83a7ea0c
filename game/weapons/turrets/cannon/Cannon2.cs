/// <summary>The Heavy Cannon. Only its numbers differ.</summary>
public sealed class Cannon2 : Cannon1;
