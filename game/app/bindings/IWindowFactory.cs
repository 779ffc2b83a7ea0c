public interface IWindowFactory
{
    /// <summary>Makes a window that gets the services of the present scene.</summary>
    SceneObject Create(Template window, SceneObject? parent);
}
