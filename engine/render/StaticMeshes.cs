namespace Engine.Render;

/// <summary>Draws many meshes that never move, such as rocks, plants and ruins.</summary>
public sealed class StaticMeshes : Visual
{
    public required IReadOnlyList<(Mesh Mesh, Matrix4x4 Place)> Things { get; init; }

    /// <summary>The positions are relative to the object.</summary>
    public override void Draw(IDrawList list)
    {
        Matrix4x4 root = Transform.RenderMatrix;
        for (int i = 0; i < Things.Count; i++)
            list.Add(Things[i].Mesh, Things[i].Place * root, Appearance);
    }

    /// <summary>Returns the box around the positions. The meshes reach beyond it.</summary>
    public override bool TryGetBounds(out Bounds bounds)
    {
        bounds = Bounds.Around(Things.Select(thing => thing.Place.Translation)).Placed(Transform);
        return Things.Count > 0;
    }
}
