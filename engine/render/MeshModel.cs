namespace Engine.Render;

/// <summary>Draws one mesh at the position of its object.</summary>
public sealed class MeshModel : Visual
{
    public required Mesh Mesh { get; set; }

    public override void Draw(IDrawList list) => list.Add(Mesh, Transform.RenderMatrix, Appearance);

    public override bool TryGetBounds(out Bounds bounds)
    {
        bounds = Mesh.Bounds.Placed(Transform);
        return true;
    }
}
