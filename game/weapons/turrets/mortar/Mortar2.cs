/// <summary>The Heavy Mortar. It differs in its numbers only.</summary>
public sealed class Mortar2 : Mortar1;
