/// <summary>Volumes of the two music tracks.</summary>
public sealed record AudioSnapshot(float MenuLevel, float GameplayLevel);
