namespace Engine.Render;

/// <summary>Many solids that never move, drawn by one component: rocks, plants, ruins.</summary>
public sealed class StaticMeshes : Visual
{
    public required IReadOnlyList<(Mesh Mesh, Matrix4x4 Place)> Things { get; init; }

    /// <summary>The places are those within its object.</summary>
    public override void Draw(IDrawList list)
    {
        Matrix4x4 root = Transform.RenderMatrix;
        for (int i = 0; i < Things.Count; i++)
            list.Add(Things[i].Mesh, Things[i].Place * root, Appearance);
    }

    public override bool TryGetBounds(out Bounds bounds)
    {
        bounds = Bounds.Around(Things.Select(thing => thing.Place.Translation)).Placed(Transform);
        return Things.Count > 0;
    }
}
