/// <summary>Soft light around something bright on a building.</summary>
public readonly record struct BuildingLight(Vector3 Position, float Radius, uint Color, float Intensity);
