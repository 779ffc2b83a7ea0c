/// <summary>A box on whole numbers. Its position is its smallest corner.</summary>
public readonly record struct BoundsInt(Vector3Int Position, Vector3Int Size);
