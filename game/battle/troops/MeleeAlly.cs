/// <summary>A troop whose weapon is part of it.</summary>
public sealed class MeleeAlly : Ally;
