namespace Engine.Render;

/// <summary>Adds everything visible to the batches of this frame.</summary>
internal sealed class DrawList(View view, MeshBatch meshes, SpriteBatch sprites, EffectLights lamps) : IDrawList
{
    private readonly List<(Mesh Mesh, Matrix4x4 World, Appearance Appearance)> _new = [];

    public Vector3 Up => view.Up;
    public Vector3 Right => view.Right;

    public void Add(Mesh mesh, in Matrix4x4 world, in Appearance appearance)
    {
        if (!mesh.IsBuilt)
        {
            _new.Add((mesh, world, appearance));
            return;
        }
        Bounds box = mesh.Bounds;
        float squaredScale = MathF.Max(world.X.LengthSquared(), MathF.Max(world.Y.LengthSquared(), world.Z.LengthSquared()));
        Vector3 center = Vector3.Transform(box.Center, world);
        float radius = MathF.Sqrt(box.Extents.LengthSquared() * squaredScale);
        if (view.Shows(center, radius))
            meshes.Add(mesh, world, appearance, lamps.LightAt(world.Translation));
        else if (appearance.Opacity >= 1 && view.ShowsShadow(center, radius))
            meshes.AddShadow(mesh, world);
    }

    public void Add(SpriteLayer layer, in Sprite sprite) => sprites.Add(layer, sprite);

    /// <summary>Builds the meshes that are visible for the first time on all cores, and adds them. A new scene has hundreds.</summary>
    public void AddNew()
    {
        if (_new.Count == 0)
            return;
        try
        {
            Parallel.ForEach(_new.Select(one => one.Mesh).Distinct(), mesh => _ = mesh.Bounds);
        }
        catch (AggregateException exception)
        {
            Game.Current.Log.Error("A mesh", exception);
        }
        foreach ((Mesh mesh, Matrix4x4 world, Appearance appearance) in _new)
        {
            if (mesh.IsBuilt)
                Add(mesh, world, appearance);
        }
        _new.Clear();
    }
}
