/// <summary>Stone barricade.</summary>
public sealed class StoneBaricade : Structure;
