namespace Engine.Render;

/// <summary>Hands what the visuals show to the batches.</summary>
internal sealed class DrawList(View view, MeshBatch meshes, SpriteBatch sprites, Lamps lamps) : IDrawList
{
    public Vector3 Up => view.Up;
    public Vector3 Right => view.Right;

    public void Add(Mesh mesh, in Matrix4x4 world, in Look look) => meshes.Add(mesh, world, look, lamps.LightAt(world.Translation));

    public void Add(SpriteLayer layer, in Sprite sprite) => sprites.Add(layer, sprite);
}
