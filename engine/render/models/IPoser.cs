namespace Engine.Render.Models;

/// <summary>Sets the pose of a model. After a change it calls <see cref="RigModel.Invalidate"/>.</summary>
public interface IPoser
{
    /// <param name="pose">Holds the previous pose: set all parts, or reset it first.</param>
    void Apply(Pose pose);
}
