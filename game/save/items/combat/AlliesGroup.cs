/// <summary>A squad of the player's troops in the battle.</summary>
public sealed class AlliesGroup : Component;
