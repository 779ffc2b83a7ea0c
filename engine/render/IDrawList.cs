namespace Engine.Render;

/// <summary>Collects everything that is drawn in this frame. Objects with the same mesh are drawn together.</summary>
public interface IDrawList
{
    /// <summary>World direction that points up on the screen. With <see cref="Right"/> it spans a plane that faces the viewer.</summary>
    Vector3 Up { get; }

    Vector3 Right { get; }

    /// <param name="mesh">Mesh to draw.</param>
    /// <param name="world">Transform for row vectors, as created by <see cref="Matrix4x4"/>.</param>
    /// <param name="appearance">Colours of the object.</param>
    void Add(Mesh mesh, in Matrix4x4 world, in Appearance appearance);

    /// <summary>Adds a sprite. Sprites of one layer are drawn in the order in which they were added.</summary>
    void Add(SpriteLayer layer, in Sprite sprite);
}
