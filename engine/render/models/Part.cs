namespace Engine.Render.Models;

/// <summary>A rigid part of a model. It is attached to another part or to the model, and rotates around its joint.</summary>
/// <param name="Shape">Geometry of the part.</param>
/// <param name="Parent">Index of the parent part, or -1.</param>
/// <param name="Joint">Position of the joint relative to the parent.</param>
public readonly record struct Part(Shape Shape, int Parent, Vector3 Joint)
{
    public string Name { get; init; } = "";

    /// <summary>Rotation in the rest pose.</summary>
    public Quaternion Rest { get; init; } = Quaternion.Identity;

    /// <summary>Scale of the part and everything attached to it.</summary>
    public float Size { get; init; } = 1;
}
