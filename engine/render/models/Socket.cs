namespace Engine.Render.Models;

/// <summary>A named position on a part, for example of a muzzle or an effect.</summary>
public readonly record struct Socket(string Name, int Part, Vector3 At);
