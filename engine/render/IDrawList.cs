namespace Engine.Render;

/// <summary>Takes what is to be seen in this frame. Things with the same mesh are drawn together.</summary>
public interface IDrawList
{
    /// <param name="mesh">The solid.</param>
    /// <param name="world">Its place, for row vectors, as the <c>Create</c> methods of <see cref="Matrix4x4"/> make it.</param>
    /// <param name="look">Its colours.</param>
    void Add(Mesh mesh, in Matrix4x4 world, in Look look);
}
