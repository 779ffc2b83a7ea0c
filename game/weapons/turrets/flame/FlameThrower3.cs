/// <summary>The Furnace. Only its numbers differ.</summary>
public sealed class FlameThrower3 : FlameThrower1;
