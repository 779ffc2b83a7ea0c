/// <summary>Stands in the enemies' way until they have torn it down.</summary>
public sealed class Barricade : Structure;
