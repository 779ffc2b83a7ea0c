/// <summary>The command centre. When it falls, the battle is lost.</summary>
public sealed class MainBuilding : Structure;
