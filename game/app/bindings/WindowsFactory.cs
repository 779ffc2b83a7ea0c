namespace Orvane.Duskmere.Factories;

public sealed class WindowsFactory : IWindowFactory
{
    // Instances always use the container of the active scene.
    public SceneObject Create(Template window, SceneObject? parent) => window.Instantiate(parent);
}
