public interface IWindowFactory
{
    /// <summary>Creates a window with the services of the current scene.</summary>
    SceneObject Create(Template window, SceneObject? parent);
}
