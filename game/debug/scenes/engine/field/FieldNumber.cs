/// <summary>The damage of one hit, rising above the one who took it. Its age goes from 0 to 1.</summary>
public readonly record struct FieldNumber(Vector3 Place, int Value, bool IsCritical, float Age);
