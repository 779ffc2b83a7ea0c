namespace Engine.Render.Models;

/// <summary>Decides how a model stands. When that has changed, it tells the model: <see cref="RigModel.Invalidate"/>.</summary>
public interface IPoser
{
    /// <param name="pose">What is left of the last time: set all of it, or reset it first.</param>
    void Apply(Pose pose);
}
