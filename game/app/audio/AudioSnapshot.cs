/// <summary>How loud each of the two music tracks is.</summary>
public sealed record AudioSnapshot(float MenuLevel, float GameplayLevel);
