namespace Engine.Render;

/// <summary>Hands what the visuals show to the batches.</summary>
internal sealed class DrawList(View view, MeshBatch meshes, SpriteBatch sprites) : IDrawList
{
    public Vector3 Up => view.Up;
    public Vector3 Right => view.Right;

    public void Add(Mesh mesh, in Matrix4x4 world, in Look look) => meshes.Add(mesh, world, look, 0);

    public void Add(SpriteLayer layer, in Sprite sprite) => sprites.Add(layer, sprite);
}
