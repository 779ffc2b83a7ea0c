namespace Engine.Render;

public readonly record struct Crater(float X, float Z, float Radius, float Depth);
