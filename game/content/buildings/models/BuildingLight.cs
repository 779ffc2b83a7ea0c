/// <summary>Soft glow around a bright part of a building.</summary>
public readonly record struct BuildingLight(Vector3 Position, float Radius, uint Color, float Intensity);
