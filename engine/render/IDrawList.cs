namespace Engine.Render;

/// <summary>Takes what is to be seen in this frame. Things with the same mesh are drawn together.</summary>
public interface IDrawList
{
    /// <summary>Up on the screen, as a direction in the world. Together with <see cref="Right"/> it spans what faces the viewer.</summary>
    Vector3 Up { get; }

    Vector3 Right { get; }

    /// <param name="mesh">The solid.</param>
    /// <param name="world">Its place, for row vectors, as the <c>Create</c> methods of <see cref="Matrix4x4"/> make it.</param>
    /// <param name="appearance">Its colours.</param>
    void Add(Mesh mesh, in Matrix4x4 world, in Appearance appearance);

    /// <summary>A flat picture. Those of one layer are drawn in the order in which they are added.</summary>
    void Add(SpriteLayer layer, in Sprite sprite);
}
