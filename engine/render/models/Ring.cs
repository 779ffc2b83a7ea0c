namespace Engine.Render.Models;

/// <summary>A cross-section of a body with a skin: its centre, half its width, half its depth, its colour.</summary>
public readonly record struct Ring(Vector3 Center, float Wide, float Deep, Coat Coat)
{
    public Ring(float x, float y, float z, float wide, float deep, Coat paint) : this(new Vector3(x, y, z), wide, deep, paint) { }
}
