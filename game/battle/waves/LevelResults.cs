/// <summary>What a battle hands to the next scene.</summary>
public sealed record LevelResults(int Level, LevelResult Result);
