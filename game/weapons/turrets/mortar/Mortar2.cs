/// <summary>The Heavy Mortar. Only its numbers differ.</summary>
public sealed class Mortar2 : Mortar1;
