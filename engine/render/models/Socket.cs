namespace Engine.Render.Models;

/// <summary>A named place that travels with a part: a muzzle, the middle of a blast, the anchor of an effect.</summary>
public readonly record struct Socket(string Name, int Part, Vector3 At);
