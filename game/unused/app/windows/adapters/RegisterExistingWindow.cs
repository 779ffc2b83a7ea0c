namespace UIWindowManager.Adapters;

/// <summary>Registers the window on its object, which is part of the scene.</summary>
public sealed class RegisterExistingWindow : Component
{
    /// <summary>Address that identifies the window.</summary>
    public required string WindowResourcesPath { get; init; }

    public IWindowHandler<AWindowBase> HandlerFromPath => WindowHandler.FromAddress<AWindowBase>(WindowResourcesPath);

    public IWindowHandler<AWindowBase> WindowHandlerFromPath => HandlerFromPath;

    protected override void OnCreated() => WindowManager.RegisterExistingWindow(HandlerFromPath, Object.Get<AWindowBase>()!, isOpened: true);
}
