/// <summary>The Acid Gun. Only its numbers and projectiles differ.</summary>
public sealed class Poison2 : Poison1;
