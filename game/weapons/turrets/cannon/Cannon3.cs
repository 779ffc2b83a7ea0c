/// <summary>The Siege Cannon. It differs in its numbers only.</summary>
public sealed class Cannon3 : Cannon1;
