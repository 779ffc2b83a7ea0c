namespace Engine.Render;

/// <summary>
/// The same solid three times: for close views; for the battle's camera, where a limb is four pixels wide; and without
/// colours and normals for the shadow map, which lets neighbouring faces share all their corners.
/// </summary>
public sealed record MeshSet(MeshData Near, MeshData Far, MeshData Shadow);
