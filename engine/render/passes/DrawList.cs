namespace Engine.Render;

/// <summary>Hands what the visuals show to the batches.</summary>
internal sealed class DrawList(View view, MeshBatch meshes, SpriteBatch sprites, EffectLights lamps) : IDrawList
{
    public Vector3 Up => view.Up;
    public Vector3 Right => view.Right;

    public void Add(Mesh mesh, in Matrix4x4 world, in Appearance appearance)
    {
        Bounds box = mesh.Bounds;
        float squaredScale = MathF.Max(world.X.LengthSquared(), MathF.Max(world.Y.LengthSquared(), world.Z.LengthSquared()));
        if (view.Shows(Vector3.Transform(box.Center, world), MathF.Sqrt(box.Extents.LengthSquared() * squaredScale)))
            meshes.Add(mesh, world, appearance, lamps.LightAt(world.Translation));
    }

    public void Add(SpriteLayer layer, in Sprite sprite) => sprites.Add(layer, sprite);
}
