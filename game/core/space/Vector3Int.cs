/// <summary>Three whole numbers, such as the place of a cell in a grid.</summary>
public readonly record struct Vector3Int(int X, int Y, int Z);
