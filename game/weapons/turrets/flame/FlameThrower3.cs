/// <summary>The Furnace. It differs in its numbers only.</summary>
public sealed class FlameThrower3 : FlameThrower1;
