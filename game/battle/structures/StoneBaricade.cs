/// <summary>A barricade of stone.</summary>
public sealed class StoneBaricade : Structure;
