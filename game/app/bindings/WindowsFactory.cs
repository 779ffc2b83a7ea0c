namespace Orvane.Duskmere.Factories;

public sealed class WindowsFactory : IWindowFactory
{
    // A copy is always injected from the container of the scene that is active.
    public SceneObject Create(Template window, SceneObject? parent) => window.Instantiate(parent);
}
