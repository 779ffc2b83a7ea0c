namespace Engine.Render.Models;

/// <summary>A rigid piece of a model. It hangs on another part, or on the model itself, and turns about its joint.</summary>
/// <param name="Shape">What it looks like.</param>
/// <param name="Parent">The index of the part that carries it, -1 for none.</param>
/// <param name="Joint">Where it is joined, seen from its parent.</param>
public readonly record struct Part(Shape Shape, int Parent, Vector3 Joint)
{
    public string Name { get; init; } = "";

    /// <summary>How it is turned before any movement.</summary>
    public Quaternion Rest { get; init; } = Quaternion.Identity;

    /// <summary>How large it is built, and with it all that hangs on it.</summary>
    public float Size { get; init; } = 1;
}
