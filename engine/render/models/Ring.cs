namespace Engine.Render.Models;

/// <summary>A cross-section of an organic body: centre, half width, half depth and colour.</summary>
public readonly record struct Ring(Vector3 Center, float Wide, float Deep, Paint Paint)
{
    public Ring(float x, float y, float z, float wide, float deep, Paint paint) : this(new Vector3(x, y, z), wide, deep, paint) { }
}
