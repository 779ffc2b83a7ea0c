/// <summary>Vector of integers, such as the index of a cell in a grid.</summary>
public readonly record struct Vector3Int(int X, int Y, int Z);
