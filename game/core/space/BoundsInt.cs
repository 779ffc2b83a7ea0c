/// <summary>Box with integer coordinates. The position is its min corner.</summary>
public readonly record struct BoundsInt(Vector3Int Position, Vector3Int Size);
