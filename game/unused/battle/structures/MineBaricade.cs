/// <summary>Marks a row of mines.</summary>
public sealed class MineBaricade : Component;
