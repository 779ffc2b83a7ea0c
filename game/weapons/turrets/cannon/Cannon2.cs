/// <summary>The Heavy Cannon. It differs in its numbers only.</summary>
public sealed class Cannon2 : Cannon1;
