/// <summary>Troop that fights without a separate weapon model.</summary>
public sealed class MeleeAlly : Ally;
