/// <summary>Result of a battle for the next scene.</summary>
public sealed record LevelResults(int Level, LevelResult Result);
