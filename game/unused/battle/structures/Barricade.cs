/// <summary>Blocks enemies until they destroy it.</summary>
public sealed class Barricade : Structure;
